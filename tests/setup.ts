import { configure, fireEvent } from '@testing-library/react-native';

// A busy machine needs longer than the usual second until something appears.
configure({ asyncUtilTimeout: 20_000 });

// Without a place and a time, as from a screen reader, no press is the second half of another.
const { press } = fireEvent;
fireEvent.press = (element, event = { nativeEvent: {} }) => press(element, event);

// The app's own storage runs in tests as it is; only the phone's disk below it is played.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// The browser's twins of the device listen to their page: `dispatchEvent(new Event('popstate'))` presses back.
const page = new EventTarget();
Object.assign(globalThis, {
  addEventListener: page.addEventListener.bind(page),
  removeEventListener: page.removeEventListener.bind(page),
  dispatchEvent: page.dispatchEvent.bind(page),
  history: { state: null, pushState() {} },
});
