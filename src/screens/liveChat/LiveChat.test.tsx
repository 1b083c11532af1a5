/*
 * Runs the whole chat scene against a real store, with the bank's API replaced and time under the
 * tests' control. Each test opens the scene with an issue passed through the scene context, then
 * moves the fake timers forward and reads what is on the screen. Together they cover a chat from
 * chosen topic to sent message, the issues that must not start one, and the resending of a lost
 * message.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sessionToken } from '@tests/bank/sessionToken';
import { Provider } from 'react-redux';
import { appFeaturesDetails } from '@/mock/configuration/appFeaturesDetails';
import { SceneParamsContext } from '@/navigation/sceneContext';
import { analyticsService } from '@/platform/services/analyticsService';
import { setBankClock } from '@/shared/dates/bankTime';
import { appAuthToken } from '@/shared/session/appToken';
import { addMessageToChatQueue } from '@/state/actions/liveChat/chatUpdates';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { LiveChat } from './LiveChat';

const mockBank = {
  getLiveChatContext: async () => ({ contextId: 'context-1' }),
  getLiveChatEstimatedWaitTime: jest.fn(async () => ({ estimatedWaitTime: 3 })),
};
// Jest lifts this call above the imports. That works because mockBank is read when openApi runs,
// not when the factory does, and Jest lets a factory name outer variables that start with "mock".
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const issue = {
  mainTopicDisplayName: 'Credit Card',
  subTopicAttributeName: 'CreditCard.TravelAdvisory',
  issueMessage: 'I am going abroad.',
};
const logEvent = jest.spyOn(analyticsService, 'logEvent');
/**
 * The async form also lets promises settle between timers, and act applies the state updates that
 * follow.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const options = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);

/**
 * The token, the bank's clock and the features have to be in place before the render, as the scene
 * may act on them at once.
 */
async function open(changes: Partial<typeof issue> = {}, bankTime = '10:00') {
  await appAuthToken.storeSessionToken({ sessionToken: sessionToken({ crmId: '204' }) });
  const store = createAppStore();
  setBankClock(`2020-03-06 ${bankTime}:00.000`);
  store.dispatch({
    type: actionTypes.GET_APP_FEATURES_DETAILS_SUCCESS,
    payload: appFeaturesDetails,
  });
  render(
    <Provider store={store}>
      <SceneParamsContext value={{ issue: { ...issue, ...changes } }}>
        <LiveChat />
      </SceneParamsContext>
    </Provider>,
  );
  // Zero milliseconds still lets the pending promises of the opening settle.
  await pass(0);
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
});

test('an issue chooses its topic, and is sent once after the agent has joined', async () => {
  await open();
  expect(mockBank.getLiveChatEstimatedWaitTime.mock.calls).toEqual([
    [{ attributeName: 'CreditCard.TravelAdvisory' }],
  ]);
  expect(logEvent).toHaveBeenCalledWith('L_C_Topic_Credit_card', undefined);
  // The estimate is 3 seconds, so one second later 2 are left, and after two more the countdown
  // gives way to the spinner's text.
  await pass(1000);
  screen.getByText('00 m : 02 s');
  await pass(2000);
  screen.getByText('One moment while we get your agent to you...');

  await pass(3000);
  screen.getByText('Simone G. has joined the chat');
  expect(screen.queryByText(issue.issueMessage)).toBeNull();
  // A long wait after the agent has joined, so that a second sending would show up as a second
  // bubble.
  await pass(20_000);
  expect(screen.getAllByText(issue.issueMessage)).toHaveLength(1);
});

// The last column is the first button offered. At the wrong hour it is undefined, as there must be
// no button at all.
test.each([
  ['main topic', { mainTopicDisplayName: 'Boats' }, '10:00', 'Bank Account'],
  ['sub-topic', { subTopicAttributeName: 'CreditCard.Boats' }, '10:00', 'Balance'],
  ['hour', {}, '23:00', undefined],
])('an issue with the wrong %s starts no chat', async (_, changes, bankTime, firstOption) => {
  await open(changes, bankTime);
  screen.getByText('Welcome to Live Chat.');
  screen.getByText(firstOption ? /^What would you like/ : /^The Chat service is unavailable/);
  expect(options()[0]).toBe(firstOption);
  expect(mockBank.getLiveChatEstimatedWaitTime).not.toHaveBeenCalled();
});

test('a message that was not sent goes out again at a press', async () => {
  const store = await open({ issueMessage: '' });
  await pass(10_000);
  const lost = { message: 'Hello?', activityTime: 1, wasDeliveredSuccessfully: false };
  // Puts the failed message straight into the queue, without a sending that has to fail first.
  act(() => void store.dispatch(addMessageToChatQueue({ type: 'OUTBOUND', ...lost })));

  fireEvent.press(screen.getByText('Message not sent. Click to retry.'));
  expect(screen.queryByText(/^Message not sent/)).toBeNull();
  await pass(2000);
  screen.getByText(/^Thank you for telling me/);
  // The retry must take the place of the failed entry, not add another.
  expect(screen.getAllByText('Hello?')).toHaveLength(1);
});
