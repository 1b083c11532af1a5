import { StatusBar } from 'expo-status-bar';
import { Provider } from 'react-redux';
import { isDeviceRooted } from '../platform/integrity';
import { KeyboardRoot } from '../platform/keyboard';
import { PhoneFrame } from '../platform/PhoneFrame';
import { setRootedStatus } from '../state/actions/global/global';
import { createStartingStore } from '../state/startingStore';
import { AppRouter } from './AppRouter';

const store = createStartingStore();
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
