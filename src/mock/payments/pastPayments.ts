import { type DateValue, date } from '@/shared/dates/dates';
import type { PastPayment } from '@/shared/types/payments';
import { bankTime } from '../bankClock';
import { creditCards } from '../cards/creditCards';
import { accountNumbers } from '../customer';

const [, visaGold, , , , usdVisaGold] = creditCards.map(card => card.cardNumber);
const closedAccount = '064100276';

const statuses = { SUC: 'Success', PEN: 'Pending', FAL: 'Failed' };

type Payment = readonly [
  payeeNickname: string,
  amountPaid: number,
  status: keyof typeof statuses,
  accNo: string | undefined,
  txnCurrency: string | null,
];

const electricity: Payment = ['JPS', 5200, 'SUC', accountNumbers.chequing, 'JMD'];

const payments: readonly Payment[] = [
  electricity,
  ['NWC', 2140, 'SUC', accountNumbers.chequing, 'JMD'],
  ['DIGICEL', 1875, 'PEN', visaGold, null],
  ['KEISHA', 625, 'SUC', accountNumbers.savings, 'JMD'],
  ['HOME INTERNET', 4800, 'SUC', visaGold, null],
  ['JPS 14 HOPE RD', 3650, 'FAL', closedAccount, 'JMD'],
  ['CREDIT CARD BILL', 95, 'SUC', usdVisaGold, 'USD'],
  ['JAMAICA PUBLIC SERVICE CORP         JPSC', 1200, 'SUC', accountNumbers.chequing, 'JMD'],
];

/** Ids name a payment over the whole list, so each day has numbers of its own. */
const transactionIdOf = (day: DateValue, index: number) =>
  400001 + ((Math.floor(day.timestamp / 86_400_000) * 20 + index) % 800000);

/** How the history writes its days: "July 06, 2023". */
export const historyDay = 'MMMM dd, yyyy';

/** The payments of a period, newest first: at most twenty, three every second day. */
export function pastPayments(fromDate: string, endDate: string): PastPayment[] {
  const found: PastPayment[] = [];
  // No day comes before the bank has reached it: at a weekend its clock stands on the Friday.
  let day = date(endDate).isAfter(bankTime()) ? bankTime() : date(endDate);
  for (let index = 0; index < 20 && day.isSameOrAfter(fromDate); index++) {
    const [payeeNickname, amountPaid, status, accNo = '', txnCurrency] =
      payments[index % payments.length] ?? electricity;
    const transactionId = transactionIdOf(day, index);
    found.push({
      accNo,
      amountPaid,
      date: day.format(historyDay) ?? '',
      finacleTxnId: status === 'FAL' ? String(transactionId) : `JM${transactionId % 1000000}`,
      payeeNickname,
      periodEndingDate: null,
      status,
      statusMsg: statuses[status],
      transactionId,
      txnCurrency,
    });
    if (index % 3 === 0) day = day.subtract({ days: 2 });
  }
  return found;
}
