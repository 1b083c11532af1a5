/*
 * Asks for the first payee of a row whether it may have a new series, against the mock list, and
 * expects no problem or a text with the given words.
 */
import { payee } from '@tests/samples';
import { autoPayments } from '@/mock/payments/autoPayments';
import { newSeriesProblem } from './newSeriesProblem';

const water = payee(1, 'NWC');

test.each([
  ['nobody of that name has one', [payee(1, 'Light')], undefined],
  ['it has one', [water], 'already has'],
  ['its namesake may be the one that has it', [water, payee(2, 'NWC')], undefined],
  ['another card shares its id', [water, payee(1, 'Card')], 'another of your cards'],
])('a payee and a new series, where %s', (_, payees, problem) => {
  const [chosen = water] = payees;
  const answer = newSeriesProblem(chosen, payees, autoPayments());
  // An undefined problem passes through the `&&`, so such a row demands no answer at all.
  expect(answer).toEqual(problem && expect.stringContaining(problem));
});
