/*
 * Prices one chosen credit against small lists for two carriers and checks the resulting
 * maxAmount, or undefined where the choice falls away.
 */
import { rate, recipient, savings } from '@tests/samples';
import { priceCredit } from './choices';

/**
 * At 125, 'USD 1' covers the price of 125 exactly, while 'USD 0.99' comes to 123.75 and falls
 * short. At the other rate of 100 both would fail.
 */
const rates = [rate('USD', 'CNS', 125), rate('USD', 'CNB', 100)];
const lists = {
  Digicel: [
    { listId: '100', maxAmount: 125 },
    { listId: '200', maxAmount: 250 },
  ],
  Flow: [{ listId: '100', maxAmount: 130 }],
};

// biome-ignore format: a table
test.each([
  ['Digicel’s price before there is a recipient or a source', '100', undefined, undefined, 125],
  ['the price of the recipient’s carrier', '100', 'FTOP', 'JMD 500', 130],
  ['nothing where that carrier lacks the credit', '200', 'FTOP', 'JMD 500', undefined],
  ['the whole balance', '100', 'DTOP', 'JMD 125', 125],
  ['nothing where only the other carrier’s price was covered', '100', 'FTOP', 'JMD 125', undefined],
  ['a foreign balance at the selling rate', '100', 'DTOP', 'USD 1', 125],
  ['nothing with a cent less of it', '100', 'DTOP', 'USD 0.99', undefined],
  ['a foreign balance without a rate is not checked', '100', 'DTOP', 'GBP 0.01', 125],
  ['nor is a balance that the bank has left out', '100', 'DTOP', 'JMD', 125],
])('a chosen credit costs: %s', (_, listId, bnfId, balance, cost) => {
  const [currency = '', availableBalance = ''] = balance?.split(' ') ?? [];
  // The chosen credit carries a price of 1, which is in neither list, so an expected 125 or 130
  // shows that the price came from the carrier's list.
  const choices = {
    source: balance ? { ...savings, currency, availableBalance } : undefined,
    recipient: bnfId ? { ...recipient(9, 'MUM'), bnfId } : undefined,
    credit: { listId, maxAmount: 1 },
  };
  expect(priceCredit(choices, lists, rates)?.maxAmount).toBe(cost);
});
