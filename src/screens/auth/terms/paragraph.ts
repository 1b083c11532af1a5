export type Paragraph = {
  /** 0 to 3; paragraphs that are set in have a bullet. */
  readonly level: number;
  readonly text: string;
  readonly isItalic: boolean;
  readonly link?: { readonly text: string; readonly address: string; readonly textAfter: string };
};

const linkLine = /^@([^~]*)~([^~]*)~`([^`]*)`(.*)$/;

/**
 * Reads a line as the bank marks it up: carets set it in, and "@before~link~`address`after" holds a
 * link. Marks that make no sense are left out.
 */
export function readParagraph(line: string): Paragraph {
  const [, before, linkText, address, textAfter] = linkLine.exec(line) ?? [];
  if (before !== undefined && linkText && address && textAfter !== undefined) {
    const link = { text: linkText, address, textAfter };
    return { level: 0, text: before, isItalic: false, link };
  }

  const carets = /^\^*/.exec(line)?.[0].length ?? 0;
  return {
    level: carets <= 3 ? carets : 0,
    text: line.replace(/[\^@`~]/g, ''),
    isItalic: line.includes('I confirm that'),
  };
}
