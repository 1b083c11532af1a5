/*
 * Renders the form over a real store and a mocked bank, and follows one report from a missing
 * choice through a pending request to its failure and a second try.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { BankApi } from '@/networkRequests/BankApi';
import { createAppStore } from '@/state/store';
import { LossReport } from './LossReport';

/**
 * Jest lifts jest.mock above the imports and lets its factory use only outside variables whose
 * names begin with "mock".
 */
const mockBank = {
  reportLostOrStolen: jest.fn(),
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const press = (words: string) => act(async () => void fireEvent.press(screen.getByText(words)));

test('a report goes out once however often it is pressed, and a failed one says so', async () => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <LossReport serialNumber="2104835" />
    </Provider>,
  );
  await press('SUBMIT');
  expect(mockBank.reportLostOrStolen).not.toHaveBeenCalled();
  expect(store.getState().modal.activeModal).toBe('LostOrStolenNotSelected');

  let refuse = (_: object) => {};
  mockBank.reportLostOrStolen.mockReturnValueOnce(
    new Promise((_, reject) => {
      // Keeps the request pending until the test refuses it; the second SUBMIT falls into that
      // gap.
      refuse = reject;
    }),
  );
  await press('LOST');
  await press('SUBMIT');
  await press('SUBMIT');
  expect(mockBank.reportLostOrStolen.mock.calls).toEqual([['2104835', '', 'LOST']]);

  await act(async () => refuse({ status: 500 }));
  expect(store.getState().global.serverError).toBe(true);
  // A failure must free the button again, hence a second call.
  await press('SUBMIT');
  expect(mockBank.reportLostOrStolen).toHaveBeenCalledTimes(2);
});
