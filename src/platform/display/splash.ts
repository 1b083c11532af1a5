import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// Otherwise the splash picture goes with the first drawing, before the first screen has its own picture.
preventAutoHideAsync();

/** The picture shown while the app starts; it stays until it is hidden. */
export const splash = { hide };
