/*
 * Checks what a customer is told after sending an application, and where the dialogs lead. The
 * mock bank's submission is replaced for each call, while the store, the thunks and the error
 * handling are the real ones. Overlays and the router are spied on, and the spies are restored
 * after each test.
 */
import { openScenes } from '@tests/openScenes';
import { featuresOn } from '@tests/samples';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { TimeoutError } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { submitNewBankAccountApplication } from './submitNewBankAccountApplication';

const mockSubmit = jest.fn();
// Jest lifts this call above the imports and lets the factory refer to outside variables whose
// names begin with "mock". `mockSubmit` is read when openApi is called, by which time it has been
// set.
jest.mock('../openApi', () => ({
  openApi: async () => ({
    submitNewBankAccountApplication: mockSubmit,
    getAppFeaturesDetails: async () => ({}),
  }),
}));

/**
 * Returns a function, so that the rejected promise is made when the bank is called and not while
 * the table is built, where nobody would handle it.
 */
const fails = (error: unknown) => () => Promise.reject(error);
const invalidProfile = fails({ status: 400, detail: 'Unable to Validate personal information' });
const tryAgain = 'There was an issue submitting your request. Please try again.';

function submit(store: ReturnType<typeof createAppStore>, answer: () => Promise<unknown>) {
  // The reset also clears earlier calls, so a count covers the latest submission alone.
  mockSubmit.mockReset().mockImplementation(answer);
  const consents = { agreedToTermsAndConditions: true, acceptedCreditBureauConsent: false };
  return store.dispatch(
    submitNewBankAccountApplication({ ...store.getState().openNewBankAccount, ...consents }),
  );
}

afterEach(() => jest.restoreAllMocks());

// A status may be a number, a string, or a string with words after it. The 500 row carries the
// same detail as a failed profile, yet must lead to checking the accounts, because that status
// doesn't prove that nothing was opened.
test.each([
  ['not taken', async () => ({ submitted: false }), 'Failed to open a new account.'],
  ['a time-out', fails(new TimeoutError(75_000)), 'Check Accounts'],
  ['a profile that fails', invalidProfile, 'Chat with Agent'],
  ['another 400', fails({ status: '400', detail: 'No.' }), tryAgain],
  ['400 without a reason', fails({ status: 400 }), tryAgain],
  ['401', fails({ status: 401 }), tryAgain],
  ['403', fails({ status: '403 FORBIDDEN' }), tryAgain],
  ['422', fails({ status: 422 }), tryAgain],
  ['408', fails({ status: 408 }), 'Check Accounts'],
  ['500', fails({ status: '500', detail: 'unable to validate' }), 'Check Accounts'],
  ['502', fails({ status: 502 }), 'Check Accounts'],
])('an application is sent once, and its failure told: %s', async (_, answer, told) => {
  const bars = jest.spyOn(PopupSnackbar, 'refuse');
  const dialogs = jest.spyOn(PopupModal, 'confirm');
  const store = createAppStore();

  expect(await submit(store, answer)).toBeUndefined();
  expect(mockSubmit).toHaveBeenCalledTimes(1);
  // Snackbars, dialogs and the server error go into one list, so the comparison also fails if the
  // customer is told twice.
  expect([
    ...bars.mock.calls.map(([text]) => text),
    ...dialogs.mock.calls.map(([dialog]) => typeof dialog === 'object' && dialog.yesButtonText),
    ...(store.getState().global.serverError ? ['server error'] : []),
  ]).toEqual([told]);
});

test('an old list of accounts does not pass for the one that is to be checked', async () => {
  openScenes(sceneNames.ACCOUNT_LISTING, sceneNames.NEW_ACCOUNT_TERMS_AND_AGREEMENT_PAGE);
  jest.spyOn(PopupModal, 'confirm').mockResolvedValue(true);
  const store = createAppStore();
  await submit(store, fails(new TimeoutError(75_000)));
  // The submission doesn't wait for its dialog, so what follows the customer's answer needs
  // another turn.
  await new Promise(resolve => setTimeout(resolve));
  // The mock bank offers no call for accounts, so the reload fails and that has to be told.
  expect(store.getState().global.serverError).toBe(true);
});

test('the agent is told which account it was about, unless the chat is switched off', async () => {
  const scenes = openScenes(sceneNames.NEW_ACCOUNT_TERMS_AND_AGREEMENT_PAGE);
  jest.spyOn(PopupModal, 'confirm').mockResolvedValue(true);
  const notices = jest.spyOn(PopupModal, 'show');
  const push = jest.spyOn(router, 'push');
  const store = createAppStore();
  store.dispatch(featuresOn());
  store.dispatch({
    type: actionTypes.SET_SELECTED_NEW_ACCOUNT_PRODUCT,
    payload: { name: 'Everyday Deposit' },
  });

  await submit(store, invalidProfile);
  await new Promise(resolve => setTimeout(resolve));
  // With the chat off the customer gets the notice, and the scene stays where it was.
  expect(notices.mock.calls).toEqual([['LiveChatDisabled']]);
  expect(scenes.names()).toHaveLength(1);

  store.dispatch(featuresOn('liveChat'));
  await submit(store, invalidProfile);
  await new Promise(resolve => setTimeout(resolve));
  expect(push).toHaveBeenCalledWith(sceneNames.LIVE_CHAT, {
    issue: {
      issueMessage: expect.stringContaining('creating an Everyday Deposit account from'),
      mainTopicDisplayName: 'Bank Account',
      subTopicAttributeName: 'BankAccount.GeneralQuery',
    },
  });
});
