/*
 * Turns a fixed list of card movements into transactions dated back from the bank's current day.
 * The same list serves whichever card is asked about, and dates are worked out on each call.
 */
import type { CreditCardTransaction } from '@/shared/types/accounts';
import { bankDay } from '../bankClock';

/** In the card system's own order, which isn't that of the days. */
const movements: readonly [
  daysAgo: number,
  type: 'C' | 'D',
  amount: number,
  description: string,
][] = [
  [3, 'D', 5480.25, 'Pos Liguanea Supermarket'],
  [1, 'D', 2150, 'Pos Hope Road Service Station'],
  [9, 'C', 15000, 'Zav Online'],
  [6, 'D', 1299, 'Pos Harbour Street Cinema'],
  [14, 'D', 8900, 'Zav Online'],
  [12, 'C', 2400.5, 'Zav Online'],
  [20, 'D', 3725.8, 'Pos Constant Spring Bookstore'],
  [17, 'C', 10000, 'Zav Online'],
  [31, 'D', 18450, 'Pos Montego Bay Beach Hotel'],
  [28, 'D', 640, 'Pos Miss Vie Patty Shop'],
  [40, 'C', 22000, 'Zav Online'],
  [36, 'D', 4999.99, 'Pos Orange Street Hardware'],
  [52, 'D', 7300, 'Zav Online'],
  [47, 'C', 5000, 'Zav Online'],
  [66, 'C', 12500, 'Zav Online'],
  [59, 'D', 2875.4, 'Pos Half Way Tree Pharmacy'],
  [80, 'C', 9000, 'Zav Online'],
];

/**
 * Ids follow the position in the list, from S73190400 to S73190416, so a movement added in the
 * middle shifts the ids after it.
 */
export const pastCardTransactions = (): CreditCardTransaction[] =>
  movements.map(([daysAgo, transactionType, transactionAmount, transactionDesc], index) => {
    // Counted from the bank's day: on a Sunday, one day ago is Thursday.
    const transactionDate = bankDay({ days: -daysAgo });
    return {
      transactionAmount,
      transactionDate,
      transactionDesc,
      transactionPostDate: transactionDate,
      transactionType,
      transactionId: `S${73190400 + index}`,
    };
  });
