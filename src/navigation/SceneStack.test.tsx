import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { doublePress } from '@/components/overlays/doublePress';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { errorMessages } from '@/shared/texts/texts';
import { createAppStore } from '@/state/store';
import { SceneStack } from './SceneStack';

// Only the phones' stack can be pressed here as a finger does it.
jest.mock('@/platform/display/ViewStack', () =>
  jest.requireActual('@/platform/display/ViewStack?phone'),
);

function Receipt(): never {
  throw new Error('no receipt');
}

test('a scene that cannot be drawn is left by its header, also one that has none', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const back = jest.fn();
  render(
    <Provider store={createAppStore()}>
      <SceneStack scenes={{ [sceneNames.TRANSACTION_SUMMARY]: { screen: Receipt, back } }} />
    </Provider>,
  );
  expect(screen.getByText(errorMessages.serverError)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(back).toHaveBeenCalledTimes(1);
});

test('a scene takes no press until a double press is over, and every one from then on', () => {
  // React Native's status bar never comes to an end with these played too.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'clearImmediate'] });
  const scene = (name: string) => ({ screen: () => () => <Text>{name}</Text> });
  render(
    <Provider store={createAppStore()}>
      <SceneStack
        scenes={{ [sceneNames.LOGIN]: scene('login'), [sceneNames.FAQS]: scene('faq') }}
      />
    </Provider>,
  );
  const isKept = (name: string) =>
    fireEvent(screen.getByText(name), 'startShouldSetResponderCapture');
  expect(isKept('login')).toBe(false);

  for (const [move, name] of [
    [() => router.push(sceneNames.FAQS), 'faq'],
    [() => router.pop(), 'login'],
  ] as const) {
    act(move);
    expect(isKept(name)).toBe(true);
    act(() => jest.advanceTimersByTime(doublePress + 1));
    expect(isKept(name)).toBe(false);
  }
  jest.useRealTimers();
});
