export type AnswerLine = {
  /** 0 for a paragraph, 1 for a bullet, 2 for a bullet under a bullet. */
  readonly level: number;
  readonly words: string;
};

/** The bank marks a bullet by carets before its words. */
export const readAnswer = (answer: readonly string[]): readonly AnswerLine[] =>
  answer
    .filter(line => line.length > 2)
    .map(line => ({
      level: line.match(/^\^{1,2}/)?.[0].length ?? 0,
      words: line.replaceAll('^', ''),
    }));
