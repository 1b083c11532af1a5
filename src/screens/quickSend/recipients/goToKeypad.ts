import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';

/** A money request has led past the keypad, which then takes this scene's place. */
export function goToKeypad() {
  if (router.has(sceneNames.QUICK_SEND_AMOUNT)) router.popTo(sceneNames.QUICK_SEND_AMOUNT);
  else router.replace(sceneNames.QUICK_SEND_AMOUNT);
}
