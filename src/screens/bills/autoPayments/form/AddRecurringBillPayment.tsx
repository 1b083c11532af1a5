import { useEffect, useEffectEvent } from 'react';
import { PayeesRetryCard } from '@/components/accounts/PayeesRetryCard';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { FormField } from '@/components/forms/FormField';
import { formConstants } from '@/shared/formConstants';
import { isTopUpMerchant, payeeKey } from '@/shared/products/payees';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import { acceptPairing } from '../../acceptPairing';
import { PayeePicker } from '../../PayeePicker';
import { acceptNewSeries, reviewSeries } from './reviewSeries';
import { SeriesForm } from './SeriesForm';
import { noValues } from './SeriesValues';
import { useSeriesForm } from './useSeriesForm';

/** Sets up a bill that pays itself. */
export function AddRecurringBillPayment() {
  const dispatch = useAppDispatch();
  const series = useSeriesForm(formConstants.addRecurringBillPayment, noValues);
  const { form, payee, source, getOrder } = series;
  const isOffline = useIsOffline();
  const payees = useAppSelector(state => state.billPayee.billPayeeAccounts).filter(
    ({ bnfId }) => !isTopUpMerchant(bnfId),
  );
  const usualSource = useAppSelector(state => state.billPayment.sourceAccount);

  // No initial value, so that the form for a second series begins empty.
  const preselect = useEffectEvent(() => {
    if (usualSource) series.chooseSource(usualSource);
  });
  useEffect(() => preselect(), []);

  const validateAccountPayeeSelection = (account?: Account, chosen?: BillPayee) =>
    (!chosen || dispatch(acceptNewSeries(chosen))) && acceptPairing(chosen, account);

  const payeeList = (
    <PayeePicker
      label="Payee"
      placeholder="Select Bill"
      payees={payees}
      chosen={payee}
      onChoose={next =>
        validateAccountPayeeSelection(source, next) && form.change('payee', payeeKey(next))
      }
    />
  );

  return (
    <SeriesForm
      series={series}
      payeeField={{
        type: 'component',
        component: (
          <>
            <FormField primaryLabel="Payee" component={payeeList} />
            <PayeesRetryCard />
          </>
        ),
      }}
      acceptSource={account => validateAccountPayeeSelection(account, payee)}
      footer={
        <NextPageButton
          text="Review"
          withSeparator
          isDisabled={isOffline || !getOrder()}
          onSubmit={() => payee && source && dispatch(reviewSeries(form.values, payee, source))}
        />
      }
    />
  );
}
