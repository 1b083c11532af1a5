import type { ViewStyle } from 'react-native';

/** Cuts off what reaches beyond a view, for good. */
export const clipped: ViewStyle = { overflow: 'hidden' };
