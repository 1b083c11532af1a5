import type { splash as Splash } from './splash';

export const splash: typeof Splash = { hide() {} };
