import { card, featuresOn, savings } from '@tests/samples';
import { appFeatures } from '@/shared/appFeatures';
import { rootReducer } from '@/state/rootReducer';
import { hasActions, selectMoreActions, selectQuickActions } from './accountActions';

const { payCreditCardBill, submitMobileTopUp, viewBankAccountStatements } = appFeatures;

const stateWith = (...features: readonly string[]) =>
  rootReducer(undefined, featuresOn(...features));
const words = (actions: readonly { readonly text: string }[]) =>
  actions.map(({ text }) => text).join(', ');

test.each([
  ['an account', savings, false, [submitMobileTopUp], 'TRANSFER, BILL PAY, TOP-UP'],
  ['an account without top-ups', savings, false, [], 'TRANSFER, BILL PAY'],
  ['a card', card, false, [submitMobileTopUp, payCreditCardBill], 'BILL PAY, TOP-UP, PAY CC BILL'],
  ['a blocked card', card, true, [submitMobileTopUp, payCreditCardBill], 'PAY CC BILL'],
  ['a blocked card without bills', card, true, [submitMobileTopUp], ''],
] as const)('%s offers its quick actions', (_, account, isBlocked, features, expected) => {
  expect(words(selectQuickActions(stateWith(...features), account, isBlocked))).toBe(expected);
});

test('statements show for the kind of account that has them', () => {
  const state = stateWith(viewBankAccountStatements);
  expect(words(selectMoreActions(state, savings, false))).toBe('View Statements, Brindel');
  expect(words(selectMoreActions(state, card, false))).toBe('Brindel, Manage My Card');
});

test.each([
  ['SAVINGS', 'REGSA - REGULAR SAVINGS', true],
  ['SAVINGS', 'COMSA - COMPULSORY  SAVINGS', false],
  ['LOANS', 'LOANS', false],
  ['TERM DEPOSITS', 'TDA', false],
] as const)('%s of type %s: actions %s', (accountType, specificAccountType, expected) => {
  expect(hasActions({ ...savings, accountType, specificAccountType })).toBe(expected);
});
