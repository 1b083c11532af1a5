import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { openScenes } from '@tests/openScenes';
import { savings } from '@tests/samples';
import { Provider } from 'react-redux';
import { readingTime } from '@/components/buttons/useStandstill';
import { SceneParamsContext } from '@/navigation/sceneContext';
import type { BankApi } from '@/networkRequests/BankApi';
import { dimensions } from '@/platform/display/dimensions';
import { captureView } from '@/platform/documents/capture';
import { share } from '@/platform/documents/sharing';
import { analyticsService } from '@/platform/services/analyticsService';
import { sceneNames } from '@/routing/sceneNames';
import type { SceneParams } from '@/routing/sceneParams';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { actionTypes } from '@/state/actionTypes';
import { selectTransferSource } from '@/state/selectors/transfer';
import { createAppStore } from '@/state/store';
import { TransactionSummary } from './TransactionSummary';

jest.mock('@/platform/documents/capture', () => ({ captureView: jest.fn() }));
jest.mock('@/platform/documents/sharing', () => ({ share: jest.fn(async () => 'cancelled') }));
const logEvent = jest.spyOn(analyticsService, 'logEvent');
const mockBank: Partial<BankApi> = {
  getFinacleAccounts: async () => [{ ...savings, availableBalance: '400.00' }],
  getCreditCardAccounts: async () => [],
};
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const payment: PaymentReceipt = {
  status: 'Success',
  amount: 600,
  currency: 'JMD',
  source: { accountName: 'Jane Brown', accountNumber: savings.accountNumber },
  destination: { accountName: 'Water Commission' },
  transactionDate: '2026-01-05 15:07:42.120',
};

type SummaryParams = SceneParams[typeof sceneNames.TRANSACTION_SUMMARY];

function open(params: SummaryParams) {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <SceneParamsContext value={params}>
        <TransactionSummary />
      </SceneParamsContext>
    </Provider>,
  );
  return store;
}

jest.useFakeTimers();

/** As somebody who has read the receipt. */
async function press(name: string) {
  await act(() => jest.advanceTimersByTimeAsync(readingTime));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
}

/** Shares the receipt in the middle; a phone tells when the copy to photograph is drawn. */
async function shareReceipt() {
  await press('Share Receipt');
  const drawnTwice = screen.getAllByText(/Power/, { includeHiddenElements: true });
  expect(drawnTwice).toHaveLength(2);
  await act(
    async () =>
      void drawnTwice.map(text =>
        fireEvent(text, 'layout', { nativeEvent: { layout: { height: 400 } } }),
      ),
  );
}

const bills = [payment, { ...payment, destination: { accountName: 'Power' } }];

test('what is shared is a picture of the receipt in the middle', async () => {
  jest.mocked(captureView).mockResolvedValue('data:image/png;base64,AAAA');
  open({ transactionType: 'billPayment', summaryData: bills });
  const x = dimensions.width / 1.4;
  fireEvent.scroll(screen.getByText('Power'), { nativeEvent: { contentOffset: { x } } });

  await shareReceipt();
  expect(share).toHaveBeenCalledWith({
    file: 'data:image/png;base64,AAAA',
    type: 'image/png',
    title: 'ZAV Mobile Bill Payment Receipt',
    name: expect.stringMatching(/^ZAV Mobile Bill Payment Receipt \(\w+day, .+\)$/),
    message: 'Sent from the ZAV Mobile App using Bill Payment!',
  });
  expect(logEvent).toHaveBeenCalledWith('Bill_Payment_Share_Btn', undefined);
});

test('a receipt that could not be photographed can be shared again', async () => {
  jest.mocked(captureView).mockRejectedValue(new Error('No memory'));
  open({ transactionType: 'billPayment', summaryData: bills.slice(1) });
  await shareReceipt();
  await shareReceipt();
  expect(captureView).toHaveBeenCalledTimes(2);
  expect(share).not.toHaveBeenCalled();
  expect(logEvent).not.toHaveBeenCalled();
});

test('the next transfer starts from the same account, with what the last one left there', async () => {
  const { dispatch, getState } = open({ transactionType: 'transfer', summaryData: [payment] });
  act(() => {
    dispatch({ type: actionTypes.SOURCE_ACCOUNT_SELECTED, payload: savings });
    dispatch({ type: actionTypes.TRANSFER_AMOUNT_SELECTED, payload: 600 });
  });
  await press('Transfer Again');
  expect(getState().transfer.amount).toBe(0);
  expect(selectTransferSource(getState())).toEqual({ ...savings, availableBalance: '400.00' });

  await press('Back to Accounts');
  expect(getState().transfer.sourceAccount).toBeNull();
});

test.each([
  ['the home', sceneNames.ACCOUNT_LISTING],
  ['the login, which a Quick Send began on,', sceneNames.LOGIN],
])('"Back to Accounts" leads to %s', async (_, first) => {
  const { ACCOUNT_DETAILS, TRANSFER_ACCOUNTS_LISTING_NO_BACK, TRANSACTION_SUMMARY } = sceneNames;
  const scenes = openScenes(
    first,
    ACCOUNT_DETAILS,
    TRANSFER_ACCOUNTS_LISTING_NO_BACK,
    TRANSACTION_SUMMARY,
  );
  open({ transactionType: 'transfer', summaryData: [payment] });
  await press('Back to Accounts');
  expect(scenes.names()).toEqual([first]);
  scenes.detach();
});

test.each<[string, SummaryParams, string[]]>([
  [
    'a credit card’s bill',
    { transactionType: 'billPayment', summaryData: [payment], canRepeat: false },
    ['Share Receipt', 'Back to Accounts'],
  ],
  [
    'a chat',
    {
      transactionType: 'liveChat',
      summaryData: [{ status: 'Success', liveChatMessage: 'Thank you' }],
    },
    ['Give Feedback', 'Back to Accounts'],
  ],
])('from %s there is no way to another one', (_, params, tiles) => {
  open(params);
  expect(
    screen.getAllByRole('button').map(tile => within(tile).getByText(/./).props.children),
  ).toEqual(tiles);
});
