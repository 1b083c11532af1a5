import { useEffect, useEffectEvent } from 'react';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { formConstants } from '@/shared/formConstants';
import { keyOf } from '@/shared/products/accounts';
import { isTopUpMerchant } from '@/shared/products/payees';
import type { Account } from '@/shared/types/accounts';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import { acceptPairing } from '../../acceptPairing';
import { acceptNewSeries, reviewSeries } from './reviewSeries';
import { SeriesForm } from './SeriesForm';
import { noValues } from './SeriesValues';
import { useSeriesForm } from './useSeriesForm';

/** Sets up a bill that pays itself. */
export function AddRecurringBillPayment() {
  const dispatch = useAppDispatch();
  const series = useSeriesForm(formConstants.addRecurringBillPayment, noValues);
  const { form, payees, source, order } = series;
  const isOffline = useIsOffline();
  const asListed = useAppSelector(state => state.billPayee.billPayeeAccounts);
  const usualSource = useAppSelector(state => state.billPayment.sourceAccount);

  // No initial value, so that the form for a second series begins empty.
  const preselect = useEffectEvent(() => {
    if (usualSource) form.change('account', keyOf(usualSource));
  });
  useEffect(() => preselect(), []);

  function validateAccountPayeeSelection(account: Account | undefined, nickname: string) {
    if (!dispatch(acceptNewSeries(nickname))) return false;
    const payee = payees.find(({ payeeNickname }) => payeeNickname === nickname);
    return acceptPairing(payee, account);
  }

  return (
    <SeriesForm
      series={series}
      payeeField={{
        name: 'payee',
        label: 'Payee',
        type: 'SELECTLIST',
        placeholder: 'Select Bill',
        options: asListed.flatMap(payee =>
          isTopUpMerchant(payee.bnfId) ? [] : payee.payeeNickname,
        ),
        defaultIndex: -1,
        onChange: nickname => !validateAccountPayeeSelection(source, nickname),
      }}
      acceptSource={account => validateAccountPayeeSelection(account, form.values.payee)}
      footer={
        <NextPageButton
          text="Review"
          withSeparator
          isDisabled={isOffline || !order}
          onSubmit={() => order && source && dispatch(reviewSeries(form.values, source, order))}
        />
      }
    />
  );
}
