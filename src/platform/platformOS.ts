import { Platform } from 'react-native';

export type PlatformOS = 'ios' | 'android';

/** The only two systems the app tells apart. */
export const platformOS: PlatformOS = Platform.OS === 'ios' ? 'ios' : 'android';
