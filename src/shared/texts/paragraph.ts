/** One paragraph of a legal text, read from the marks in which the bank writes it. */
export type MarkedParagraph = {
  /** How far it is set in; such a paragraph has a bullet. */
  readonly level: number;
  readonly text: string;
  readonly isItalic: boolean;
  /** Follows the text. Without an address it leads nowhere. */
  readonly link?: { readonly text: string; readonly address: string; readonly textAfter: string };
};

export const deepestLevel = 3;

/** A line without a link: each caret at its start sets it in, and no mark is shown. */
export const readPlainLine = (line: string): MarkedParagraph => ({
  level: /^\^*/.exec(line)?.[0].length ?? 0,
  text: line.replace(/[\^@`~]/g, ''),
  isItalic: line.includes('I confirm that'),
});
