/*
 * Checks the rule for the monthly deposit, and what the account details become in the store. Each
 * case of the second test builds its own store, so a feature or product set in one can't reach
 * another.
 */
import { featuresOn } from '@tests/samples';
import { setSelectedNewAccountProduct } from '@/state/actions/newAccount/newAccount';
import { selectNewAccountFlowData } from '@/state/selectors/newAccount';
import { createAppStore } from '@/state/store';
import { keepAccountDetails, selectOffersDebitCard, validate } from './accountDetails';

const tooSmall = 'Estimated monthly deposit must be greater than or equal to 1';

// Only a missing or empty deposit counts as not given. Words such as 'plenty' fall under the
// minimum rule instead.
test.each([
  [undefined, 'Estimated monthly deposit is required'],
  ['', 'Estimated monthly deposit is required'],
  ['0.99', tooSmall],
  ['plenty', tooSmall],
  ['1.00', undefined],
])('a monthly deposit of %j', (estimatedMonthlyDeposit, message) =>
  expect(validate({ estimatedMonthlyDeposit }).estimatedMonthlyDeposit).toBe(message),
);

test.each([
  ['everyday-deposit', true, 'JMD', true],
  ['everyday-deposit', false, 'JMD', false],
  ['harbor-deposit', true, 'GBP', false],
])('%s with the debit card switched to %s', (code, isOn, currency, joinsCard) => {
  const { dispatch, getState } = createAppStore();
  if (isOn) dispatch(featuresOn('addAccountToDebitCard'));
  const product = selectNewAccountFlowData(getState()).products.find(it => it.code === code);
  if (product) dispatch(setSelectedNewAccountProduct(product));

  // The form asks for GBP and for the card in each case, yet an everyday deposit ends up in JMD.
  // No branch is given, hence the empty one below.
  dispatch(keepAccountDetails({ currency: 'GBP', estimatedMonthlyDeposit: '12,345.67' }, true));

  expect(selectOffersDebitCard(getState())).toBe(joinsCard);
  expect(getState().openNewBankAccount).toMatchObject({
    currency,
    addAccountToDebitCard: joinsCard,
    estimatedMonthlyDeposit: 12_345.67,
    branch: '',
  });
});
