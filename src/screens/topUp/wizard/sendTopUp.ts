/*
 * Submits a top-up and turns an accepted one into a receipt, logging events for the reports on the
 * way. An outcome of 'stopped' ends without an event, 'done' is logged and written up, and the
 * rest is logged as a failure. The receipt combines the bank's answer with what was ordered.
 */
import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { homeCurrency } from '@/shared/money/currencies';
import { isCard, numberOf } from '@/shared/products/accounts';
import {
  getMobileNumberFromBillPayeeAccount,
  serviceProviderOf,
} from '@/shared/products/topUpRecipients';
import { decoded } from '@/shared/texts/decoded';
import { toTitleWords } from '@/shared/texts/strings';
import type { PaymentResult, TopUp } from '@/shared/types/payments';
import type { TopUpReceipt } from '@/shared/types/receipts';
import { submitMobileTopUp } from '@/state/actions/topUp/submitMobileTopUp';
import type { AppState } from '@/state/rootReducer';
import { selectCustomerName } from '@/state/selectors/customerName';
import type { Thunk } from '@/state/thunk';

/** Returns the receipt if the bank takes the top-up; the customer has been told anything else. */
export const sendTopUp =
  (topUp: TopUp): Thunk<Promise<TopUpReceipt | undefined>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(submitMobileTopUp(topUp));
    if (outcome.status === 'stopped') return undefined;
    if (outcome.status !== 'done') {
      // Uncertain outcomes such as a time-out come here too, so a failure event does not prove
      // that the bank refused the top-up.
      logFailure(topUp);
      return undefined;
    }
    logAcceptance(topUp, outcome.paymentSummary.status);
    return writeReceipt(getState(), topUp, outcome.paymentSummary);
  };

function writeReceipt(
  state: AppState,
  { source, recipient, credit }: TopUp,
  paid: PaymentResult,
): TopUpReceipt {
  // What the bank's answer leaves out was as ordered.
  const isCostTold = paid.amount && paid.currency;
  // With || an empty nickname in the answer also gives way to the one from the order.
  const nickname = paid.payeeNickname || recipient.payeeNickname;

  // The listId is the credit as text, so '100.25' becomes 100.25, while maxAmount is its price.
  // Cost and currency come from the bank together or not at all: 1.25 with USD is shown as such,
  // but 1.25 without a currency gives way to the ordered price in the home currency. An amount of
  // 0 counts as left out.
  return {
    status: paid.status,
    amount: Number(credit.listId),
    cost: isCostTold ? paid.amount : credit.maxAmount,
    currency: isCostTold ? paid.currency : homeCurrency,
    source: {
      accountName: toTitleWords(selectCustomerName(state)),
      accountNumber: numberOf(source),
    },
    destination: {
      accountName: toTitleWords(decoded(nickname)),
      accountNumber: getMobileNumberFromBillPayeeAccount(recipient) ?? '',
      serviceProvider: serviceProviderOf(recipient),
    },
    transactionDate: bankNow().format(dateTimeFormats.currentDateTimeFormat),
    transactionId: paid.finacleTxnId,
  };
}

const kindOf = ({ source }: TopUp) => (isCard(source) ? 'Credit_Card' : 'Bank_Account');

/**
 * The bank's status becomes part of the names, so the reports count 'Top_Up_Pending_Total' and
 * 'Top_Up_Success_Total' separately.
 */
function logAcceptance(topUp: TopUp, status: string) {
  const { source, recipient, credit } = topUp;
  const carrier = serviceProviderOf(recipient);
  logEvent(`Top_Up_${status}_To_${carrier}_Recipient`);
  // The reports know this event by its two underscores.
  logEvent(`Top_Up_${status}_From__${kindOf(topUp)}`);
  logEvent(`Top_Up_${status}_From_${source.currency}_Account`);
  logEvent(`Top_Up_${status}_Total`);
  logEvent(`Top_Up_${status}_Amount_${credit.listId}_To_${carrier}`, {
    creditValue: credit.listId,
    creditCost: credit.maxAmount,
  });
}

/**
 * The names do not simply swap the status for 'Failure': there is one underscore after 'From', no
 * total, and the amount is logged without the carrier.
 */
function logFailure(topUp: TopUp) {
  logEvent(`Top_Up_Failure_To_${serviceProviderOf(topUp.recipient)}_Recipient`);
  logEvent(`Top_Up_Failure_From_${kindOf(topUp)}`);
  logEvent(`Top_Up_Failure_From_${topUp.source.currency}_Account`);
  logEvent(`Top_Up_Failure_Credit_Amount_${topUp.credit.listId}`);
}
