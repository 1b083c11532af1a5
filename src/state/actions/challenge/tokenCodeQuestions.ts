import { watched } from '@/shared/events/watched';

/** Why the customer is asked for a code of their security token, in the dialog's words. */
export type TokenCodeQuestion = {
  readonly title: string;
  readonly subtitle: string;
  readonly submitText: string;
  /** What was wrong with the code before. */
  readonly errorMessage?: string | undefined;
};

export type OpenQuestion = TokenCodeQuestion & {
  readonly id: string;
  /** Takes the code, or nothing when the customer gives none. */
  readonly answer: (code?: string) => void;
};

const open = watched<readonly OpenQuestion[]>([]);
let asked = 0;

/** The questions for a token code. The dialog shows the first; the others wait for their turn. */
export const tokenCodeQuestions = {
  read: open.read,
  listen: open.listen,

  /** Returns the customer's code, or nothing if they give none. */
  ask: (texts: TokenCodeQuestion): Promise<string | undefined> =>
    new Promise(resolve => {
      asked += 1;
      const question: OpenQuestion = {
        ...texts,
        id: `token code ${asked}`,
        answer(code) {
          open.change(open.read().filter(other => other !== question));
          resolve(code);
        },
      };
      open.change([...open.read(), question]);
    }),

  /** Ends every question without a code. */
  cancel() {
    for (const question of open.read()) question.answer();
  },
};
