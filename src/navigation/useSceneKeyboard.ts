import { useEffect } from 'react';
import { setKeyboardMode } from '@/platform/keyboard/keyboardMode';
import { router } from '@/routing/router';
import type { Scene } from './Scene';

/** Keeps the keyboard in the mode of the scene on top, which at the start is the first one. */
export function useSceneKeyboard(scenes: Readonly<Record<string, Scene>>) {
  useEffect(() => {
    function follow() {
      const name = router.getCurrentRoute();
      const scene = name ? scenes[name] : Object.values(scenes)[0];
      setKeyboardMode(scene?.keyboardMode ?? 'resize');
    }
    follow();
    return router.moves.listen(follow);
  }, [scenes]);
}
