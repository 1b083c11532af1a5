import { act, renderHook } from '@testing-library/react-native';
import { useKeyboardMode } from '@/platform/keyboard/keyboardMode';
import { router } from '@/routing/router';
import { useSceneKeyboard } from './useSceneKeyboard';

const screen = () => () => null;
const scenes = { login: { screen, keyboardMode: 'pan' }, form: { screen } } as const;

function moveTo(name: string) {
  jest.spyOn(router, 'getCurrentRoute').mockReturnValue(name);
  act(() => router.moves.send());
}

test("a scene's keyboard mode holds only while it is on top", () => {
  renderHook(() => useSceneKeyboard(scenes));
  const mode = renderHook(useKeyboardMode).result;
  expect(mode.current).toBe('pan');

  moveTo('form');
  expect(mode.current).toBe('resize');
  moveTo('login');
  expect(mode.current).toBe('pan');
});
