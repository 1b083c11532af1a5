import { useState } from 'react';
import {
  type DefaultValues,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  get,
  useForm,
  useWatch,
} from 'react-hook-form';
import type { FormName } from '@/shared/formConstants';
import { type FormErrors, isFaulty } from './messages';

export type FieldErrors = Readonly<Record<string, string | undefined>>;

type Options<Values extends FieldValues> = {
  readonly initialValues: DefaultValues<Values>;
  /** The rules of the form as a whole; each field may have its own besides. */
  readonly validate?: (values: Values) => FormErrors;
};

/**
 * The state of one entry form. Its fields are data, drawn by `TextFieldSet` or `ActionForm` inside
 * `EntryForm`; `formEvents` finds it by its name.
 *
 *   const form = useEntryForm(formConstants.linkRSAToken, { initialValues: { serial: '' }, validate });
 *   const save = () => form.isValid && send(form.values.serial);
 *
 *   <EntryForm form={form}>
 *     <TextFieldSet textFields={[{ name: 'serial', label: 'Serial Number' }]} onSubmit={save} />
 *     <NextPageButton text="Next" isDisabled={!form.isValid} onSubmit={save} />
 *   </EntryForm>
 */
export function useEntryForm<Values extends FieldValues>(
  name: FormName,
  { initialValues, validate }: Options<Values>,
) {
  const methods = useForm<Values>({ defaultValues: initialValues });
  const { control, formState, reset, setValue } = methods;
  const values = useWatch({ control, compute: (all: Values) => all });

  // Messages follow from the values on every drawing, so that no button waits for a validation.
  const [fieldErrors, setFieldErrors] = useState<FieldErrors>({});
  const formErrors = validate?.(values) ?? {};

  return {
    name,
    methods,
    values,
    formErrors,
    isValid: !isFaulty(formErrors) && !isFaulty(fieldErrors),
    /** All values are as they were at first, or as last initialized. */
    isPristine: isSame(values, formState.defaultValues),

    hasError(field: FieldPath<Values>) {
      return isFaulty(fieldErrors[field]) || isFaulty(get(formErrors, field));
    },
    change<Field extends FieldPath<Values>>(field: Field, value: FieldPathValue<Values, Field>) {
      setValue(field, value);
    },
    /** Fills the form anew: these values become its pristine ones. */
    initialize(loaded: Values) {
      reset(loaded, { keepFieldsRef: true });
    },
    reset() {
      reset(undefined, { keepFieldsRef: true });
    },
    /** Where each field reports what its own rules say. */
    setFieldErrors,
  };
}

// Compared as texts: a day chosen again is the same day, and a field left empty is no change.
const isSame = (values: unknown, others: unknown) =>
  JSON.stringify(values) === JSON.stringify(others);

export type EntryFormState<Values extends FieldValues> = ReturnType<typeof useEntryForm<Values>>;
