/*
 * Describes the fields for the terms of a series, built from the form's current values, so a
 * change in one field sets the limits of another. The chosen start is the earliest end, and the
 * chosen end the latest start. The end period decides whether a number or a last day is asked for;
 * before that choice neither field is there.
 */
import { InfoIcon } from '@/components/buttons/InfoIcon';
import type { ActionFormField } from '@/components/forms/ActionForm';
import { numberMask } from '@/components/forms/masks';
import { bankToday } from '@/shared/dates/bankTime';
import { PopupModal } from '@/shared/overlays';
import { frequencies } from '../frequencies';
import type { SeriesFormState } from './useSeriesForm';

/** How much a series pays, how often, and from when to when. */
export function termsFields(
  form: SeriesFormState['form'],
  revealEnd: () => undefined,
): readonly ActionFormField[] {
  const { currency, startDate, endDate, endPeriod } = form.values;
  // Twenty years from the bank's today bound the end date, and the start too while no end is
  // chosen.
  const lastDay = bankToday().add({ years: 20 });

  const installmentsField: ActionFormField = {
    name: 'installments',
    label: 'Installments',
    type: 'NUMERIC',
    returnKeyType: 'done',
    // Leading zeros are dropped, so "012" becomes "12" and a lone "0" leaves the field empty.
    mask: typed => numberMask(typed, {})?.replace(/^0+/, ''),
    onFocused: revealEnd,
    onChange: revealEnd,
  };
  const endDateField: ActionFormField = {
    name: 'endDate',
    label: 'End Date',
    type: 'datepicker',
    placeholder: 'Select End Date',
    config: {
      minDate: startDate ?? bankToday(),
      maxDate: lastDay,
      initialViewingDate: endDate ?? startDate,
    },
    onChange: revealEnd,
  };

  return [
    {
      name: 'amount',
      label: 'Amount',
      type: 'NUMERIC',
      placeholder: 'Enter the Amount',
      returnKeyType: 'done',
      isCurrency: true,
      currencyIcon: currency,
    },
    {
      name: 'frequency',
      label: 'Payment Frequency',
      type: 'SELECTLIST',
      placeholder: 'Select',
      options: frequencies.map(({ text }) => text),
      defaultIndex: -1,
    },
    {
      name: 'startDate',
      label: 'Start Date',
      type: 'datepicker',
      placeholder: 'Select Start Date',
      config: { minDate: bankToday(), maxDate: endDate ?? lastDay, initialViewingDate: startDate },
    },
    {
      name: 'endPeriod',
      label: 'End Period',
      type: 'radiobutton',
      config: {
        leftButton: { text: 'Installments' },
        rightButton: { text: 'End Date' },
        icon: <InfoIcon onPress={() => PopupModal.show('RecurringBillPaymentEndPeriod')} />,
      },
      // The other way round a typed number may stay, since `scheduleOf` reads it only while
      // 'Installments' is chosen.
      onChange(next) {
        // Given up, it must not go on limiting the start.
        if (next === 'Installments') form.change('endDate', null);
        return revealEnd();
      },
    },
    ...(endPeriod === 'Installments' ? [installmentsField] : []),
    ...(endPeriod === 'End Date' ? [endDateField] : []),
  ];
}
