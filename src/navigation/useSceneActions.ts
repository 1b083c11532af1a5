import { type Tools, useTools } from '../components/tools';
import type { Scene } from './Scene';

/** Going back, where a scene says nothing else, removes it. */
export const goBack = (scene: Scene | undefined, tools: Tools) =>
  scene?.back ? scene.back(tools) : tools.router.pop();

/** What a scene's controls do. */
export function useSceneActions(scene: Scene) {
  const tools = useTools();
  return {
    back: () => goBack(scene, tools),
    close: () => scene.close?.(tools),
    skip: () => scene.skip?.(tools),
  };
}
