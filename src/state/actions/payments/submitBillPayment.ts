import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar } from '@/shared/overlays';
import { isCard, keyOf, numberOf } from '@/shared/products/accounts';
import { decoded } from '@/shared/texts/decoded';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee, PaymentLine, PaymentResult } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { askToCheckAccount, askToLook } from '../accounts/checkAccount';
import { serverError } from '../global/global';
import {
  type MoneyOutcome,
  type Refusal,
  reasonOf,
  refusalStatusOf,
  sendOrder,
} from '../MoneyOutcome';
import { clearBillPayment } from './billPayment';

/** A bill that can be sent. Its amount is in the source's currency. */
export type Bill = { readonly payee: BillPayee; readonly source: Account; readonly amount: number };

/** `done` as soon as one bill is paid or under way. */
type PaymentOutcome = MoneyOutcome<{ results: readonly PaymentResult[] }>;

/** The status of a payment beyond the customer's limit. */
const limit = '403';

/** Sends the bills once, in one request, and tells the customer of every outcome but success. */
export const submitBillPayment =
  (bills: readonly Bill[]): Thunk<Promise<PaymentOutcome>> =>
  async dispatch => {
    dispatch({ type: actionTypes.BILL_PAYMENT_REQUEST });
    const reply = await dispatch(
      sendOrder(api => api.submitPayment(bills.map(toLine)), {
        loader: true,
        sensitive: true,
        explained: [limit],
      }),
    );
    if (reply.status === 'stopped') return { status: 'stopped' };
    if (reply.status === 'refused') return dispatch(tellRefusal(reply.refusal));
    if (reply.status === 'uncertain') return dispatch(tellUncertainty(bills));

    const results = reply.data;
    if (results.some(({ status }) => status === 'Success' || status === 'Pending')) {
      dispatch({ type: actionTypes.BILL_PAYMENT_SUCCESS, payload: results });
      if (results.length < bills.length) {
        void dispatch(askToCheckHistory(bills, tellMissing(bills, results)));
      }
      return { status: 'done', results };
    }
    const haveFailed =
      results.length >= bills.length && results.every(({ status }) => status === 'Failed');
    if (!haveFailed) return dispatch(tellUncertainty(bills));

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

const askToTryAgain = (reason: string) => PopupSnackbar.refuse(`${reason} Please try again.`);

const tellRefusal =
  (refusal: Refusal): Thunk<PaymentOutcome> =>
  dispatch => {
    // A limit has words of the app's own.
    const reason = refusalStatusOf(refusal) === limit ? undefined : reasonOf(refusal);
    if (reason) askToTryAgain(reason);
    else dispatch({ type: actionTypes.BILL_PAYMENT_FAILURE, payload: refusal });
    return { status: 'refused' };
  };

const header = 'Sorry, An Error Has Occurred';

const checkHistory = {
  header,
  body: 'Please check your Bill Payment History to confirm that the transaction was not completed before reattempting.',
  yesButtonText: 'Check History',
  mustBeRead: true,
};

/** The bills may or may not have been paid; the customer is offered the place to see which. */
const tellUncertainty =
  (bills: readonly Bill[]): Thunk<PaymentOutcome> =>
  dispatch => {
    const source = commonSource(bills);
    // The way back from an account leads home, and the next payment must not begin with these bills.
    void dispatch(
      source
        ? askToCheckAccount(keyOf(source), clearBillPayment, { header })
        : askToCheckHistory(bills),
    );
    return { status: 'uncertain' };
  };

const askToCheckHistory =
  (bills: readonly Bill[], reason = ''): Thunk<Promise<void>> =>
  async dispatch => {
    const sources = bills.map(({ source }) => keyOf(source));
    const question = { ...checkHistory, body: `${reason}${checkHistory.body}` };
    if (await dispatch(askToLook(sources, question))) router.push(sceneNames.BILL_PAYMENT_HISTORY);
  };

/** The bills of which the bank has said nothing, by name where its results name the others. */
function tellMissing(bills: readonly Bill[], results: readonly PaymentResult[]): string {
  const told = results.map(({ payeeNickname }) => decoded(payeeNickname));
  const names = bills.flatMap(({ payee: { payeeNickname: name } }) =>
    told.includes(name) ? [] : name,
  );
  const isClear = names.length === bills.length - results.length;
  return `We don't know what became of ${isClear ? names.join(' and ') : 'every bill'}. `;
}
