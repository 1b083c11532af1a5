import { useContext, useLayoutEffect } from 'react';
import { get, useController } from 'react-hook-form';
import { FormMessagesContext } from './EntryForm';
import type { FieldDescriptor } from './FieldDescriptor';
import { type FormErrors, fieldMessage, isFaulty } from './messages';

type Rules = Pick<FieldDescriptor, 'validations' | 'required'>;

/** One value of the form around the caller, which is redrawn when this value changes. */
export function useEntryField(name: string, rules: Rules = {}) {
  const { field, fieldState } = useController({ name });
  const { formErrors, submitErrors, fieldsInCheck, setFieldErrors, checkField } =
    useContext(FormMessagesContext);
  const value: unknown = field.value;
  const ownError = fieldMessage(rules, value);

  useLayoutEffect(() => {
    if (!ownError) return;
    const report = (error?: string) => setFieldErrors(known => ({ ...known, [name]: error }));
    report(ownError);
    return () => report();
  }, [name, ownError, setFieldErrors]);

  const error: string | FormErrors | undefined = ownError ?? get(formErrors, name);
  const refusal = submitErrors[name];
  return {
    value,
    error: isFaulty(error) ? error : refusal,
    // What the bank refused is told at once, also while the customer is still in the field.
    isTouched: fieldState.isTouched || Boolean(refusal),
    isInCheck: fieldsInCheck.includes(name),
    change: (next: unknown) => void field.onChange(next),
    touch() {
      field.onBlur();
      if (!isFaulty(error) && !refusal) void checkField(name);
    },
  };
}
