import type { PlatformOS } from './platformOS';

export const platformOS: PlatformOS = 'android';
