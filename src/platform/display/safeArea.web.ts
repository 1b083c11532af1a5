import { createContext, useContext } from 'react';

// A browser keeps its own controls off the page: the bundler gives it this file in place of
// `react-native-safe-area-context`.
export const SafeAreaInsetsContext = createContext({ top: 0, right: 0, bottom: 0, left: 0 });
export const useSafeAreaInsets = () => useContext(SafeAreaInsetsContext);
