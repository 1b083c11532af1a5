/*
 * Builds the receipt for one bill out of the bank's result, the bills that were sent and the
 * store. The bank's word wins where it is given, and the sent bill fills the gaps only when
 * exactly one bill can be meant.
 */
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { numberOf } from '@/shared/products/accounts';
import { nameAmong } from '@/shared/products/payees';
import { decoded } from '@/shared/texts/decoded';
import { toTitleCase } from '@/shared/texts/strings';
import type { PaymentResult } from '@/shared/types/payments';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { type Bill, commonSource } from '@/state/actions/payments/submitBillPayment';
import type { AppState } from '@/state/rootReducer';
import { selectBillPayees } from '@/state/selectors/billPayment';
import { selectCustomerName } from '@/state/selectors/customerName';

/** What the bank told of one bill. What it left out is taken from the bill, where that is known. */
export function writeReceipt(
  state: AppState,
  result: PaymentResult,
  bills: readonly Bill[],
): PaymentReceipt {
  const nickname = decoded(result.payeeNickname);
  // A sole bill is meant whatever the nickname says; among several the nicknames must be equal.
  // With two bills to payees called Light, namesakes isn't empty, so sent stays undefined and no
  // amount is borrowed.
  const isNamed = ({ payee }: Bill) => bills.length === 1 || payee.payeeNickname === nickname;
  const [first, ...namesakes] = bills.filter(isNamed);
  const sent = namesakes.length === 0 ? first : undefined;
  const payee = sent?.payee;
  // An empty nickname counts as missing, hence ||. The amount below uses ?? instead, so that a 0
  // from the bank would stand.
  const name = nickname || (payee?.payeeNickname ?? '');
  // The source is looked up apart from the bill, as it can be known even when the bill is not:
  // failing a common source, the account number in the result picks it.
  const source =
    commonSource(bills) ?? bills.find(bill => numberOf(bill.source) === result.accNo)?.source;

  // The payee's fuller name is used only if its nickname is the name being shown; when the bank
  // gives another name for a sole bill, that name stands. The date is the moment the receipt is
  // written, not one from the result.
  return {
    status: result.status,
    amount: result.amount ?? sent?.amount,
    currency: result.currency ?? sent?.source.currency ?? '',
    source: {
      accountName: toTitleCase(selectCustomerName(state)),
      accountNumber: source && numberOf(source),
    },
    destination: {
      accountName: toTitleCase(
        payee?.payeeNickname === name ? nameAmong(selectBillPayees(state), payee) : name,
      ),
    },
    transactionDate: bankNow().format(dateTimeFormats.currentDateTimeFormat),
    transactionId: result.txnId,
    finacleTransactionId: result.finacleTxnId,
  };
}
