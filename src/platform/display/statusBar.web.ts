/** A browser has none: the bundler gives it this file in place of `expo-status-bar`. */
export const StatusBar = () => null;
