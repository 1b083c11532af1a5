/*
 * Runs the sign-up actions against a bank that refuses, stays silent or answers, and compares two
 * things: what the action returns, and everything the customer is told. `run` gathers the messages
 * from snackbars, dialogs and the store into one list, so a message that is missing, doubled or in
 * the wrong place shows up. Further tests cover changes that turn out to have been made after all,
 * the notice about a refused PIN, and the check of a username.
 */
import { TimeoutError } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { createAppStore } from '../../store';
import type { Thunk } from '../../thunk';
import { generateAccessCode } from './accessCode';
import { assignHardToken, requestHardToken, setRsaPin } from './securitySetup';
import { checkUsername, createUsername } from './username';
import { verifyCard } from './verifyCard';

const mockAnswer = jest.fn();
const mockNotifyUser = jest.fn();
/**
 * By default the bank holds no order and no token, so a look after a failure finds that nothing
 * was made.
 */
const mockStanding = jest.fn(async (): Promise<object> => ({ requested: false }));
// One `mockAnswer` serves all the calls under test, as each run has a single action. The follow-up
// checks use `mockStanding`, so a change can fail while the look at its result succeeds.
jest.mock('../openApi', () => ({
  openApi: async () => ({
    verifyCard: mockAnswer,
    generateAccessCode: mockAnswer,
    checkUsername: mockAnswer,
    createUsername: mockAnswer,
    requestHardToken: mockAnswer,
    checkIfHardTokenRequested: mockStanding,
    checkIfTokenAssigned: mockStanding,
    assignHardToken: mockAnswer,
    setRsaPin: mockAnswer,
    notifyUser: mockNotifyUser,
  }),
}));

// Takes the spies of `run` off again; otherwise the next run would also count the messages of this
// one.
afterEach(() => jest.restoreAllMocks());

/** What an action returns, and all that it tells the customer. */
async function run(action: Thunk<Promise<unknown>>) {
  const bars = jest.spyOn(PopupSnackbar, 'refuse');
  const dialogs = jest.spyOn(PopupModal, 'show');
  // A new store for each run, so that no error of an earlier one is told again.
  const { dispatch, getState } = createAppStore();
  const answer = await dispatch(action);

  const { global, accessCode, securitySetup } = getState();
  const told = [
    ...bars.mock.calls.map(([text]) => text),
    ...dialogs.mock.calls.map(([dialog]) => (typeof dialog === 'string' ? dialog : dialog.body)),
    accessCode.error,
    securitySetup.error,
    global.serverError && 'server error',
    global.isFetching && 'the loader',
  ];
  // Drops errors and flags that aren't set. A loader left running would stay in the list and fail
  // the comparison.
  return { answer, told: told.filter(Boolean) };
}

// In these rows a card goes on only where `isVirtual` is false and `pinSet` isn't. A missing
// `pinSet` does no harm, but a missing `isVirtual` stops the card without a word, as in the third
// row. With `pinSet: false` the dialog depends on the card's type and on whether it is virtual.
test.each([
  [{ pinSet: true, isVirtual: false }, true, []],
  [{ isVirtual: false }, true, []],
  [{ pinSet: true }, false, []],
  [{ cardType: 'VISA', pinSet: false, isVirtual: false }, false, ['PinningRequired']],
  [{ cardType: 'LUMIO', pinSet: false }, false, ['DebitCardIssue']],
  [{ cardType: 'LUMIO', pinSet: false, isVirtual: true }, false, ['VirtualCardSignUp']],
])('the card %j may go on: %s', async (card, answer, told) => {
  mockAnswer.mockResolvedValue(card);
  expect(await run(verifyCard('5518', '104582396'))).toEqual({ answer, told });
});

const actions = {
  card: verifyCard('5518', '104582396'),
  code: generateAccessCode('5518', '104582396'),
  profile: createUsername({
    username: 'janebrown',
    password: 'Sunshine1!',
    debitCardNumber: '5518',
    trn: '104582396',
    verificationCode: 'encrypted',
    verificationMethod: 'pin',
  }),
  order: requestHardToken(),
  token: assignHardToken('209339324'),
  "token's PIN": setRsaPin(),
};

/** Where it isn't a plain no. */
const answers: { readonly [Action in keyof typeof actions]?: unknown } = {
  code: expect.objectContaining({ ok: false }),
  profile: expect.stringMatching(/^(refused|uncertain)$/),
};

/**
 * No answer came, so the bank may or may not have acted on the call.
 */
const silence = new TimeoutError(30_000);
const forbidden = (error: string, errorMessage?: string) => ({
  status: '403 FORBIDDEN',
  error,
  errorMessage,
});

// biome-ignore format: a table
test.each<[keyof typeof actions, object, string]>([
  ['card', { status: '404 NOT_FOUND' }, 'Card number was not found.'],
  ['card', { status: 409 }, 'ProfileAlreadyExist'],
  ['card', forbidden('USER_AGE_INVALID', 'Too young.'), 'Too young.'],
  ['card', forbidden('OTHER'), 'server error'],
  ['card', silence, 'server error'],
  ['code', { status: 404 }, 'Card number was not found.'],
  ['code', { status: 412, details: 'No e-mail' }, 'No e-mail. Please contact customer care for further assistance.'],
  ['code', { status: 409 }, 'ProfileAlreadyExist'],
  ['code', { status: 500, details: 'Oh' }, 'server error'],
  ['profile', { status: 404 }, 'Customer not found.'],
  ['profile', { status: 409 }, 'A profile already exists for you.'],
  ['profile', forbidden('PIN_LOCKED', 'Your PIN is locked.'), 'Your PIN is locked.'],
  ['profile', forbidden('INVALID_PIN'), 'The PIN of your card was not accepted.'],
  ['profile', forbidden('USER_AGE_INVALID'), 'Please visit the nearest branch'],
  ['profile', forbidden('OTHER', 'Oh'), 'Access code was invalid or expired.'],
  ['profile', silence, 'server error'],
  ['order', { status: 404 }, 'User ID not found'],
  ['order', { status: 409 }, 'RequestHardTokenDuplicate'],
  ['order', { status: 500 }, 'server error'],
  ['token', { status: 404 }, 'Serial number not found.'],
  ['token', { status: 409 }, 'AssignHardTokenDuplicate'],
  ['token', silence, 'server error'],
])('the %s is refused with %j: %s', async (action, refusal, words) => {
  mockAnswer.mockRejectedValue(refusal);
  const { answer, told } = await run(actions[action]);
  // Exactly one message: nothing is told twice, and no refusal passes in silence.
  expect(told).toEqual([expect.stringContaining(words)]);
  expect(answer).toEqual(answers[action] ?? false);
});

const ordered = { requested: true };
/**
 * The serial number that `actions.token` asks for, so `isMade` finds a match.
 */
const own = { tokenSerialNumber: '209339324' };

// biome-ignore format: a table
test.each([
  ['order', silence, ordered, { answer: true, told: [] }],
  ['order', { status: 409 }, ordered, { answer: false, told: ['RequestHardTokenDuplicate'] }],
  ['token', silence, own, { answer: true, told: [] }],
  ['token', { status: 409 }, own, { answer: true, told: [] }],
  ["token's PIN", silence, { isPinSet: true }, { answer: expect.objectContaining({ ok: true }), told: [] }],
] as const)('the %s that failed with %j, where the bank holds %j', async (action, failure, standing, outcome) => {
  mockAnswer.mockRejectedValue(failure);
  // Holds for one look only. For the order, a 409 isn't looked into (`looksAtConflict: false`):
  // the customer hears of the duplicate and gets false, although an order stands. For the token, a
  // 409 is looked into, and since the bank holds serial number 209339324 for this customer, the
  // answer is true and nothing is told.
  mockStanding.mockResolvedValueOnce(standing);
  expect(await run(actions[action])).toEqual(outcome);
});

test('the holder of a card whose PIN was refused is notified', async () => {
  mockAnswer.mockRejectedValue(forbidden('INVALID_PIN', 'Wrong PIN.'));
  await run(actions.profile);
  // The attempt is any number because the count is kept in the phone's storage, and refusals in
  // earlier tests can have raised it.
  expect(mockNotifyUser).toHaveBeenLastCalledWith('5518', '104582396', {
    attempt: expect.any(Number),
    pinVerificationErrorState: 'INVALID_PIN',
    reason: 'USER-CREATION-ERROR',
  });
});

// Only a 409 proves that the name is taken. Other failures leave it open, and none of them tells
// the customer anything.
test.each([
  [{ status: '409' }, 'taken'],
  [{ status: '500' }, 'unknown'],
  [silence, 'unknown'],
])('a username refused with %j is %s', async (refusal, answer) => {
  mockAnswer.mockRejectedValue(refusal);
  expect(await run(checkUsername('janebrown'))).toEqual({ answer, told: [] });
});
