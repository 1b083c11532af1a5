import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { PhoneFrame } from '@/platform/display/PhoneFrame';
import { KeyboardRoot } from '@/platform/keyboard/KeyboardRoot';
import { isDeviceRooted } from '@/platform/security/integrity';
import { setRootedStatus } from '@/state/actions/global/global';
import { createAppStore } from '@/state/store';
import { AppRouter } from './AppRouter';

function openStore() {
  const store = createAppStore();
  store.dispatch(setRootedStatus(isDeviceRooted()));
  return store;
}

export function ZAVMobileApp() {
  // Android may draw the app anew in the same process, where another customer may then log in.
  const [store] = useState(openStore);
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
