import { createAppStore } from '@/state/store';
import { finishRegistration } from './finishRegistration';

const mockBank = { checkIfTokenAssigned: jest.fn(), assignHardToken: jest.fn() };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

test.each([
  ['no token', async () => ({ hasToken: false }), true, 1],
  ['a hard token', async () => ({ hasToken: true, tokenType: 'hard' }), true, 1],
  ['a soft token', async () => ({ hasToken: true, tokenType: 'soft' }), true, 0],
  ['nobody knows what', () => Promise.reject({ status: 500 }), false, 0],
])('a serial number from somebody who holds %s', async (_, check, isFinished, assignments) => {
  mockBank.checkIfTokenAssigned.mockImplementation(check);
  mockBank.assignHardToken.mockClear();
  expect(await createAppStore().dispatch(finishRegistration('209339324'))).toBe(isFinished);
  expect(mockBank.assignHardToken).toHaveBeenCalledTimes(assignments);
});
