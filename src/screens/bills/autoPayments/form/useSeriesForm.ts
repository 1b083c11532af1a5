import { useEntryForm } from '@/components/forms/useEntryForm';
import type { FormName } from '@/shared/formConstants';
import { keyOf } from '@/shared/products/accounts';
import { useAppSelector } from '@/state/hooks';
import { selectBillSources } from '@/state/selectors/billPayment';
import { useBillPayees } from '../../useBillPayees';
import { orderOf, type SeriesValues, validate } from './SeriesValues';

/** The form of an auto-payment, with the payee and the source that its values stand for. */
export function useSeriesForm(name: FormName, initialValues: SeriesValues) {
  const form = useEntryForm<SeriesValues>(name, { initialValues, validate });
  const payees = useBillPayees();
  const sources = useAppSelector(selectBillSources);

  const { values } = form;
  const payee = payees.find(({ payeeNickname }) => payeeNickname === values.payee);
  const source = sources.find(account => keyOf(account) === values.account);
  /** There is one only while it can be sent. */
  const order = form.isValid ? orderOf(values, payee, source) : undefined;

  return { form, payees, sources, payee, source, order };
}

export type SeriesFormState = ReturnType<typeof useSeriesForm>;
