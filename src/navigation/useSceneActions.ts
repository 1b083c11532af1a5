import { useStore } from 'react-redux';
import type { AppState } from '../state/rootReducer';
import type { AppDispatch } from '../state/thunk';
import { router } from './router';
import type { Scene, SceneTools } from './Scene';

/** Going back, where a scene says nothing else, removes it. */
export const goBack = (scene: Scene | undefined, tools: SceneTools) =>
  scene?.back ? scene.back(tools) : tools.router.pop();

/** What a scene's controls do, with the store's tools in hand. */
export function useSceneActions(scene: Scene) {
  const { dispatch, getState } = useStore<AppState>();
  const tools: SceneTools = { dispatch: dispatch as AppDispatch, getState, router };
  return {
    back: () => goBack(scene, tools),
    close: () => scene.close?.(tools),
    skip: () => scene.skip?.(tools),
  };
}
