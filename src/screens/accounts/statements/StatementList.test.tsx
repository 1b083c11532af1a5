/*
 * Runs the statement list with a store from createAppStore and a mocked bank, so its hooks,
 * actions and state are tested together. Each test sets the bank's answers, presses buttons by
 * their words, and then looks at the snackbar and the router to see what the customer was told and
 * where they were led.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openScenes } from '@tests/openScenes';
import { savings } from '@tests/samples';
import { Provider } from 'react-redux';
import { SceneParamsContext } from '@/navigation/sceneContext';
import type { BankApi } from '@/networkRequests/BankApi';
import { documents } from '@/platform/documents/documents';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar } from '@/shared/overlays';
import { getBankAccountStatements } from '@/state/actions/statements/statements';
import { createAppStore } from '@/state/store';
import { StatementList } from './StatementList';
import * as statementDocument from './statementDocument';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables whose names
 * begin with "mock", so the prefix has to stay. The object is read when openApi is called, by
 * which time it exists.
 */
const mockBank = {
  getBankAccountStatements: jest.fn(),
  getBankAccountStatementDetails: jest.fn(),
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const tell = jest.spyOn(PopupSnackbar, 'show');
const push = jest.spyOn(router, 'push');

async function open(store = createAppStore()) {
  render(
    <Provider store={store}>
      <SceneParamsContext value={{ account: savings }}>
        <StatementList />
      </SceneParamsContext>
    </Provider>,
  );
  // The request starts in an effect, so its answer has to settle before a test looks at the list.
  await act(async () => {});
}

const press = (words: string) => act(async () => void fireEvent.press(screen.getByText(words)));

beforeEach(() => {
  openScenes(sceneNames.STATEMENT_LIST);
  mockBank.getBankAccountStatements.mockResolvedValue([{ id: 7, date: 20220131 }]);
});

test('a list that could not be loaded is asked for again, and none of another account shows', async () => {
  const store = createAppStore();
  // Fills the state with another account's statement, answered by the default from beforeEach.
  await store.dispatch(getBankAccountStatements('another', '2020-01-31', '2022-01-31'));
  // Holds for one call, so RETRY falls back to the default answer and succeeds.
  mockBank.getBankAccountStatements.mockRejectedValueOnce({ status: 500 });
  // Not even for the first frame, which is gone before a test can look at it.
  const drawDay = jest.spyOn(statementDocument, 'nameDay');
  await open(store);
  // Each statement card calls nameDay as it is drawn, so no call means that no card was drawn,
  // even in passing.
  expect(drawDay).not.toHaveBeenCalled();
  await press('RETRY');
  screen.getByText('Jan 31, 2022');
});

test('a statement without a document counts as failed, and the next try opens it', async () => {
  await open();
  await press('Jan 31, 2022');
  mockBank.getBankAccountStatementDetails.mockResolvedValueOnce({});
  await press('VIEW');
  expect(tell).toHaveBeenCalledWith(
    'There was an issue getting your statement for, Jan 31, 2022. Please try again.',
  );
  expect(push).not.toHaveBeenCalled();

  mockBank.getBankAccountStatementDetails.mockResolvedValueOnce({ file: 'JVBERi0=' });
  // No second choice is needed, as the statement stays chosen after a failure.
  await press('VIEW');
  expect(mockBank.getBankAccountStatementDetails).toHaveBeenLastCalledWith(
    savings.accountNumber,
    7,
    '2022-01-31',
  );
  expect(push).toHaveBeenCalledWith(
    sceneNames.STATEMENT_DETAILS,
    expect.objectContaining({ base64File: 'JVBERi0=' }),
  );
});

test('a statement that could not be saved can be saved again', async () => {
  mockBank.getBankAccountStatementDetails.mockResolvedValue({ file: 'JVBERi0=' });
  const save = jest.spyOn(documents, 'saveToDownloads').mockRejectedValueOnce(new Error('full'));
  jest.spyOn(documents, 'open').mockResolvedValueOnce(true);
  await open();
  await press('Jan 31, 2022');
  await press('DOWNLOAD');
  expect(tell).toHaveBeenLastCalledWith('Sorry, your statement could not be downloaded.', 5000);

  // The name carries the ending that saveToDownloads adds to the name from fileNameOf.
  const saved = { name: 'bankAccount_Statement_January_31_2022.pdf', address: 'blob:1' };
  save.mockResolvedValueOnce(saved);
  await press('DOWNLOAD');
  expect(save).toHaveBeenLastCalledWith({ name: saved.name, base64: 'JVBERi0=' });
  expect(documents.open).toHaveBeenCalledWith(saved);
});
