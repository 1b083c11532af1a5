import { useEntryForm } from '@/components/forms/useEntryForm';
import type { FormName } from '@/shared/formConstants';
import { keyOf } from '@/shared/products/accounts';
import { payeeKey } from '@/shared/products/payees';
import type { Account } from '@/shared/types/accounts';
import { useAppSelector } from '@/state/hooks';
import { selectBillSources } from '@/state/selectors/billPayment';
import { useBillPayees } from '../../useBillPayees';
import { fromToday, orderOf, type SeriesValues, validate } from './SeriesValues';

/** The form of an auto-payment, with the payee and the source that its values stand for. */
export function useSeriesForm(name: FormName, initialValues: SeriesValues) {
  const form = useEntryForm<SeriesValues>(name, { initialValues, validate });
  const payees = useBillPayees();
  const sources = useAppSelector(selectBillSources);

  const { values } = form;
  const payee = payees.find(listed => payeeKey(listed) === values.payee);
  const source = sources.find(account => keyOf(account) === values.account);
  /** There is one only while it can be sent. It is read on the press, as a day may have passed since. */
  const getOrder = () => (form.isValid ? orderOf(fromToday(values), payee, source) : undefined);

  function chooseSource(account: Account) {
    // In another currency it would be another sum.
    if (values.currency && values.currency !== account.currency) form.change('amount', '');
    form.change('account', keyOf(account));
    form.change('currency', account.currency);
  }

  return { form, sources, payee, source, chooseSource, getOrder };
}

export type SeriesFormState = ReturnType<typeof useSeriesForm>;
