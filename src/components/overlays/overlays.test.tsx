/*
 * Checks how sheets, dialogs, snack bars and banners share the screen, with a real store and the
 * real hosts. `open` mounts them around a scene; each test then raises something through
 * `PopupModal`, the other messengers, an element or the store, moves the fake clock and looks at
 * what is left. The text queries pass over hidden elements unless told otherwise, so finding
 * "Scene" means that no open layer hides it. `getByText` throws when it finds nothing, so a bare
 * call is a check in itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { FocusScope } from '@/platform/keyboard/FocusScope';
import {
  InAppPushNotification as banners,
  PopupSnackbar as messages,
  PopupModal,
  type PopupModalData,
} from '@/shared/overlays';
import { errorMessages } from '@/shared/texts/texts';
import { unseenOutcome } from '@/shared/texts/unseenOutcome';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { logout } from '@/state/actions/session/logout';
import { type AppStore, createAppStore } from '@/state/store';
import { DialogHost } from '../dialogs/DialogHost';
import { SlideUpModal } from '../SlideUpModal';
import { ErrorSnackbar } from '../snackbars/ErrorSnackbar';
import { InAppPushNotification } from '../snackbars/InAppPushNotification';
import { PopupSnackbar } from '../snackbars/PopupSnackbar';
import { OverlayHost } from './OverlayHost';
import { TopLayer } from './TopLayer';

// What the phone animates by itself can't be read from here.
jest.mock('@/platform/display/nativeDriver', () => ({ hasNativeDriver: false }));
jest.useFakeTimers();

/**
 * Timers set state, so the clock moves inside `act`, which has React draw the result before the
 * test reads on.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/**
 * As it returns `never`, it fits both as a component and as a function that should give a dialog's
 * data.
 */
function fail(): never {
  throw new Error('cannot be drawn');
}
const Broken = fail;

/**
 * The two fail at different moments: Logout while React draws its body, Reset already when its
 * data is asked for.
 */
const catalogue: Record<string, PopupModalData> = {
  Logout: { body: <Broken /> },
  Reset: { withCustomData: fail },
};

function open(onScene?: ReactElement) {
  const store = createAppStore();
  const app = (element?: ReactElement) => (
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <OverlayHost>
          <Text>Scene</Text>
          {element}
          <ErrorSnackbar />
          <DialogHost findDialog={name => catalogue[name]} />
        </OverlayHost>
        <PopupSnackbar />
        <InAppPushNotification />
      </SafeAreaInsetsContext>
    </Provider>
  );
  render(app(onScene));
  // Draws the same tree with the same store, so whatever is open stays open while only the element
  // on the scene changes.
  return { store, redraw: (element: ReactElement) => screen.rerender(app(element)) };
}

/** The styles of a text and of every view around it. */
function stylesAround(words: string) {
  const styles = [];
  // A closing sheet is hidden from screen readers but still drawn, so hidden elements must be
  // included.
  let view: typeof screen.root | null = screen.getByText(words, { includeHiddenElements: true });
  for (; view; view = view.parent) {
    // Only host elements have a string as their type. The list runs from the text outwards, so the
    // first `transform` found in it is the nearest one.
    if (typeof view.type === 'string') styles.push(StyleSheet.flatten(view.props.style) ?? {});
  }
  return styles;
}

test('a sheet slides down with what it showed, and gives the scene back at once', () => {
  const sheet = (words?: string) => (
    <SlideUpModal show={words !== undefined} label="Sheet" height={200}>
      <Text>{words}</Text>
    </SlideUpModal>
  );
  const offset = () =>
    stylesAround('Receipt').find(style => style.transform).transform[0].translateY;
  const { redraw } = open(sheet('Receipt'));
  // Longer than the 350 ms that `useSlideOffset` takes to rise.
  wait(400);
  expect(offset()).toBe(0);
  expect(screen.queryByText('Scene')).toBeNull();

  redraw(sheet());
  screen.getByText('Scene');
  expect(screen.queryByText('Receipt')).toBeNull();
  wait(200);
  // A sink as `useSlideOffset` runs it, without delay, is here at 200 of its 250 ms: 0.8 cubed is
  // 0.512, and of a height of 200 that makes about 102.
  expect(offset()).toBeGreaterThan(50);
  wait(100);
  expect(screen.queryByText('Receipt', { includeHiddenElements: true })).toBeNull();
});

test('the back key leaves a dialog that has only just come up', () => {
  open();
  act(() => PopupModal.show({ header: 'Your money may have gone' }));
  const goBack = () => act(() => void dispatchEvent(new Event('popstate')));
  goBack();
  screen.getByText('Your money may have gone');
  // `useDeliberatePress` wants strictly more than the 300 ms of `doublePress`. A difference of
  // `Date.now()` would turn negative with the clock set back, 301 - 60000, while
  // `performance.now()` runs on.
  wait(301);
  // The phone sets its clock right.
  jest.setSystemTime(Date.now() - 60_000);
  goBack();
  expect(screen.queryByText('Your money may have gone')).toBeNull();
});

test('the back key leaves alone what has come up unseen, under the loader', async () => {
  // While mounted, `TopLayer` keeps the count in `topLayers` at 1, so the host draws its layers as
  // covered and their `dismiss` answers false.
  const { redraw } = open(<TopLayer label="Loader">{null}</TopLayer>);
  const words = 'Your money may have gone';
  const goBack = async () => {
    // Well past `doublePress`, so a press that does nothing can't be put down to having come too
    // early.
    wait(1000);
    await act(async () => void dispatchEvent(new Event('popstate')));
  };
  act(() => PopupModal.show({ header: words, mustBeRead: true }));
  await goBack();
  // Takes the `TopLayer` away, whose cleanup brings the count back to 0; the next back press then
  // reaches the dialog.
  redraw(<Text>Done</Text>);
  screen.getByText(words);
  await goBack();
  expect(screen.queryByText(words)).toBeNull();
});

test('a word on money waits for its reader, whatever else comes up or ends the session', async () => {
  const { store } = open();
  const goBackAfter = async (milliseconds: number) => {
    wait(milliseconds);
    await act(async () => void dispatchEvent(new Event('popstate')));
  };
  act(() => PopupModal.show({ header: 'Your money may have gone', mustBeRead: true }));
  act(() => PopupModal.show({ header: 'News' }));
  await goBackAfter(500);
  screen.getByText('Your money may have gone');

  // Both happen within one `act`, so the session's end and the new dialog meet before anything is
  // checked. Being async, it also lets waiting promises run.
  await act(async () => {
    store.dispatch(logout());
    PopupModal.show({ header: 'Multiple Login Detected' });
  });
  // Each back press takes away one dialog: first the word on the unseen outcome, then the login
  // dialog, and only then is the scene free.
  screen.getByText(unseenOutcome.body);
  await goBackAfter(1000);
  screen.getByText('Multiple Login Detected');
  await goBackAfter(1000);
  screen.getByText('Scene');
});

test('screen readers pass a sheet by for as long as a dialog is open above it', () => {
  open(
    <SlideUpModal show label="Sheet">
      <Text>Filter</Text>
    </SlideUpModal>,
  );
  // Looks the scope up afresh on each call. With the sheet at place 0 and the dialog at 1,
  // `topPlace` is 1 and the sheet is covered; once the dialog goes, `topPlace` is 0 and it is
  // active again.
  const sheet = () => screen.UNSAFE_getAllByType(FocusScope).find(it => it.props.label === 'Sheet');
  act(() => PopupModal.show({ header: 'Dialog', yesButtonText: 'Okay' }));
  expect(sheet()?.props.isActive).toBe(false);
  fireEvent.press(screen.getByText('Okay'));
  expect(sheet()?.props.isActive).toBe(true);
});

describe('what cannot be drawn', () => {
  // React logs the errors that a boundary catches, which would flood the output here.
  beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
  // As a bank or a push service may send it where a text belongs.
  const record = JSON.parse('{ "code": 7 }');

  test.each<[string, (store: AppStore) => unknown]>([
    ['a dialog', () => PopupModal.show('Logout')],
    ["a dialog's data", () => PopupModal.show('Reset')],
    ['a named dialog', store => store.dispatch(toggleActiveModal('Logout'))],
    ["a named dialog's data", store => store.dispatch(toggleActiveModal('Reset'))],
    ['a snack bar', () => messages.show(record)],
    ['a banner', () => banners.show({ title: record, body: '', onPress() {} })],
  ])('%s closes and shows the server error, and the next one is drawn', (_, show) => {
    const { store } = open();
    act(() => void show(store));
    screen.getByText('Scene');
    screen.getByText(errorMessages.serverError);
    expect(store.getState().modal.activeModal).toBe('');

    // All three are raised together and must stand together, which shows that no host stays blank
    // after a failure.
    act(() => {
      PopupModal.show({ header: 'Dialog' });
      messages.show('Message');
      banners.show({ title: 'Banner', body: '', onPress() {} });
    });
    for (const words of ['Dialog', 'Message', 'Banner']) screen.getByText(words);
  });

  test.each(['Logout', 'Reset'] as const)('%s says neither yes nor no', async name => {
    open();
    const noButtonAction = jest.fn();
    const answered = jest.fn();
    await act(async () => void PopupModal.ask(name, { noButtonAction }).then(answered));
    // Comparing the whole list of calls checks both the answer and that it came just once.
    expect(answered.mock.calls).toEqual([['none']]);
    expect(noButtonAction).not.toHaveBeenCalled();
  });

  test('a sheet that nobody closes gives the scene back all the same', () => {
    // The sheet has no callback by which to leave and `show` stays true, so the layer must go by
    // itself.
    open(
      <SlideUpModal show label="Sheet">
        <Broken />
      </SlideUpModal>,
    );
    screen.getByText('Scene');
    screen.getByText(errorMessages.serverError);
  });
});
