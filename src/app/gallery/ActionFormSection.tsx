/*
 * Shows a form whose list of fields depends on one of its own values. The form object holds the
 * values, the list is built again from endPeriod on each render, and the action stays disabled
 * until the form is valid. Submitting resets the form and sends nothing.
 */
import { InfoIcon } from '@/components/buttons/InfoIcon';
import { ActionForm, type ActionFormField } from '@/components/forms/ActionForm';
import { EntryForm } from '@/components/forms/EntryForm';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { date } from '@/shared/dates/dates';
import { formConstants } from '@/shared/formConstants';

type AutoPayment = { payee: string; amount: string; endPeriod: string; startDate: unknown };

/**
 * "Installments" adds a required number field at the end; "End Date" and the empty initial value
 * add none. The text compared here has to stay the same as that of the left button. The range of
 * the start date, from date() to 20 years later, is worked out at each call and so does not go
 * stale.
 */
const fieldsFor = (endPeriod: string): readonly ActionFormField[] => [
  {
    name: 'payee',
    label: 'Payee',
    type: 'SELECTLIST',
    placeholder: 'Select Bill',
    options: ['Light', 'Water', 'Telephone', 'Cable'],
    defaultIndex: -1,
    required: true,
  },
  { name: 'amount', label: 'Amount', type: 'NUMERIC', isCurrency: true, required: true },
  {
    name: 'startDate',
    label: 'Start Date',
    type: 'datepicker',
    placeholder: 'Select Start Date',
    config: { minDate: date(), maxDate: date().add({ years: 20 }) },
  },
  {
    name: 'endPeriod',
    label: 'End Period',
    type: 'radiobutton',
    config: {
      leftButton: { text: 'Installments' },
      rightButton: { text: 'End Date' },
      icon: <InfoIcon onPress={() => {}} />,
    },
  },
  ...(endPeriod === 'Installments'
    ? [{ name: 'installments', label: 'Installments', type: 'NUMERIC', required: true }]
    : []),
];

export function ActionFormSection() {
  const form = useEntryForm<AutoPayment>(formConstants.addRecurringBillPayment, {
    initialValues: { payee: '', amount: '', endPeriod: '' },
  });
  return (
    <EntryForm form={form}>
      <ActionForm
        fields={fieldsFor(form.values.endPeriod)}
        actionLabel="Review"
        actionDisabled={!form.isValid}
        onSubmit={form.reset}
      />
    </EntryForm>
  );
}
