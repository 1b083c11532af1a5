/*
 * Tests how a customer is identified for a quick action and how the bank session for it is opened.
 * Each test starts from openPhone, which makes Jane the owner of the stored Quick Send, while the
 * credentials behind the sensor may be hers or Paul's. The first tests look only at what
 * confirmQuickAction answers; the later ones hand logInForQuickAction a ready confirmation, so
 * neither sensor nor dialog takes part in them.
 */
import { connectBank } from '@tests/bank/connectBank';
import { newSession } from '@tests/bank/ordinaryDay';
import { beneficiary, featuresOn, savings } from '@tests/samples';
import { customer } from '@/mock/customer';
import { developmentSettings } from '@/platform/developmentSettings';
import { credentials } from '@/platform/storage/secureStorage';
import { PopupModal } from '@/shared/overlays';
import {
  forgetQuickSendOwner,
  readQuickSend,
  readQuickSendUsername,
  storeQuickSend,
} from '@/shared/storage/quickSendStore';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { setBiometricLogin } from '@/state/actions/auth/biometricLogin';
import { rememberUsername, saveUsername } from '@/state/actions/auth/username';
import { setBiometryType } from '@/state/actions/global/global';
import { createAppStore } from '@/state/store';
import { confirmQuickAction, logInForQuickAction } from './confirmQuickAction';
import type { QuickDraft } from './draft';

const bank = connectBank();

const jane = { username: 'jane', password: 'stored' };
const paul = { username: 'paul', password: 'stored' };
const typed = { username: 'jane', password: 'typed' };
/**
 * The source carries a crmId, so logging in with this draft loads no accounts. That is why only
 * the test with other sources answers the accounts call.
 */
const draft: QuickDraft = {
  quickAction: 'QUICK_SEND',
  source: { ...savings, crmId: customer.crmId },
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
  // These may be Paul's although the next step stores Jane as the owner. That mismatch is what
  // sends confirmQuickAction to the password dialog.
  await credentials.replace(kept);
  await storeQuickSend(jane.username, savings, []);
  return dispatch;
}

// The dialog is set to answer "yes" in all three cases. The undefined of the cancelled case
// therefore shows that a refused sensor ends the action instead of falling back to the password.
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

test("without the sensor its owner's password is asked for, whoever logged in last", async () => {
  const ask = jest.spyOn(PopupModal, 'askForFields').mockResolvedValue({ button: 'no' });
  const dispatch = await openPhone(paul);
  dispatch(rememberUsername(true));
  // Paul is the remembered username here, so the dialog would name him if the owner of the Quick
  // Send did not come first.
  dispatch(saveUsername(paul.username));

  await dispatch(confirmQuickAction(draft));
  // The second argument of askForFields draws the question. Calling it with an empty submit
  // function gives the element, whose props can be read without rendering anything.
  const question = ask.mock.lastCall?.[1](() => {});
  expect(question?.props).toMatchObject({ knownUsername: jane.username });
});

// A noted owner decides where there is one; without one the account has to be among those the bank
// lists, which here holds just the number "theirs". The last case has neither, so the session may
// not send.
test.each([
  ['its owner', { crmId: customer.crmId }, true],
  ['the owner whom an earlier app has noted', { crmid: customer.crmId }, true],
  ['another than that', { crmid: '8' }, false],
  ['whoever has the account, where no owner is noted', { accountNumber: 'theirs' }, true],
  ['nobody else', {}, false],
])('a session may send from the account of %s', async (_, kept, maySend) => {
  bank.answer('POST /api/login', newSession());
  bank.answer('GET /api/accounts/finacle', { body: [{ ...savings, accountNumber: 'theirs' }] });
  const dispatch = await openPhone(paul);
  // Replaces the account that openPhone has stored. It is read back through readQuickSend so that
  // the draft gets the account as the app reads it, older spelling of the owner included.
  await storeDataToAsyncStorage('quickSendAccount', { ...savings, ...kept });
  const source = (await readQuickSend()).quickSendAccount ?? savings;

  const confirmation = { credentials: typed, isBySensor: false };
  expect(await dispatch(logInForQuickAction({ ...draft, source }, confirmation))).toBe(maySend);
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
  // The typed credentials are Jane's: her "stored" password becomes "typed", while Paul's pair
  // stays as it was because the usernames differ.
  expect(await credentials.read()).toEqual(keptAfter);
});

test('whose Quick Send it is, which an earlier app did not note, is learnt when it is used', async () => {
  bank.answer('POST /api/login', newSession());
  const dispatch = await openPhone(paul);
  // Has to come after openPhone, which has just noted Jane as the owner.
  await forgetQuickSendOwner();
  await dispatch(logInForQuickAction(draft, { credentials: typed, isBySensor: false }));
  expect(await readQuickSendUsername()).toBe(typed.username);
});
