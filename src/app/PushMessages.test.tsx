import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openScenes } from '@tests/openScenes';
import { featuresOn } from '@tests/samples';
import { Provider } from 'react-redux';
import { developmentSettings } from '@/platform/developmentSettings';
import type { PushMessage } from '@/platform/services/pushMessages';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { popupModalEvents } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { followPushMessage } from '@/state/actions/notifications/pushNotification';
import { createAppStore } from '@/state/store';
import { PushMessages } from './PushMessages';

const mockBank = { setNotificationAsOpened: jest.fn(async () => undefined) };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));
const { setNotificationAsOpened } = mockBank;

const typed: PushMessage = {
  data: { notificationId: '7', notificationType: 'transaction', title: 'Paid', body: 'JMD 5.00' },
};
const announcement: PushMessage = { notification: { title: 'Holiday', body: 'We are closed.' } };
let opened: () => string[];

/** The customer is at home, unless the message starts the app. */
async function start(startedBy?: PushMessage) {
  developmentSettings().startedBy = startedBy;
  const { names } = openScenes(startedBy ? sceneNames.LOGIN : sceneNames.ACCOUNT_LISTING);
  opened = () => names().slice(1);
  const store = createAppStore();
  store.dispatch(featuresOn('pushNotifications'));
  render(
    <Provider store={store}>
      <PushMessages />
    </Provider>,
  );
  await act(async () => undefined);
  return store;
}

const receive = (message: PushMessage) => act(() => developmentSettings().receive?.(message));
const open = (message: PushMessage) => act(async () => developmentSettings().open?.(message));

test('a message that arrives in the app leads to the inbox, once its banner is pressed', async () => {
  const store = await start();
  store.dispatch(toggleActiveModal('Logout'));
  receive(typed);
  expect(store.getState().notifications.pushNotification).toEqual(typed);
  expect(setNotificationAsOpened).not.toHaveBeenCalled();

  await act(async () => fireEvent.press(screen.getByText('Paid')));
  expect(setNotificationAsOpened).toHaveBeenCalledWith('7');
  expect(opened()).toEqual([sceneNames.NOTIFICATIONS]);
  expect(store.getState().modal.activeModal).toBe('Logout');
  expect(screen.queryByText('Paid')).toBeNull();
});

test('an announcement is shown whole, and neither kept nor reported', async () => {
  const shown = jest.fn();
  const stopListening = popupModalEvents.listen(shown);
  const store = await start();
  receive(announcement);
  fireEvent.press(screen.getByText('Holiday'));
  expect(shown.mock.calls).toMatchObject([[{ entry: { body: 'We are closed.' } }]]);
  expect(store.getState().notifications.pushNotification).toBeNull();
  expect(setNotificationAsOpened).not.toHaveBeenCalled();
  stopListening();
});

test('a notification that is opened leads to the inbox', async () => {
  await start();
  await open(typed);
  expect([setNotificationAsOpened.mock.calls, opened()]).toEqual([
    [['7']],
    [sceneNames.NOTIFICATIONS],
  ]);
});

test('the inbox does not open over what the customer has gone on to', async () => {
  const store = await start();
  receive(typed);
  const led = store.dispatch(followPushMessage());
  router.push(sceneNames.ACCOUNT_SELECTOR);
  await led;
  expect(opened()).toEqual([sceneNames.ACCOUNT_SELECTOR]);
});

test('the message that started the app waits for the login', async () => {
  const store = await start(typed);
  expect(store.getState().notifications).toMatchObject({
    pushNotification: typed,
    pushNotificationOpened: true,
  });
  expect(opened()).toEqual([]);
});

test('a message is opened once, also when the phone hands it over again to the next run', async () => {
  const first = { ...typed, id: '1' };
  const second = { ...typed, id: '2' };
  const messageIn = async (startedBy?: PushMessage) =>
    (await start(startedBy)).getState().notifications.pushNotification;

  expect(await messageIn(first)).toEqual(first);
  // An iPhone tells of the press too that has started the app.
  await open(first);
  await open(second);
  expect(setNotificationAsOpened).toHaveBeenCalledTimes(2);
  expect(await messageIn(first)).toBeNull();
  expect(await messageIn(second)).toBeNull();
});

test('a message that leads away from the set-up of a token ends its session', async () => {
  const store = await start();
  const scenes = openScenes(sceneNames.LOGIN, sceneNames.SIGN_UP_SELECT_TOKEN_TYPE);
  await appAuthToken.storeSessionToken({ sessionToken: 'half way', expiry: 0, lifetime: 300_000 });
  await open(typed);

  expect(scenes.names()).toEqual([sceneNames.LOGIN]);
  expect(await appAuthToken.getSessionToken()).toBeNull();
  expect(store.getState().notifications).toMatchObject({
    pushNotification: typed,
    pushNotificationOpened: true,
  });
});
