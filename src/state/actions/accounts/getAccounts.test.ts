import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { getAccounts } from './getAccounts';

const mockBank = {
  getFinacleAccounts: jest.fn(),
  getCreditCardAccounts: async () => [{ crmId: '1', serialNumber: 'card' }],
  reportDiscrepancy: jest.fn(async () => {}),
  getToggledFeatures: async () => [],
  getAppFeaturesDetails: async () => ({}),
};
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

test("another customer's account ends the session and is never shown", async () => {
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.SET_CRM_ID, payload: '1' });
  mockBank.getFinacleAccounts.mockResolvedValue([
    { crmId: '1', accountNumber: 'own' },
    { crmId: '2', accountNumber: 'foreign' },
  ]);

  await dispatch(getAccounts());
  expect(mockBank.reportDiscrepancy).toHaveBeenCalledWith(
    expect.objectContaining({ conflictId: '2', endpoint: '/api/accounts/finacle' }),
  );
  expect(getState()).toMatchObject({
    auth: { state: actionTypes.LOGOUT_SUCCESS, crmId: '' },
    finacleAccounts: { allAccounts: [] },
    primeAccounts: { creditCards: [] },
  });
});
