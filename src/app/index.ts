// First, so that the splash picture stays until the login is drawn.
import '@/platform/display/splash';
import { registerRootComponent } from 'expo';

const showsGallery =
  process.env.EXPO_PUBLIC_GALLERY === '1' && globalThis.location?.search === '?gallery';

if (showsGallery) {
  import('./gallery/Gallery').then(({ Gallery }) => registerRootComponent(Gallery));
} else {
  registerRootComponent(require('./ZAVMobileApp').ZAVMobileApp);
}
