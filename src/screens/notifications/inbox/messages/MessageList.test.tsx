/*
 * Runs the message list on a real store against a mock bank, whose messages live in a variable of
 * this module. open renders the list and press taps texts in turn; both settle afterwards, so that
 * the thunks have finished before anything is checked. The tests cover the filters with the
 * expanded message, the reports of what was read, and the way from a money request to Quick Send.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openScenes } from '@tests/openScenes';
import { Provider } from 'react-redux';
import { inbox } from '@/mock/notifications/messages';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal } from '@/shared/overlays';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import type { InboxNotification } from '@/shared/types/notifications';
import { loadQuickSend } from '@/state/actions/beneficiaries/quickSendCopy';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { MessageList } from './MessageList';

let messages: InboxNotification[];
/**
 * Jest lifts jest.mock above the other code and lets its factory use outside variables only if
 * their names begin with "mock". The object is read when openApi is called, by which time it has
 * been set.
 */
const mockBank = {
  getNotifications: async () => messages,
  getBeneficiaryDetails: async () => [],
  setNotificationAsRead: jest.fn(async (id: number) => {
    // Builds a new array and a new message rather than changing those already handed out, which
    // the store may still hold.
    messages = messages.map(it => (it.id === id ? { ...it, pushNotificationRead: true } : it));
  }),
};
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const [keisha, birthday, withdrawal] = [
  'Request from Keisha Morgan',
  'Happy Birthday!',
  'ATM Withdrawal',
];

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  messages = inbox()
    .filter(it => [keisha, birthday, withdrawal].includes(it.notificationDetail.title))
    .reverse();
});

/**
 * Advancing the fake clock asynchronously also lets promises run between the timers, and act has
 * React apply the updates before the test goes on.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

async function open(store = createAppStore()) {
  render(
    <Provider store={store}>
      <MessageList />
    </Provider>,
  );
  await settle();
}

/**
 * The presses go one by one, since each may change what the next one finds. getByText throws if a
 * text is missing or stands there twice.
 */
async function press(...texts: readonly (string | RegExp)[]) {
  for (const text of texts) {
    fireEvent.press(screen.getByText(text));
    await settle();
  }
}

/**
 * Gives the titles in the order on the screen. It takes queryAllByText because getAllByText would
 * throw where no message is shown.
 */
const titles = () =>
  screen.queryAllByText(/^(Request from|Happy Birthday!|ATM W)/).map(it => it.props.children);

// Only the birthday message starts out as read. Pressing "Unread" again in the third row chooses
// the filter already in force, which leaves the view as it is, so the expanded withdrawal stays.
// In the last row the withdrawal was read under "All", doesn't pass "Unread" and is collapsed by
// the change.
test.each([
  ['newest first', [], [keisha, withdrawal, birthday]],
  ['the read ones', ['Read'], [birthday]],
  ['one that is being read stays', ['Unread', withdrawal, 'Unread'], [keisha, withdrawal]],
  ['and goes when it is collapsed', ['Unread', withdrawal, withdrawal], [keisha]],
  ['or with another filter', [withdrawal, 'Unread'], [keisha]],
])('%s', async (_, presses, shown) => {
  await open();
  await press(...presses);
  expect(titles()).toEqual(shown);
});

test('only an unread message is reported, and the last one leaves the customer caught up', async () => {
  await open();
  await press(birthday, withdrawal, keisha, withdrawal, 'Unread');
  // 500 is the withdrawal and 700 Keisha's request. The birthday message was read before, and the
  // second press on the withdrawal finds it read, so neither is reported.
  expect(mockBank.setNotificationAsRead.mock.calls).toEqual([[500], [700]]);
  expect(screen.getByText("You're all caught up.")).toBeOnTheScreen();
});

test('a message whose report fails stays unread', async () => {
  mockBank.setNotificationAsRead.mockRejectedValueOnce({ status: '500' });
  await open();
  await press(withdrawal, 'Read');
  // Had the withdrawal been marked as read despite the failure, it would stand under "Read" as
  // well.
  expect(titles()).toEqual([birthday]);
});

/** Answers Keisha's request on a phone with the Quick Send of this customer. */
async function answerRequest(owner: string) {
  const push = jest.spyOn(router, 'push');
  const store = createAppStore();
  store.dispatch({ type: actionTypes.SET_CRM_ID, payload: '42' });
  await storeDataToAsyncStorage('quickSendEnabled', true);
  // The customer in the store is 42. An owner of '42' therefore makes this Quick Send their own,
  // while '7' makes it another customer's.
  await storeDataToAsyncStorage('quickSendAccount', { crmId: owner, accountNumber: '100' });
  await store.dispatch(loadQuickSend());
  await open(store);
  await press(keisha, /Send with Quick Send/i);
  return push;
}

test("a money request doesn't open another customer's Quick Send, but its set-up", async () => {
  // With "no" as the answer, the set-up doesn't end as enabled, so the recipients scene isn't
  // pushed.
  const ask = jest.spyOn(PopupModal, 'ask').mockResolvedValueOnce('no');
  expect(await answerRequest('7')).not.toHaveBeenCalled();
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a money request opens Quick Send with who asks for how much', async () => {
  expect(await answerRequest('42')).toHaveBeenCalledWith(sceneNames.QUICK_SEND_RECIPIENTS, {
    quickAction: 'QUICK_SEND',
    accountNumber: '064330815',
    senderName: { firstName: 'Keisha', lastName: 'Morgan' },
    transferAmount: '500.00',
    transferNote: 'Group dinner',
  });
});

test('a second money request takes the place of the one that was left for it', async () => {
  const { ACCOUNT_LISTING: home, NOTIFICATIONS: inbox, QUICK_SEND_RECIPIENTS: form } = sceneNames;
  // The form already lies under the second inbox, so the draft counts as taken. The scenes are
  // popped back to home, then the inbox and a new form are pushed: four scenes become three.
  const scenes = openScenes(home, inbox, form, inbox);
  await answerRequest('42');
  expect(scenes.names()).toEqual([home, inbox, form]);
  scenes.detach();
});

// In turn: JSON that is cut short, JSON that holds null, a request with nothing but an amount, and
// no data at all. The card must still expand in each case, only without the button.
test.each(['{"amount', 'null', '{"amount":"5"}', null])(
  'a money request with the data %s is a plain message',
  async data => {
    messages = messages.map(it => ({
      ...it,
      notificationDetail: { ...it.notificationDetail, data },
    }));
    await open();
    await press(keisha);
    expect(
      screen.getByRole('button', { name: new RegExp(keisha), expanded: true }),
    ).toBeOnTheScreen();
    expect(screen.queryByText(/Send with Quick Send/i)).toBeNull();
  },
);
