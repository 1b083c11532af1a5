import { openScenes } from '@tests/openScenes';
import { analyticsService } from '@/platform/services/analyticsService';
import { sceneNames } from '@/routing/sceneNames';
import { TimeoutError } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import type { Transfer } from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { endSession } from '../session/logout';
import { initiateTransfer } from './initiateTransfer';

const mockBank = {
  initiateTransfer: jest.fn(),
  getFinacleAccounts: jest.fn(),
  getAccountDetails: () => new Promise(() => {}),
};
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const source = { accountNumber: '500123456', accountType: 'SAVINGS' };
const transfer: Transfer = {
  fromAccountNumber: source.accountNumber,
  destination: 7,
  destinationType: 'INTERNAL_OTHER',
  amount: 50,
  transferCurrency: 'JMD',
  remarks: '',
  effectiveDate: '',
};

const answers = (answer: object) => async () => answer;
const fails = (error: unknown) => () => Promise.reject(error);
const uncertainty = 'Sorry, An Error Has Occured';

afterEach(() => jest.restoreAllMocks());

// biome-ignore format: a table
test.each([
  ['"SUCCESS"', answers({ transferStatus: 'SUCCESS' }), 'done', []],
  ['"ok"', answers({ transferStatus: 'ok' }), 'done', []],
  ['an unknown status', answers({ transferStatus: 'Success' }), 'uncertain', [uncertainty]],
  ['"FAILURE"', answers({ transferStatus: 'FAILURE', details: 'No.' }), 'refused', ['No.', sceneNames.ACCOUNT_DETAILS]],
  ['400 with a message', fails({ status: 400, message: 'Too much.' }), 'refused', ['Too much.']],
  ['400 without a word', fails({ status: 400 }), 'uncertain', [uncertainty]],
  ['409 without a word, as for an order that stands', fails({ status: '409' }), 'uncertain', [uncertainty]],
  ['a limit, by its own code', fails({ transferStatusCode: '400', details: 'Limit.' }), 'refused', ['Limit.']],
  ['a limit, by 403', fails({ status: '403', txnCode: '121', details: 'Limit.' }), 'refused', ['Limit.']],
  ['another 403', fails({ status: '403', txnCode: '119', details: 'Hm.' }), 'uncertain', [uncertainty]],
  ['500', fails({ status: '500', details: 'Oh.' }), 'uncertain', [uncertainty]],
  ['a time-out', fails(new TimeoutError(66_000)), 'uncertain', [uncertainty]],
])('a transfer is sent once, and its outcome told: %s', async (_, answer, status, told) => {
  const scenes = openScenes('TRANSACTION_DETAILS');
  const bars = jest.spyOn(PopupSnackbar, 'refuse');
  const dialogs = jest.spyOn(PopupModal, 'confirm');
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.FinacleAccounts.SUCCESS, payload: [source] });
  mockBank.initiateTransfer.mockReset().mockImplementation(answer);

  expect(await dispatch(initiateTransfer(transfer))).toMatchObject({ status });
  expect(mockBank.initiateTransfer.mock.calls).toEqual([[transfer]]);
  expect([
    ...bars.mock.calls.map(([text]) => text),
    ...dialogs.mock.calls.map(([dialog]) => typeof dialog === 'object' && dialog.header),
    ...(getState().global.serverError ? ['server error'] : []),
    ...scenes.names().slice(1),
  ]).toEqual(told);
  expect(getState().global.isFetching).toBe(false);
});

test.each([
  ['arrive', answers([source]), [sceneNames.ACCOUNT_DETAILS]],
  ['fail', fails({ status: '500' }), []],
])('a Quick Send is refused before the accounts %s', async (_, accounts, opened) => {
  const scenes = openScenes('QUICK_SEND_RECIPIENTS');
  const bars = jest.spyOn(PopupSnackbar, 'refuse');
  mockBank.initiateTransfer.mockResolvedValue({ transferStatus: 'FAILURE', details: 'No.' });
  mockBank.getFinacleAccounts.mockImplementation(accounts);

  await createAppStore().dispatch(initiateTransfer(transfer, { isQuickSend: true }));
  expect(scenes.names().slice(1)).toEqual(opened);
  expect(bars.mock.calls.map(([text]) => text)).toEqual(['No.']);
});

test('a Quick Send that a logout overtakes is not counted as failed', async () => {
  const log = jest.spyOn(analyticsService, 'logEvent');
  const { dispatch } = createAppStore();
  mockBank.initiateTransfer.mockReset().mockImplementation(async () => {
    dispatch(endSession());
    return { transferStatus: 'SUCCESS' };
  });

  expect(await dispatch(initiateTransfer(transfer, { isQuickSend: true }))).toEqual({
    status: 'stopped',
  });
  expect(log).not.toHaveBeenCalledWith('Quick_Send_Transfer_Failure', undefined);
});
