import { connectBank } from '@tests/bank/connectBank';
import { newSession } from '@tests/bank/ordinaryDay';
import { beneficiary, featuresOn, savings } from '@tests/samples';
import { developmentSettings } from '@/platform/developmentSettings';
import { credentials } from '@/platform/storage/secureStorage';
import { PopupModal } from '@/shared/overlays';
import { storeQuickSend } from '@/shared/storage/quickSendStore';
import { setBiometricLogin } from '@/state/actions/auth/biometricLogin';
import { setBiometryType } from '@/state/actions/global/global';
import { createAppStore } from '@/state/store';
import { confirmQuickAction, logInForQuickAction } from './confirmQuickAction';
import type { QuickDraft } from './draft';

const bank = connectBank();

const jane = { username: 'jane', password: 'stored' };
const paul = { username: 'paul', password: 'stored' };
const typed = { username: 'jane', password: 'typed' };
const draft: QuickDraft = {
  quickAction: 'QUICK_SEND',
  source: savings,
  recipient: beneficiary(7, 'May'),
  amount: 5,
  currency: 'JMD',
  remarks: '',
};

/** A phone with Jane's Quick Send, whose sensor stands for these credentials. */
async function openPhone(kept: typeof jane) {
  const { dispatch } = createAppStore();
  dispatch(featuresOn('quickSend'));
  dispatch(setBiometryType(true));
  await dispatch(setBiometricLogin(true));
  await credentials.replace(kept);
  await storeQuickSend(jane.username, savings, []);
  return dispatch;
}

test.each([
  ['recognises its owner', jane, 'ACCEPTED', { credentials: jane, isBySensor: true }],
  ['does not recognise the finger', jane, 'CANCELLED', undefined],
  ["is another customer's", paul, 'ACCEPTED', { credentials: typed, isBySensor: false }],
] as const)('a Quick Send where the sensor %s', async (_, kept, sensor, confirmation) => {
  developmentSettings().sensor = sensor;
  jest.spyOn(PopupModal, 'askForFields').mockResolvedValue({ button: 'yes', fields: typed });
  const dispatch = await openPhone(kept);

  expect(await dispatch(confirmQuickAction(draft))).toEqual(confirmation);
});

test.each([
  ["takes the place of its customer's earlier one", jane, typed],
  ["leaves another customer's alone", paul, paul],
])('a typed password that the bank accepts %s', async (_, kept, keptAfter) => {
  bank.answer('POST /api/login', newSession());
  const dispatch = await openPhone(kept);

  const confirmation = { credentials: typed, isBySensor: false };
  expect(await dispatch(logInForQuickAction(draft, confirmation))).toBe(true);
  // Nobody waits for the password to be kept.
  await new Promise(resolve => setTimeout(resolve));
  expect(await credentials.read()).toEqual(keptAfter);
});
