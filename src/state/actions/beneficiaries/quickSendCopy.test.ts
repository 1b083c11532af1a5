import AsyncStorage from '@react-native-async-storage/async-storage';
import { beneficiary } from '@tests/samples';
import { getDataFromAsyncStorage } from '@/shared/storage/storage';
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { updateQuickSendBeneficiaries, updateQuickSendBeneficiariesDaily } from './quickSendCopy';

const mockBank = { getBeneficiaryDetails: jest.fn() };
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const old = [beneficiary(1, 'Old')];
const fresh = [beneficiary(2, 'Fresh')];

async function logInAs(crmId: string, kept: object = {}) {
  const phone = {
    quickSendEnabled: true,
    quickSendAccount: { crmId: 'owner', accountNumber: '100' },
    zavBeneficiaries: old,
    ...kept,
  };
  for (const [key, value] of Object.entries(phone))
    await AsyncStorage.setItem(key, JSON.stringify(value));
  const store = createAppStore();
  store.dispatch({ type: actionTypes.SET_CRM_ID, payload: crmId });
  return store;
}

beforeEach(async () => {
  await AsyncStorage.clear();
  mockBank.getBeneficiaryDetails.mockReset().mockResolvedValue(fresh);
});

test.each([
  ['its owner', 'owner', {}, fresh],
  ['another customer', 'guest', {}, old],
  ['somebody who has switched it off', 'owner', { quickSendEnabled: false }, old],
])("the phone's copy after the list of %s was loaded", async (_, crmId, kept, copy) => {
  const { dispatch, getState } = await logInAs(crmId, kept);
  await dispatch(updateQuickSendBeneficiaries());
  expect(await getDataFromAsyncStorage('zavBeneficiaries')).toEqual(copy);
  expect(getState().quickSend.zavBeneficiaries).toEqual(copy);
  expect(getState().ownBankBeneficiaries.beneficiaries).toEqual(fresh);
});

test('a list that fails to load leaves the copy', async () => {
  mockBank.getBeneficiaryDetails.mockRejectedValue({});
  await (await logInAs('owner')).dispatch(updateQuickSendBeneficiaries());
  expect(await getDataFromAsyncStorage('zavBeneficiaries')).toEqual(old);
});

test.each([
  [null, null, 1, fresh],
  [2, '2020-01-01', 1, fresh],
  [2, 'unreadable', 1, fresh],
  [2, '2999-01-01', 3, fresh],
  [3, '2999-01-01', 3, old],
])('a login after %s copies on %s counts %s', async (before, day, count, copy) => {
  const kept = { dailyGetBeneficiariesCount: before, beneficiariesLastUpdated: day };
  await (await logInAs('owner', kept)).dispatch(updateQuickSendBeneficiariesDaily());
  expect(await getDataFromAsyncStorage('dailyGetBeneficiariesCount')).toBe(count);
  expect(await getDataFromAsyncStorage('zavBeneficiaries')).toEqual(copy);
});
