/*
 * Runs the router on a stack opened with given scenes and compares the names that remain. The
 * table drives popTo; the other tests ask for too many pops, and for moves after the stack was
 * detached.
 */
import { openScenes } from '@tests/openScenes';
import { router } from './router';
import { sceneNames } from './sceneNames';

const { LOGIN, ACCOUNT_LISTING, ACCOUNT_DETAILS, BILL_PAYMENT, BILL_PAYMENT_NO_BACK } = sceneNames;

test.each([
  ['back over two scenes', [LOGIN, ACCOUNT_LISTING, ACCOUNT_DETAILS, LOGIN], [ACCOUNT_LISTING], 2],
  [
    'the lower of two names',
    [LOGIN, BILL_PAYMENT_NO_BACK, BILL_PAYMENT],
    [BILL_PAYMENT, BILL_PAYMENT_NO_BACK],
    2,
  ],
  ['a name that is not there', [LOGIN, ACCOUNT_LISTING], [ACCOUNT_DETAILS], 2],
  ['the scene on top', [LOGIN, ACCOUNT_LISTING], [ACCOUNT_LISTING], 2],
] as const)('popTo: %s', (_, before, [name, other], left) => {
  // `left` counts the scenes that stay: in the first row the name is at index 1 of 4, so 4 - 1 - 1
  // = 2 are popped and 2 stay.
  const { names } = openScenes(...before);
  router.popTo(name, other);
  expect(names()).toEqual(before.slice(0, left));
});

test('pops never remove the first scene', () => {
  const { names } = openScenes(LOGIN, ACCOUNT_LISTING, ACCOUNT_DETAILS);
  // Asks for 4 of 3 scenes, which the router cuts to 2.
  router.popToIndex(4);
  expect(names()).toEqual([LOGIN]);
  router.pop();
  expect(names()).toEqual([LOGIN]);
});

test('without a stack nothing moves and nothing fails', () => {
  openScenes(LOGIN).detach();
  router.push(ACCOUNT_LISTING);
  router.popTo(LOGIN);
  expect(router.getCurrentRoute()).toBeUndefined();
});
