/*
 * Runs the registration of one serial number against a mocked bank, once for each standing a
 * customer's token can have here. Every row states what the bank answers, whether the thunk
 * reports success and how many assignments were sent.
 */
import { createAppStore } from '@/state/store';
import { finishRegistration } from './finishRegistration';

const mockBank = { checkIfTokenAssigned: jest.fn(), assignHardToken: jest.fn() };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const hard = { hasToken: true, tokenType: 'hard', tokenSerialNumber: '000412385' };
/**
 * Carries no isLinkedToRSAApp, and such a token is still kept; it takes an explicit false, as in a
 * later row, to have it replaced.
 */
const soft = { hasToken: true, tokenType: 'soft' };

test.each([
  ['no token', async () => ({ hasToken: false }), true, 1],
  ['a hard token', async () => hard, true, 1],
  ['this very token', async () => ({ ...hard, tokenSerialNumber: '209339324' }), true, 0],
  ['a soft token', async () => soft, true, 0],
  ['a soft token never linked', async () => ({ ...soft, isLinkedToRSAApp: false }), true, 1],
  ['nobody knows what', () => Promise.reject({ status: 500 }), false, 0],
])('a serial number from somebody who holds %s', async (_, check, isFinished, assignments) => {
  mockBank.checkIfTokenAssigned.mockImplementation(check);
  expect(await createAppStore().dispatch(finishRegistration('209339324'))).toBe(isFinished);
  expect(mockBank.assignHardToken).toHaveBeenCalledTimes(assignments);
});
