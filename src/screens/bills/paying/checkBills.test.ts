/*
 * Runs checkBills over small forms and compares the problem, the total and the amounts that would
 * be sent. A line's place in its row becomes its index, by which the check tells earlier lines
 * from later ones.
 */
import { account, payee, visa } from '@tests/samples';
import type { Account } from '@/shared/types/accounts';
import { checkBills } from './checkBills';

const [savings, other, dollars] = [account('1'), account('2'), account('3', 'USD')];

/**
 * The last place can only be false or left out; the mapping below fills in true, so rows mention a
 * payee only where it is lacking.
 */
type Line = readonly [source: Account | null, amount: number | null, hasPayee?: false];

// biome-ignore format: a table
test.each<[string, Line[], string | undefined, string | undefined, number[]]>([
  ['the whole balance, in cents that drift', [[savings, 999.7], [savings, 0.1], [savings, 0.2]], undefined, 'JMD 1000', [999.7, 0.1, 0.2]],
  ['too much for one account', [[savings, 600], [{ ...savings }, 500], [other, 1]], 'overBalance', 'JMD 1100', [600, 500, 1]],
  ['the same from two', [[savings, 600], [visa, 500]], undefined, 'JMD 1100', [600, 500]],
  ['too much for a card', [[visa, 1000.01]], 'overBalance', 'JMD 1000.01', [1000.01]],
  ['two currencies', [[savings, 600], [dollars, 5]], undefined, undefined, [600, 5]],
  ['a first line without a payee', [[dollars, 5000, false], [savings, 20]], undefined, 'JMD 20', [20]],
  ['a line without an amount', [[savings, 20], [null, null]], undefined, 'JMD 20', [20]],
  ['a line without a source', [[savings, 20], [null, 5]], 'noSource', 'JMD 25', [20]],
  ['nothing but a source', [[dollars, 0, false]], 'nothingToPay', 'USD 0', []],
])('%s', (_, lines, problem, total, sent) => {
  const check = checkBills(
    lines.map(([sourceAccount, amount, hasPayee = true], index) => ({
      index,
      sourceAccount,
      amount,
      destinationAccount: hasPayee ? payee(index, 'Light') : null,
    })),
  );
  expect(check.problem).toBe(problem);
  // Total and bills are compared apart because they can differ. In the second row the total stops
  // at the overdrawn line, 600 + 500 = 1100, while the later 1 is still among the bills. That row
  // also passes a copy of the savings account, which must count as the same source.
  expect(check.total && `${check.total.currency} ${check.total.amount}`).toBe(total);
  expect(check.bills.map(({ amount }) => amount)).toEqual(sent);
});
