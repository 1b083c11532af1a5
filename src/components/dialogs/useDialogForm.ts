import { createContext, useContext, useLayoutEffect } from 'react';

export type DialogForm = {
  /** Until then the primary button is disabled. */
  readonly isComplete: boolean;
  /** What the primary button does, in place of the dialog's own action. */
  readonly onSubmit: () => void;
  /** Stands at the foot of the card. */
  readonly error?: string | null | undefined;
};

type DialogFormContext = {
  readonly takeForm: (form: DialogForm) => void;
  readonly submit: () => void;
};

export const DialogFormContext = createContext<DialogFormContext>({ takeForm() {}, submit() {} });

/**
 * For a dialog's body that holds fields: joins them to the dialog's primary button. Returns a
 * press of that button, for the return key.
 */
export function useDialogForm({ isComplete, onSubmit, error }: DialogForm): () => void {
  const { takeForm, submit } = useContext(DialogFormContext);
  useLayoutEffect(
    () => takeForm({ isComplete, onSubmit, error }),
    [takeForm, isComplete, onSubmit, error],
  );
  return submit;
}
