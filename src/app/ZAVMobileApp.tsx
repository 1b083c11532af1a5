import { StatusBar } from 'expo-status-bar';
import { Provider } from 'react-redux';
import { PhoneFrame } from '@/platform/display/PhoneFrame';
import { KeyboardRoot } from '@/platform/keyboard/KeyboardRoot';
import { isDeviceRooted } from '@/platform/security/integrity';
import { setRootedStatus } from '@/state/actions/global/global';
import { createAppStore } from '@/state/store';
import { AppRouter } from './AppRouter';

const store = createAppStore();
store.dispatch(setRootedStatus(isDeviceRooted()));

export function ZAVMobileApp() {
  return (
    <PhoneFrame>
      <KeyboardRoot>
        <StatusBar style="light" />
        <Provider store={store}>
          <AppRouter />
        </Provider>
      </KeyboardRoot>
    </PhoneFrame>
  );
}
