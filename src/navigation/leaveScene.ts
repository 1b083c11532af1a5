import type { AppTools } from '@/components/appTools';
import type { Scene } from './Scene';

/** What the header's arrow and the phone's back key do. Where a scene says nothing else, it goes. */
export function leaveScene(scene: Scene | undefined, tools: AppTools) {
  if (scene?.back) scene.back(tools);
  else tools.router.pop();
}
