import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { isEmptyError, statusOf } from '@/shared/errors';
import { isRecord } from '@/shared/isRecord';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { isCard, keyOf, numberOf } from '@/shared/products/accounts';
import { checkBalanceAdvice } from '@/shared/texts/texts';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee, PaymentLine, PaymentResult } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { checkAccount } from '../accounts/openAccount';
import { serverError } from '../global/global';
import { toggleActiveModal } from '../global/modal';
import type { MoneyOutcome } from '../MoneyOutcome';
import { askBank } from '../request';
import { clearBillPayment } from './billPayment';

/** A bill that can be sent. Its amount is in the source's currency. */
export type Bill = { readonly payee: BillPayee; readonly source: Account; readonly amount: number };

/** `done` as soon as one bill is paid or under way. */
type PaymentOutcome = MoneyOutcome<{ results: readonly PaymentResult[] }>;

/** Sends the bills once, in one request, and tells the customer of every outcome but success. */
export const submitBillPayment =
  (bills: readonly Bill[]): Thunk<Promise<PaymentOutcome>> =>
  async dispatch => {
    dispatch({ type: actionTypes.BILL_PAYMENT_REQUEST });
    const outcome = await dispatch(
      askBank(api => api.submitPayment(bills.map(toLine)), { loader: true, sensitive: true }),
    );
    if (!outcome.ok && outcome.reason !== 'failed') return { status: 'stopped' };
    if (!outcome.ok) return dispatch(handlePaymentExceptions(outcome.error, bills));

    const results = outcome.data;
    if (results.some(({ status }) => status === 'Success' || status === 'Pending')) {
      dispatch({ type: actionTypes.BILL_PAYMENT_SUCCESS, payload: results });
      return { status: 'done', results };
    }
    if (results.some(({ status }) => status !== 'Failed')) {
      void dispatch(showErrorModal(bills));
      return { status: 'uncertain' };
    }

    askToTryAgain(
      results.length > 1
        ? 'Your bill payments were all unsuccessful.'
        : 'Your bill payment was not successful.',
    );
    dispatch(serverError());
    return { status: 'refused' };
  };

/** The source that all bills are paid from, if there is just one. */
export function commonSource([first, ...others]: readonly Bill[]): Account | undefined {
  const isCommon = first && others.every(({ source }) => keyOf(source) === keyOf(first.source));
  return isCommon ? first.source : undefined;
}

const toLine = ({ payee, source, amount }: Bill): PaymentLine => ({
  accountNumber: numberOf(source),
  payeeId: payee.payeeId,
  amount,
  payeeNickname: payee.payeeNickname,
  ...(isCard(source) && { serno: source.serialNumber }),
});

const askToTryAgain = (reason: string) =>
  PopupSnackbar.show(`${reason} Please try again.`, PopupSnackbar.Duration.MEDIUM);

const handlePaymentExceptions =
  (error: unknown, bills: readonly Bill[]): Thunk<PaymentOutcome> =>
  dispatch => {
    if (!isRecord(error) || isEmptyError(error)) {
      dispatch(serverError());
      return { status: 'uncertain' };
    }

    const status = statusOf({ status: error.status || error.transferStatusCode });
    if (status === '403' && error.rsaAAActionCode) {
      dispatch(toggleActiveModal('RSADenial'));
      return { status: 'stopped' };
    }
    if (status === '403') {
      dispatch({ type: actionTypes.BILL_PAYMENT_FAILURE, payload: error });
      return { status: 'refused' };
    }

    if (status === '400' && error.details) askToTryAgain(String(error.details));
    void dispatch(showErrorModal(bills));
    return { status: 'uncertain' };
  };

const checkHistoryAdvice =
  'Please check your Bill Payment History to confirm that the transaction was not completed before reattempting.';

/** Tells that the bills may or may not have been paid, and offers the place to see which. */
const showErrorModal =
  (bills: readonly Bill[]): Thunk<Promise<void>> =>
  async dispatch => {
    const source = commonSource(bills);
    const wantsToCheck = await PopupModal.confirm({
      header: 'Sorry, An Error Has Occurred',
      body: source ? checkBalanceAdvice : checkHistoryAdvice,
      yesButtonText: source ? 'Check Account' : 'Check History',
    });
    if (!wantsToCheck) return;
    if (!source) return router.push(sceneNames.BILL_PAYMENT_HISTORY);
    // The way back from an account leads home, and the next payment must not begin with these bills.
    await dispatch(checkAccount(keyOf(source), clearBillPayment));
  };
