// First, so that the splash picture stays until the login is drawn.
import '@/platform/display/splash';
import { registerRootComponent } from 'expo';
import { ZAVMobileApp } from './ZAVMobileApp';

// Written out, so that the bundler leaves the gallery out of builds that don't ask for it.
registerRootComponent(
  process.env.EXPO_PUBLIC_GALLERY === '1' && globalThis.location?.search === '?gallery'
    ? require('./gallery/Gallery').Gallery
    : ZAVMobileApp,
);
