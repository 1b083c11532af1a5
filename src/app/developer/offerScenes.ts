import { developmentSettings } from '@/platform/developmentSettings';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { scenes } from '../scenes/scenes';

/** Lets the browser's console and the journeys open any scene by its key in `sceneNames`. */
export function offerScenes() {
  developmentSettings().openScene = key => {
    const [, name] = Object.entries(sceneNames).find(([known]) => known === key) ?? [];
    if (!name || !scenes[name]) throw new Error(`There is no scene "${key}".`);
    router.push(name);
  };
}
