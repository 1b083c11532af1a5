import type { DateValue } from '@/shared/dates/dates';
import type { AccountTransaction } from '@/shared/types/accounts';

type Movement = readonly [description: string, amount: number];

const incoming: readonly Movement[] = [
  ['ZAV ONLINE TRF-FR KEISHA MORGAN', 6500],
  ['ZAV ONLINE TRF-FR ANDRE CAMPBELL', 1250.5],
  ['LODGEMENT HALF WAY TREE BRANCH', 8000],
  ['ZAV ONLINE TRF-FR TANYA BENNETT', 3400],
  ['INTEREST EARNED', 0.03],
  ['ZAV ONLINE TRF-FR DEVON CLARKE', 875],
  ['SALARY BLUE HARBOUR LOGISTICS LTD', 11000],
  ['ZAV ONLINE TRF-FR SHERENE WILLIAMS', 2100],
  ['REMITTANCE PATRICIA BENNETT', 9850.75],
  ['ZAV ONLINE TRF-FR KIRK THOMPSON', 500],
  ['CHEQUE LODGEMENT LIGUANEA BRANCH', 4625],
  ['ZAV ONLINE TRF-FR NICOLE GRANT', 1500],
  ['POS REFUND ORANGE STREET HARDWARE', 2349.99],
  ['ZAV ONLINE TRF-FR ROHAN DACOSTA', 720],
  ['ZAV ONLINE TRF-FR JODIAN REID', 5000],
];

const outgoing: readonly Movement[] = [
  ['POS LIGUANEA SUPERMARKET', 7845.2],
  ['ZAV ONLINE TRF-TO PATRICIA BENNETT', 5000],
  ['ABM WDL NEW KINGSTON', 4000],
  ['POS HOPE ROAD SERVICE STATION', 6500],
  ['ZAV ONLINE TRF-TO DEVON CLARKE', 1800],
  ['POS HALF WAY TREE PHARMACY', 2318.75],
  ['POS MISS VIE PATTY SHOP', 680],
  ['ABM WDL PORTMORE MALL', 10000],
  ['POS CONSTANT SPRING BOOKSTORE', 3975],
  ['ZAV ONLINE TRF-TO KEISHA MORGAN', 2250],
  ['GCT AND SERVICE CHARGE', 58.5],
];

const pick = (movements: readonly Movement[], index: number) =>
  movements[index % movements.length] ?? ['ZAV ONLINE', 0];

/**
 * A fortnight up to a day, newest first: 31 credits and 19 debits. Accounts begin at different
 * places of the same lists, so that no two look alike.
 */
export function pastTransactions(accountNumber: string, until: DateValue): AccountTransaction[] {
  const place = Number(accountNumber.slice(-2));
  return Array.from({ length: 50 }, (_, index) => {
    const isDebit = [1, 4, 6].includes(index % 8);
    const [description, amount] = pick(isDebit ? outgoing : incoming, place + index);
    return {
      transactionType: isDebit ? 'D' : 'C',
      transactionAmount: amount,
      transactionDate:
        until.subtract({ days: Math.floor((index * 14) / 50) }).format('yyyy-MM-dd') ?? '',
      transactionId: `S${until.format('yyMMdd')}${String(index).padStart(2, '0')}`,
      transactionDesc: description,
    };
  });
}
