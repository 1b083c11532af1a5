import { StatusBar } from 'expo-status-bar';
import { Provider } from 'react-redux';
import { KeyboardRoot } from '../platform/keyboard';
import { PhoneFrame } from '../platform/PhoneFrame';
import { createAppStore } from '../state/store';
import { AppRouter } from './AppRouter';
import { startUp } from './startUp';

const store = createAppStore();
startUp(store.dispatch);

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
