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
import { type FieldErrors, type FormErrors, isFaulty } from './messages';
import { type AsyncValidations, useBankChecks } from './useBankChecks';

type Options<Values extends FieldValues> = {
  readonly initialValues: DefaultValues<Values>;
  /** The rules of the form as a whole; each field may have its own besides. */
  readonly validate?: (values: Values) => FormErrors;
  /** Rules that ask the bank, by field. Each runs when its field is left without another fault. */
  readonly asyncValidate?: AsyncValidations<Values>;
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
  { initialValues, validate, asyncValidate }: Options<Values>,
) {
  const methods = useForm<Values>({ defaultValues: initialValues });
  const { control, formState, getValues, reset, setValue } = methods;
  const values = useWatch({ control, compute: (all: Values) => all });

  // Messages follow from the values on every drawing, so that no button waits for a validation.
  const [fieldErrors, setFieldErrors] = useState<FieldErrors>({});
  const formErrors = validate?.(values) ?? {};
  const bank = useBankChecks(values, getValues, asyncValidate);
  const isValid = ![formErrors, fieldErrors, bank.errors].some(isFaulty);

  return {
    name,
    methods,
    values,
    formErrors,
    /** What the bank refused, on sending or when asked before. Each stands until its field changes. */
    submitErrors: bank.errors,
    isValid,
    /** All values are as they were at first, or as last initialized. */
    isPristine: isSame(values, formState.defaultValues),

    hasError(field: FieldPath<Values>) {
      return isFaulty(fieldErrors[field] || bank.errors[field]) || isFaulty(get(formErrors, field));
    },
    /** For the form's button: true once every rule holds, also those that ask the bank. */
    validateAsync: async () => isValid && bank.checkAll(),
    setSubmitErrors: bank.refuse,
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
    checkField: bank.check,
    fieldsInCheck: bank.fieldsInCheck,
  };
}

// Compared as texts: a day chosen again is the same day, and a field left empty is no change.
const isSame = (values: unknown, others: unknown) =>
  JSON.stringify(values) === JSON.stringify(others);

export type EntryFormState<Values extends FieldValues> = ReturnType<typeof useEntryForm<Values>>;
