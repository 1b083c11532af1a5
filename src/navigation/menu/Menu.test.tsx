/*
 * Runs the real menu inside an overlay host with a real store, and judges it by the texts, roles
 * and labels that are on the screen. Each test goes through `open`, which prepares the state,
 * renders, and then asks for a menu as other code would. The number of openings is kept in
 * AsyncStorage, so the tests read it from there.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { featuresOn } from '@tests/samples';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { Menu as door, type MenuType } from '@/shared/overlays';
import { getDataFromAsyncStorage } from '@/shared/storage/storage';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { Menu } from './Menu';

// Nothing moves by itself.
jest.useFakeTimers();

// Stored opening counts would otherwise carry over from one test to the next.
beforeEach(() => AsyncStorage.clear());

async function open(menuType: MenuType, ...actions: { type: string; payload?: unknown }[]) {
  const store = createAppStore();
  // These run before the render because the menu picks its entries from the state once, when it is
  // mounted. A feature switched on later would not add an entry.
  for (const action of actions) store.dispatch(action);
  render(
    <Provider store={store}>
      <OverlayHost>
        <Menu />
      </OverlayHost>
    </Provider>,
  );
  // The menu listens from an effect, so it has to be rendered before it is asked for.
  act(() => door.show({ menuType }));
  await screen.findByText('MENU');
  return store;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const search = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Search the menu'), text);
/**
 * Gives back those of the texts that are on the screen, in the order asked. Comparing the result
 * with a shorter list thus checks what is there and what is missing in one go.
 */
const sees = (...texts: string[]) => texts.filter(text => screen.queryByText(text));

test('one list of items is open at a time', async () => {
  await open('Main');
  press('Transfer');
  expect(sees('Make Transfer', 'Settings')).toEqual(['Make Transfer', 'Settings']);
  press('Support');
  expect(sees('Make Transfer', 'Message Centre')).toEqual(['Message Centre']);
  press('Support');
  expect(sees('Message Centre')).toEqual([]);
});

test('a search lists what matches, and clearing it brings back the closed menu', async () => {
  await open('Main');
  press('Transfer');
  search('fx');
  expect(sees('Money Services', 'Currency Calculator', 'ABM Locator', 'Settings')).toEqual([
    'Money Services',
    'Currency Calculator',
  ]);
  // In the results an entry with items is a heading above them, not a button.
  expect(screen.queryByRole('button', { name: 'Money Services' })).toBeNull();

  // Emptying the field by typing keeps the entry that was open before the search. The clear button
  // further down closes it as well.
  search('');
  expect(sees('Make Transfer')).toEqual(['Make Transfer']);
  search('zzz');
  expect(sees('No Results Found', 'Please try another search')).toHaveLength(2);
  press('Clear search');
  expect(sees('Settings', 'Make Transfer')).toEqual(['Settings']);
});

test('what is unread is counted, and what is new has a badge', async () => {
  const messages = Array.from({ length: 100 }, (_, id) => ({ id, pushNotificationRead: false }));
  await open('Main', featuresOn('pushNotifications'), {
    type: actionTypes.GetNotifications.SUCCESS,
    payload: messages,
  });
  // The label tells the full number, while the bubble's text stops at 99+.
  expect(screen.getByLabelText('100 unread')).toHaveTextContent('99+');
  // Waits for the badges, as they aren't there as soon as the menu is.
  expect(await screen.findAllByText('New')).toHaveLength(2);
  press('Support');
  expect(screen.getAllByText('New')).toHaveLength(3);
});

test('an opening counts when the customer ends it, not when other code does', async () => {
  const countOf = async (menuType: MenuType) => getDataFromAsyncStorage(`menuOpenCount${menuType}`);
  const store = await open('Login');
  act(() => door.Helpers.dismissMenu());
  expect(sees('MENU')).toEqual([]);

  act(() => door.show({ menuType: 'Main' }));
  // Going back in the browser is an ending by the customer, so this one counts.
  act(() => void dispatchEvent(new Event('popstate')));
  expect(sees('MENU')).toEqual([]);
  // The badge's state is set only after the count was written and read again, hence the wait.
  await waitFor(() => expect(store.getState().global.isMainMenuNewBadgeVisible).toBe(true));
  expect(await countOf('Main')).toMatchObject({ count: 1 });
  expect(await countOf('Login')).toBeNull();
});

test('a menu that is dismissed before it is there never shows', async () => {
  await open('Main');
  act(() => door.Helpers.dismissMenu());
  screen.unmount();

  // `open` can't be used here: it waits for the heading, which must not appear.
  render(
    <Provider store={createAppStore()}>
      <OverlayHost>
        <Menu />
      </OverlayHost>
    </Provider>,
  );
  act(() => {
    door.show({ menuType: 'Main' });
    door.Helpers.dismissMenu();
  });
  // Gives pending promises a chance to run, so that a menu which shows up late would be noticed.
  await act(async () => undefined);
  expect(sees('MENU')).toEqual([]);
});
