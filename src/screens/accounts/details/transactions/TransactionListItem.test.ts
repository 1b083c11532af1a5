import { dayHeadingOf, listTransactions, transactionDateOf } from './TransactionListItem';

const transaction = (transactionType: 'C' | 'D', transactionDate: string, postDate?: string) => ({
  transactionId: '1',
  transactionType,
  transactionAmount: 10,
  transactionDate,
  transactionDesc: 'POS',
  ...(postDate && { transactionPostDate: postDate }),
});
const transactions = [
  transaction('D', '2022-07-06'),
  transaction('C', '2022-07-06'),
  transaction('C', '2022-07-06'),
  transaction('D', '2022-07-05'),
];
const headings = (...list: Parameters<typeof listTransactions>) =>
  listTransactions(...list).map(item => (item.opensDay ? dayHeadingOf(item) : undefined));

test('each day has one heading, above its first transaction', () => {
  expect(headings(transactions, '', false)).toEqual([
    'Wednesday, July 6, 2022',
    undefined,
    undefined,
    'Tuesday, July 5, 2022',
  ]);
});

test('days are told apart after the filter', () => {
  expect(headings(transactions, 'C', false)).toEqual(['Wednesday, July 6, 2022', undefined]);
  expect(headings([transaction('D', '2022-07-05')], 'C', false)).toEqual([]);
});

test("a card's day is headed by its post date, and each row tells its own date", () => {
  const items = [
    transaction('D', '2022-07-06', '2022-07-08'),
    transaction('D', '2022-07-06', '2022-07-09'),
    transaction('D', '2022-07-05'),
  ];
  expect(headings(items, '', true)).toEqual([
    'Friday, July 8, 2022  | Post Date',
    undefined,
    'Tuesday, July 5, 2022  | Post Date',
  ]);
  expect(listTransactions(items, '', true).map(transactionDateOf)).toEqual([
    'Wednesday, July 6, 2022 | TXN Date',
    'Wednesday, July 6, 2022 | TXN Date',
    'Tuesday, July 5, 2022 | TXN Date',
  ]);
});
