import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useEffect,
} from 'react';
import { type FieldValues, FormProvider, useFormContext } from 'react-hook-form';
import { formEvents } from '@/shared/events/formEvents';
import type { FormName } from '@/shared/formConstants';
import type { FormErrors } from './messages';
import type { EntryFormState, FieldErrors } from './useEntryForm';

type FormMessages = {
  readonly formErrors: FormErrors;
  readonly setFieldErrors: Dispatch<SetStateAction<FieldErrors>>;
};

export const FormMessagesContext = createContext<FormMessages>({
  formErrors: {},
  setFieldErrors() {},
});

type Props<Values extends FieldValues> = {
  readonly form: EntryFormState<Values>;
  readonly children: ReactNode;
};

/** Every field inside belongs to the form. */
export function EntryForm<Values extends FieldValues>({ form, children }: Props<Values>) {
  const { name, methods, formErrors, setFieldErrors } = form;
  return (
    <FormProvider {...methods}>
      <FormMessagesContext value={{ formErrors, setFieldErrors }}>
        <DoorByName name={name} />
        {children}
      </FormMessagesContext>
    </FormProvider>
  );
}

function DoorByName({ name }: { readonly name: FormName }) {
  const { getValues, reset, setValue } = useFormContext();

  useEffect(
    () =>
      formEvents.open(name, {
        reset: () => reset(undefined, { keepFieldsRef: true }),
        change: setValue,
        read: field => getValues(field),
      }),
    [name, getValues, reset, setValue],
  );
  return null;
}
