import type { sceneNames } from './sceneNames';

type Scenes = typeof sceneNames;

/**
 * What each scene is opened with: ids and data, never callbacks. A scene without a line takes
 * nothing; `| undefined` marks parameters that may be left out.
 */
export type SceneParams = {
  [Key in Scenes['LOGIN']]: { readonly autoLoginWithBiometric: boolean } | undefined;
};
