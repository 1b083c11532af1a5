import type { ViewProps } from 'react-native';

export type MouseSwipe = (onSwipe: (step: 1 | -1) => void) => Pick<ViewProps, 'onPointerDown'>;

/** Props with which a mouse turns pages as a finger does. On a phone the list sees to that itself. */
export const mouseSwipe: MouseSwipe = () => ({});
