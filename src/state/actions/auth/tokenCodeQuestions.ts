import { channel } from '../../../shared/channel';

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

let open: readonly OpenQuestion[] = [];
let asked = 0;
const changes = channel<void>();

function change(next: readonly OpenQuestion[]) {
  open = next;
  changes.send();
}

/** The questions for a token code. The dialog shows the first; the others wait for their turn. */
export const tokenCodeQuestions = {
  read: () => open,
  listen: changes.listen,

  /** Answers with the customer's code, or with nothing when they give none. */
  ask: (texts: TokenCodeQuestion): Promise<string | undefined> =>
    new Promise(resolve => {
      asked += 1;
      const question: OpenQuestion = {
        ...texts,
        id: `token code ${asked}`,
        answer(code) {
          change(open.filter(other => other !== question));
          resolve(code);
        },
      };
      change([...open, question]);
    }),

  /** Ends every question without a code. */
  cancel() {
    for (const question of open) question.answer();
  },
};
