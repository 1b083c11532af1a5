import { Dimensions } from 'react-native';

export type Size = { width: number; height: number };

const { width, height } = Dimensions.get('window');

/** The space the app draws in. Read once: the app never turns, and a moving size would redraw it all. */
export const dimensions: Size = { width, height };
