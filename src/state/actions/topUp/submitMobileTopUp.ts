import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { isEmptyError, statusOf } from '@/shared/errors';
import { isRecord } from '@/shared/isRecord';
import { homeCurrency } from '@/shared/money/currencies';
import { formatMoney } from '@/shared/money/money';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { isCard, keyOf, numberOf } from '@/shared/products/accounts';
import { creditFieldOf } from '@/shared/products/topUpRecipients';
import { decoded } from '@/shared/texts/decoded';
import type { PaymentResult, TopUp, TopUpLine } from '@/shared/types/payments';
import type { Thunk } from '../../thunk';
import { askToCheckAccount } from '../accounts/openAccount';
import type { MoneyOutcome } from '../MoneyOutcome';
import { askBank } from '../request';
import { clearMobileTopUp } from './topUp';

/** `done` is on its way or pending. */
type TopUpOutcome = MoneyOutcome<{ paymentSummary: PaymentResult }>;

/** With this code the bank took the money and gives it back, whatever the status says. */
const reversalCode = '120';

/** Sends a top-up once, and tells the customer of every outcome but success. */
export const submitMobileTopUp =
  (topUp: TopUp): Thunk<Promise<TopUpOutcome>> =>
  async dispatch => {
    const outcome = await dispatch(askBank(api => api.submitMobileTopUp([toLine(topUp)])));
    if (!outcome.ok && outcome.reason !== 'failed') return { status: 'stopped' };
    if (!outcome.ok) {
      return isUnanswered(outcome.error) ? dispatch(tellUncertainty(topUp)) : tellFailure();
    }

    const [result] = outcome.data;
    if (result?.status === 'Failed') return tellFailure();
    if (result?.status !== 'Success' && result?.status !== 'Pending') {
      return dispatch(tellUncertainty(topUp));
    }
    if (result.txnCode !== reversalCode) return { status: 'done', paymentSummary: result };

    const isNumberInvalid = /telephone number is not registered to/i.test(result.errorMsg ?? '');
    PopupModal.show(isNumberInvalid ? invalidNumber(topUp) : reversal(topUp));
    return { status: 'refused' };
  };

const toLine = ({ source, recipient, credit }: TopUp): TopUpLine => ({
  accountNumber: numberOf(source),
  amount: credit.maxAmount,
  payeeId: recipient.payeeId,
  payeeNickname: recipient.payeeNickname,
  ...(isCard(source) && { serno: source.serialNumber }),
  txnCurrency: homeCurrency,
  listValues: [{ fieldId: creditFieldOf(recipient.bnfId), fieldValue: credit.listId }],
});

/** Nothing came, or only a word from a server on the way to the bank. */
const isUnanswered = (error: unknown) =>
  isEmptyError(error) ||
  ['502', '504'].includes(statusOf(error)) ||
  (isRecord(error) && error.message === 'Request timed out');

const tellUncertainty =
  ({ source }: TopUp): Thunk<TopUpOutcome> =>
  dispatch => {
    void dispatch(askToCheckAccount(keyOf(source), clearMobileTopUp, 'Dismiss'));
    return { status: 'uncertain' };
  };

function tellFailure(): TopUpOutcome {
  PopupSnackbar.show(
    'Your top-up was not successful. Please try again.',
    PopupSnackbar.Duration.MEDIUM,
  );
  return { status: 'refused' };
}

const invalidNumber = ({ recipient }: TopUp) => ({
  header: 'Invalid Phone Number',
  body: `The phone number for ${decoded(recipient.payeeNickname)} is not a valid number.\n\nYou can update the recipient and try again.`,
  yesButtonText: 'Update Recipient',
  yesButtonAction: () => router.push(sceneNames.MANAGE_MOBILE_TOP_UP_RECIPIENTS),
  noButtonText: 'Dismiss',
});

const reversal = ({ credit }: TopUp) => ({
  header: 'Payment Reversal',
  body: `An unexpected error has occurred and your payment of JMD ${formatMoney(credit.maxAmount)} should be returned to your account within 1 business day.\n\nPlease try again later.`,
  yesButtonText: 'Okay',
});
