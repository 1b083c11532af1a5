/*
 * Checks which actions each kind of account offers, and that pressing one starts nothing while its
 * feature is off. The first tests feed hand-made facts to the pure filters and compare the joined
 * texts, so order counts as well. The last runs the actions through a real store, with navigation
 * and dialogs replaced by spies.
 */
import { card, savings } from '@tests/samples';
import { router } from '@/routing/router';
import { appFeatures } from '@/shared/appFeatures';
import { PopupModal } from '@/shared/overlays';
import type { Account } from '@/shared/types/accounts';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { hasActions, moreActionsFor, quickActionsFor, runAction } from './accountActions';

const { payCreditCardBill, submitMobileTopUp, viewBankAccountStatements } = appFeatures;

/**
 * Features are given as a plain list, and whatever is not in it counts as unavailable.
 */
const facts = (account: Account, isBlocked: boolean, features: readonly string[]) => ({
  account,
  isBlocked,
  isAvailable: (feature: string) => features.includes(feature),
});
/**
 * No actions at all give an empty text, as the blocked card without bills expects.
 */
const words = (actions: readonly { readonly text: string }[]) =>
  actions.map(({ text }) => text).join(', ');

test.each([
  ['an account', savings, false, [submitMobileTopUp], 'TRANSFER, BILL PAY, TOP-UP'],
  ['an account without top-ups', savings, false, [], 'TRANSFER, BILL PAY'],
  ['a card', card, false, [submitMobileTopUp, payCreditCardBill], 'BILL PAY, TOP-UP, PAY CC BILL'],
  ['a blocked card', card, true, [submitMobileTopUp, payCreditCardBill], 'PAY CC BILL'],
  ['a blocked card without bills', card, true, [submitMobileTopUp], ''],
] as const)('%s offers its quick actions', (_, account, isBlocked, features, expected) => {
  expect(words(quickActionsFor(facts(account, isBlocked, features)))).toBe(expected);
});

test('statements show for the kind of account that has them', () => {
  const features = [viewBankAccountStatements];
  expect(words(moreActionsFor(facts(savings, false, features)))).toBe('View Statements, Brindel');
  expect(words(moreActionsFor(facts(card, false, features)))).toBe('Brindel, Manage My Card');
});

// The first two rows share the account type SAVINGS, so only the specific type can tell the
// compulsory one apart.
test.each([
  ['SAVINGS', 'REGSA - REGULAR SAVINGS', true],
  ['SAVINGS', 'COMSA - COMPULSORY  SAVINGS', false],
  ['LOANS', 'LOANS', false],
  ['TERM DEPOSITS', 'TDA', false],
] as const)('%s of type %s: actions %s', (accountType, specificAccountType, expected) => {
  expect(hasActions({ ...savings, accountType, specificAccountType })).toBe(expected);
});

test.each([
  ['an account', savings],
  ['a card', card],
])('%s begins nothing that the bank has switched off, and says so', async (_, account) => {
  const { dispatch } = createAppStore();
  // Bill payments are off, and a card is paid by one.
  const isOn = { featureName: payCreditCardBill, android: true, ios: true };
  // Only this one feature is reported as on. For a card's bill the first need is thus met, and the
  // second, billPayment, has to stop it.
  dispatch({ type: actionTypes.GET_TOGGLED_FEATURES_SUCCESS, payload: [isOn] });
  const open = jest.spyOn(router, 'push').mockImplementation();
  const tell = jest.spyOn(PopupModal, 'show').mockImplementation();

  // These facts claim more than the store allows, so the buttons are offered and the check at the
  // press is what gets tested.
  const actions = quickActionsFor(facts(account, false, [submitMobileTopUp, payCreditCardBill]));
  // One after another, each awaited, so that all checks are over before the spies are counted.
  for (const action of actions) await dispatch(runAction(action, account));
  expect(open).not.toHaveBeenCalled();
  // One dialog for each action, even where an action needs two features.
  expect(tell).toHaveBeenCalledTimes(actions.length);
});
