// First, so that the splash picture stays until the login is drawn.
import '@/platform/display/splash';
import { registerRootComponent } from 'expo';
import { ZAVMobileApp } from './ZAVMobileApp';

// Written out, so that the bundler leaves the gallery out of what customers get.
registerRootComponent(
  process.env.EXPO_PUBLIC_GALLERY === '1' &&
    process.env.EXPO_OS === 'web' &&
    process.env.EXPO_PUBLIC_PROFILE !== 'production' &&
    globalThis.location.search === '?gallery'
    ? require('./gallery/Gallery').Gallery
    : ZAVMobileApp,
);
