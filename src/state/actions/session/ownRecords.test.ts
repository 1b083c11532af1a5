/*
 * Slips a foreign record into each list in the table and checks that it is reported, ends the
 * session and leaves nothing of the answer in the store. `openApi` alone is replaced, so the
 * loaders, `request`, `verifyCrmId` and the logout work together as they do in the app.
 */
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import type { Thunk } from '../../thunk';
import { getAccounts } from '../accounts/getAccounts';
import { getBeneficiaryDetails, getOtherBeneficiaryDetails } from '../beneficiaries/beneficiaries';

/**
 * Both account numbers contain 'record of', so one search through the whole state finds either
 * record.
 */
const own = { crmId: '1', accountNumber: 'record of the customer' };
const foreign = { crmId: '2', accountNumber: 'record of another' };
const mockBank = {
  getFinacleAccounts: jest.fn(async () => [own]),
  getCreditCardAccounts: jest.fn(async () => [own]),
  getBeneficiaryDetails: jest.fn(),
  getOtherBeneficiaryDetails: jest.fn(),
  reportDiscrepancy: jest.fn(),
};
// `mockBank` is read when `openApi` is called, not when the hoisted mock is registered, at which
// point the constant doesn't exist yet.
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

// biome-ignore format: a table
test.each<[keyof typeof mockBank, Thunk<Promise<unknown>>, string]>([
  ['getFinacleAccounts', getAccounts(), '/api/accounts/finacle'],
  ['getCreditCardAccounts', getAccounts(), '/api/accounts/creditCards'],
  ['getBeneficiaryDetails', getBeneficiaryDetails(), '/api/transfers/beneficiaries/'],
  ['getOtherBeneficiaryDetails', getOtherBeneficiaryDetails(), '/api/transfers/beneficiaries/otherbank'],
])("another customer's record from %s ends the session and is never shown", async (list, load, endpoint) => {
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.SET_CRM_ID, payload: own.crmId });
  mockBank[list].mockResolvedValueOnce([own, foreign]);

  await dispatch(load);
  expect(mockBank.reportDiscrepancy).toHaveBeenLastCalledWith(
    expect.objectContaining({ conflictId: foreign.crmId, endpoint }),
  );
  expect(getState().auth).toMatchObject({ state: actionTypes.LOGOUT_SUCCESS, crmId: '' });
  // Not even the own record may remain, as the answer is dropped whole.
  expect(JSON.stringify(getState())).not.toContain('record of');
});
