/*
 * Renders a stack of one scene whose screen throws, and checks that the error text appears and
 * that Back runs the scene's own action. The scene has no left field, so the arrow can only come
 * from SceneBoundary.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { sceneNames } from '@/routing/sceneNames';
import { errorMessages } from '@/shared/texts/texts';
import { createAppStore } from '@/state/store';
import { SceneStack } from './SceneStack';

function Receipt(): never {
  throw new Error('no receipt');
}

test('a scene that cannot be drawn is left by its header, also one that has none', () => {
  // React logs errors that a boundary catches; the mock keeps this expected one out of the test
  // output.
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
