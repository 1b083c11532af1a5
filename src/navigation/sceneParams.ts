import type { sceneNames } from './sceneNames';

/**
 * What each scene is opened with: ids and data, never callbacks. A scene without a line takes
 * nothing; `| undefined` marks parameters that may be left out.
 */
export type SceneParams = {
  [sceneNames.LOGIN]: { readonly autoLoginWithBiometric: boolean } | undefined;
  [sceneNames.NOTIFICATIONS]: { readonly tab: number } | undefined;
  [sceneNames.TERMS_AND_CONDITIONS]: {
    readonly username: string;
    /** The new version, when the customer had accepted an earlier one. */
    readonly lastUpdated: string | null;
  };
};
