/*
 * Sets Quick Send up and switches it off, then reads the phone's storage to see what is kept, and
 * for whom. The tests turn on two things: whether the phone has a sensor, and whether the username
 * is the one already known.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { beneficiary, savings } from '@tests/samples';
import { credentials } from '@/platform/storage/secureStorage';
import { updateTransferFrequency } from '@/shared/storage/frequentBeneficiaries';
import { readQuickSend, readQuickSendUsername } from '@/shared/storage/quickSendStore';
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { setBiometricLogin } from '../auth/biometricLogin';
import { setBiometryAuthenticationStatus, setBiometryType } from '../global/global';
import { disableQuickSend, enableQuickSend } from './switchQuickSend';

const jane = { username: 'jane', password: 'secret' };
const may = beneficiary(7, 'May');

// Both stores outlive the app store that each test creates, so a password or payee left by one
// test would show up in the next.
beforeEach(async () => {
  await AsyncStorage.clear();
  await credentials.remove();
});

test.each([
  ['whose password is never kept on a phone without a sensor', null, null],
  ['but not the password that the sensor logs in with', true, jane],
] as const)('switching off forgets the customer %s', async (_, sensor, keptAfter) => {
  const { dispatch } = createAppStore();
  // Null makes the setup remember the username and return before it touches the credential store,
  // hence nothing to read at the end. With true the password is stored, and switching off must
  // leave it there.
  dispatch(setBiometryType(sensor));
  // The id and the beneficiaries must be in the state before the setup, which copies them from
  // there into storage.
  dispatch({ type: actionTypes.SET_CRM_ID, payload: '42' });
  dispatch({ type: actionTypes.GET_BENEFICIARY_DETAILS_SUCCESS, payload: [may] });
  await dispatch(enableQuickSend(savings, jane));
  // A transfer after the setup gives the list of frequent payees an entry, so that finding it
  // empty later proves something.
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

test("the sensor stays another customer's, also where it has just been refused", async () => {
  const paul = { username: 'paul', password: 'his' };
  const { dispatch } = createAppStore();
  dispatch(setBiometryType(true));
  await dispatch(setBiometricLogin(true));
  await credentials.replace(paul);
  // A refused sensor must not open the way to overwriting: the setup decides by the switch and by
  // whose username is kept, and paul is not jane.
  dispatch(setBiometryAuthenticationStatus(false));

  await dispatch(enableQuickSend(savings, jane));
  expect(await credentials.read()).toEqual(paul);
  await dispatch(disableQuickSend());
  expect(await credentials.read()).toEqual(paul);
});

test('whoever sets it up next finds nobody that its earlier owner has paid', async () => {
  const { dispatch } = createAppStore();
  await dispatch(enableQuickSend(savings, jane));
  await updateTransferFrequency('INTERNAL_OTHER', may);
  // A second setup by the same customer keeps the payee, which shows that the emptying below comes
  // from the change of username and not from the setup as such.
  await dispatch(enableQuickSend(savings, jane));
  expect((await readQuickSend()).frequentTransferZavBeneficiaries).toHaveLength(1);

  await dispatch(enableQuickSend(savings, { username: 'paul', password: 'his' }));
  expect((await readQuickSend()).frequentTransferZavBeneficiaries).toEqual([]);
});
