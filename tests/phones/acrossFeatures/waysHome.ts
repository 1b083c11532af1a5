import type { App } from '../App';
import { findControl, findTexts } from '../onScreen';

export const isHome = () => findControl('Log Out') !== undefined;

/** Leaves scene after scene by the same step, and says yes wherever the app asks. */
const leavingBy = (step: (app: App) => Promise<void>) => async (app: App) => {
  for (let steps = 0; steps < 6 && !isHome(); steps += 1) {
    await step(app);
    if (findTexts('Are you sure')[0]) await app.press('Yes');
  }
  await app.sees(', Marlon');
};

export const backOut = leavingBy(app => app.goBack());

/** By the header's cross, and by its arrow where it has none. */
export const close = leavingBy(app => app.press(findControl('Close') ? 'Close' : 'Back'));
