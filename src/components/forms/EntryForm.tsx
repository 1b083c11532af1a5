/*
 * Makes a form's state available to the fields inside it, through the form library's provider and
 * a second context for messages and checks. It also opens the form to other code under its name
 * for as long as it is mounted.
 */
import { createContext, type ReactNode, useEffect } from 'react';
import { type FieldValues, FormProvider, useFormContext } from 'react-hook-form';
import { formEvents } from '@/shared/events/formEvents';
import type { FormName } from '@/shared/formConstants';
import type { EntryFormState } from './useEntryForm';

type FormMessages = Pick<
  EntryFormState<FieldValues>,
  'formErrors' | 'submitErrors' | 'fieldsInCheck' | 'setFieldErrors' | 'checkField'
>;

/**
 * Used where no `EntryForm` stands around the reader: no messages, and `checkField` answers true.
 */
export const FormMessagesContext = createContext<FormMessages>({
  formErrors: {},
  submitErrors: {},
  fieldsInCheck: [],
  setFieldErrors() {},
  checkField: () => Promise.resolve(true),
});

type Props<Values extends FieldValues> = {
  readonly form: EntryFormState<Values>;
  readonly children: ReactNode;
};

/** Every field inside belongs to the form. */
export function EntryForm<Values extends FieldValues>({ form, children }: Props<Values>) {
  // The whole form is passed as the context's value; the type shows its readers only the members
  // picked above.
  const { name, methods } = form;
  return (
    <FormProvider {...methods}>
      <FormMessagesContext value={form}>
        <DoorByName name={name} />
        {children}
      </FormMessagesContext>
    </FormProvider>
  );
}

/**
 * A component of its own because `useFormContext` finds the form only beneath the provider. What
 * `formEvents.open` returns is the effect's cleanup, run on unmounting or when the name changes.
 */
function DoorByName({ name }: { readonly name: FormName }) {
  const { getValues, reset, setValue } = useFormContext();

  useEffect(
    () =>
      formEvents.open(name, {
        // Without values, `reset` goes back to the form's defaults; `keepFieldsRef` keeps the
        // references to the inputs that are already registered.
        reset: () => reset(undefined, { keepFieldsRef: true }),
        change: setValue,
        read: field => getValues(field),
      }),
    [name, getValues, reset, setValue],
  );
  return null;
}
