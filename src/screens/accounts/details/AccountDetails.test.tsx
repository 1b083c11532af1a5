/*
 * Renders the account scene over a real store and a mocked bank, with the features that each test
 * names, and checks what the customer sees and is told. A test first queues the bank's answers,
 * then opens the account and presses buttons by their text. Transactions, loans, both kinds of
 * card block and the offer of a new payee are covered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { card, featuresOn, savings } from '@tests/samples';
import { Provider } from 'react-redux';
import { SceneParamsContext } from '@/navigation/sceneContext';
import type { BankApi } from '@/networkRequests/BankApi';
import { appFeatures } from '@/shared/appFeatures';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { errorMessages } from '@/shared/texts/texts';
import type { Account } from '@/shared/types/accounts';
import { openAccount } from '@/state/actions/accounts/openAccount';
import { getErrors } from '@/state/selectors/errors';
import { createAppStore } from '@/state/store';
import { AccountDetails } from './AccountDetails';

/**
 * getBillPayees answers with an empty list unless a test says otherwise; the rest give undefined
 * until they are told what to answer.
 */
const mockBank = {
  getAccountDetails: jest.fn(),
  getCreditCardDetails: jest.fn(),
  getLoanAccount: jest.fn(),
  getDebitCardStatus: jest.fn(),
  changeDebitCardStatus: jest.fn(),
  toggleCreditCardStatus: jest.fn(),
  getBillPayees: jest.fn(async () => []),
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

// What waits on a timer stands still until a test moves the clock, as the last one does.
jest.useFakeTimers();

async function open(account: Account, ...features: readonly string[]) {
  const store = createAppStore();
  store.dispatch(featuresOn(...features));
  // The account is opened before the scene is rendered, so the bank's answers must be queued
  // before open() is called.
  await act(async () => store.dispatch(openAccount(account)));
  render(
    <Provider store={store}>
      <SceneParamsContext value={{ account }}>
        <AccountDetails />
      </SceneParamsContext>
    </Provider>,
  );
  // Lets whatever the first render started settle before the test looks at the screen.
  await act(async () => {});
  return store;
}

/**
 * The async act also waits for promises that the press sets off, so a test can check the outcome
 * right after it.
 */
const press = (button: string) => act(async () => void fireEvent.press(screen.getByText(button)));

const purchase = {
  transactionId: '1',
  transactionType: 'D',
  transactionAmount: 1250,
  transactionDate: '2022-07-06',
  transactionDesc: 'POS KINGSTON',
};

test('transactions that could not be loaded are asked for again, and filtered', async () => {
  mockBank.getAccountDetails.mockRejectedValueOnce({ status: 500 });
  await open(savings);
  screen.getByText('Unable To Retrieve Your Transactions');
  // What the bank never told must not show as zero.
  expect(screen.queryByText('JMD 0.00')).toBeNull();

  mockBank.getAccountDetails.mockResolvedValueOnce({ transactions: [purchase] });
  await press('RETRY');
  screen.getByText('Pos Kingston');
  screen.getByText('- $1,250.00');
  expect(screen.queryByText('RETRY')).toBeNull();

  // The purchase shows with a minus, as money going out, so this filter must hide it.
  await press('Incoming');
  expect(screen.queryByText('Pos Kingston')).toBeNull();
});

test('an amount that the bank leaves out is no zero', async () => {
  const transactions = [{ ...purchase, transactionAmount: null }];
  mockBank.getAccountDetails.mockResolvedValueOnce({ transactions });
  await open(savings);
  screen.getByLabelText('TRANSACTION OF Pos Kingston WITH AMOUNT OF unknown');
  expect(screen.queryByText(/\$0\.00/)).toBeNull();
});

test('a card without transactions says so, and offers nothing to try again', async () => {
  mockBank.getCreditCardDetails.mockResolvedValueOnce({ status: 'A', transactions: [] });
  await open(card);
  screen.getByText('No Transactions Found');
  expect(screen.queryByText('RETRY')).toBeNull();
});

test('the terms of a loan show once they could be loaded', async () => {
  mockBank.getLoanAccount.mockRejectedValueOnce({ status: 500 });
  await open({ ...savings, accountType: 'LOANS' });
  expect(screen.queryByText('TRANSFER')).toBeNull();

  // The instalment comes as a negative number and shows without its sign: -44182.34 becomes JMD
  // 44,182.34. A period of 1 checks the singular, "1 month".
  mockBank.getLoanAccount.mockResolvedValueOnce({
    currency: 'JMD',
    installmentAmount: -44182.34,
    nextPaymentDueDate: '2018-02-28',
    loanPeriod: 1,
  });
  await press('RETRY');
  screen.getByText('JMD 44,182.34');
  screen.getByText('Feb 28, 2018');
  screen.getByText('1 month');
});

// Each row gives the card's status, the words before, the change asked for, the bank's answer and
// the words after. NORM shows as unblocked and PERC as blocked. In the last row the bank refuses,
// so the words must not change.
test.each([
  ['NORM', 'TAP TO BLOCK CARD', 'block', 'agrees', 'TAP TO UNBLOCK CARD'],
  ['PERC', 'TAP TO UNBLOCK CARD', 'unblock', 'agrees', 'TAP TO BLOCK CARD'],
  ['NORM', 'TAP TO BLOCK CARD', 'block', 'refuses', 'TAP TO BLOCK CARD'],
])('a debit card is %s: %s asks to %s, the bank %s', async (status, before, asked, bank, after) => {
  jest.spyOn(PopupModal, 'confirm').mockResolvedValueOnce(true);
  const bars = jest.spyOn(PopupSnackbar, 'show');
  if (bank === 'refuses') mockBank.changeDebitCardStatus.mockRejectedValueOnce({ status: 500 });
  mockBank.getAccountDetails.mockResolvedValueOnce({ transactions: [] });
  // Answers with the old status however often it is asked, so the new words can't come from
  // loading the status again.
  mockBank.getDebitCardStatus.mockResolvedValue({
    product: 'Zav Visa Debit',
    cardStatus: status,
    maskedCardNumber: '402913******5518',
    linkedAccounts: [{ accountNumber: savings.accountNumber }],
  });
  await open(savings, appFeatures.blockDebitCard);
  await press(before);

  expect(mockBank.changeDebitCardStatus).toHaveBeenLastCalledWith(asked);
  screen.getByText(after);
  const success = `Your debit card has been successfully ${asked}ed!`;
  // Works both ways: the message must appear when the bank agrees and must be absent when it
  // refuses. "block" gives "blocked", "unblock" gives "unblocked".
  expect(bars.mock.calls.some(([text]) => text === success)).toBe(bank === 'agrees');
});

test.each([
  [undefined, 'Your credit card has been successfully blocked!'],
  [{ status: 500 }, errorMessages.serverError],
])('the blocking of a credit card, refused with %j, tells only: %s', async (refusal, message) => {
  const dialogs = jest.spyOn(PopupModal, 'show');
  const bars = jest.spyOn(PopupSnackbar, 'show');
  mockBank.getCreditCardDetails.mockResolvedValue({ status: 'A', transactions: [] });
  if (refusal) mockBank.toggleCreditCardStatus.mockRejectedValueOnce(refusal);
  const { getState } = await open(card, appFeatures.blockCreditCard);
  await press('TAP TO BLOCK');
  // The dialog is only spied on, so the test takes the answers from its last call and says yes
  // itself.
  const [, answers] = dialogs.mock.lastCall ?? [];
  await act(async () => answers?.yesButtonAction?.({}));

  // Gathers the snackbars and the store's error in one list and drops the empty ones. Equality
  // with a single message proves that a refusal isn't told along with a success, nor anything
  // twice.
  const told = [...bars.mock.calls.map(([text]) => text), getErrors(getState())?.message];
  expect(told.filter(Boolean)).toEqual([message]);
});

test('a card is offered as a new payee only once the bank has said that it is none', async () => {
  const showDialog = jest.spyOn(PopupModal, 'show');
  // A new card has no statement yet.
  mockBank.getCreditCardDetails.mockResolvedValueOnce({ transactions: [] });
  // Two refusals are queued; once both are used up, the default empty list answers, which says
  // that the card is no payee.
  mockBank.getBillPayees.mockRejectedValueOnce({ status: 500 });
  mockBank.getBillPayees.mockRejectedValueOnce({ status: 500 });
  await open(card, appFeatures.payCreditCardBill, appFeatures.payABill);
  await press('PAY CC BILL');
  // A failed request is not an empty list: while the payees are unknown, nothing may be offered.
  expect(showDialog).not.toHaveBeenCalled();

  // Runs the timers due within a second, and the promises between them, before the second press.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await press('PAY CC BILL');
  expect(showDialog).toHaveBeenCalledWith(expect.objectContaining({ yesButtonText: 'Add Card' }));
});
