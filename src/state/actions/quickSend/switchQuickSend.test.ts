import { beneficiary, savings } from '@tests/samples';
import { credentials } from '@/platform/storage/secureStorage';
import { updateTransferFrequency } from '@/shared/storage/frequentBeneficiaries';
import { readQuickSend, readQuickSendUsername } from '@/shared/storage/quickSendStore';
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { setBiometryType } from '../global/global';
import { disableQuickSend, enableQuickSend } from './switchQuickSend';

const jane = { username: 'jane', password: 'secret' };
const may = beneficiary(7, 'May');

test.each([
  ['and the password, on a phone without a sensor', null, null],
  ['but not the password that the sensor logs in with', true, jane],
] as const)('switching off forgets the customer %s', async (_, sensor, keptAfter) => {
  const { dispatch } = createAppStore();
  dispatch(setBiometryType(sensor));
  dispatch({ type: actionTypes.SET_CRM_ID, payload: '42' });
  dispatch({ type: actionTypes.GET_BENEFICIARY_DETAILS_SUCCESS, payload: [may] });
  await dispatch(enableQuickSend(savings, jane));
  await updateTransferFrequency('INTERNAL_OTHER', may);
  expect(await readQuickSend()).toMatchObject({
    quickSendAccount: { ...savings, crmId: '42' },
    zavBeneficiaries: [may],
  });

  await dispatch(disableQuickSend());
  expect(await readQuickSend()).toMatchObject({
    isEnabled: false,
    quickSendAccount: null,
    zavBeneficiaries: [],
    frequentTransferZavBeneficiaries: [],
  });
  expect(await readQuickSendUsername()).toBeUndefined();
  expect(await credentials.read()).toEqual(keptAfter);
});
