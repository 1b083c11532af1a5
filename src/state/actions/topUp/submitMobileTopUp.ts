import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { homeCurrency } from '@/shared/money/currencies';
import { formatMoney } from '@/shared/money/money';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { isCard, keyOf, numberOf } from '@/shared/products/accounts';
import { creditFieldOf } from '@/shared/products/topUpRecipients';
import type { PaymentResult, TopUp, TopUpLine } from '@/shared/types/payments';
import type { Thunk } from '../../thunk';
import { askToCheckAccount } from '../accounts/checkAccount';
import { type MoneyOutcome, sendOrder } from '../MoneyOutcome';
import { clearMobileTopUp } from './topUp';

/** `done` is on its way or pending. */
type TopUpOutcome = MoneyOutcome<{ paymentSummary: PaymentResult }>;

/** With this code the bank took the money and gives it back, whatever the status says. */
const reversalCode = '120';

/** Sends a top-up once, and tells the customer of every outcome but success. */
export const submitMobileTopUp =
  (topUp: TopUp): Thunk<Promise<TopUpOutcome>> =>
  async dispatch => {
    const reply = await dispatch(
      sendOrder(api => api.submitMobileTopUp([toLine(topUp)]), { explained: ['401', '403'] }),
    );
    if (reply.status === 'stopped') return { status: 'stopped' };
    if (reply.status === 'refused') return tellFailure();
    if (reply.status === 'uncertain') return dispatch(tellUncertainty(topUp));

    const [result] = reply.data;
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

const tellUncertainty =
  ({ source }: TopUp): Thunk<TopUpOutcome> =>
  dispatch => {
    void dispatch(askToCheckAccount(keyOf(source), clearMobileTopUp, { noButtonText: 'Dismiss' }));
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
  body: `The phone number for ${recipient.payeeNickname} is not a valid number.\n\nYou can update the recipient and try again.`,
  yesButtonText: 'Update Recipient',
  yesButtonAction: () => router.push(sceneNames.MANAGE_MOBILE_TOP_UP_RECIPIENTS),
  noButtonText: 'Dismiss',
});

const reversal = ({ credit }: TopUp) => ({
  header: 'Payment Reversal',
  body: `An unexpected error has occurred and your payment of JMD ${formatMoney(credit.maxAmount)} should be returned to your account within 1 business day.\n\nPlease try again later.`,
  yesButtonText: 'Okay',
});
