import {
  AppState,
  type AppStateStatus,
  BackHandler,
  DeviceEventEmitter,
  Keyboard,
  Linking,
} from 'react-native';

/** Those who listen to the phone at present. */
export const listeners = new Set<{ readonly event: string }>();

type Hear = (...news: never[]) => unknown;

/** Subscribes in the same way, and notes the listener until it is removed. */
const noted =
  <Event extends string, Listener extends Hear>(
    subscribe: (event: Event, listener: Listener) => { remove(): void },
  ) =>
  (event: Event, listener: Listener) => {
    const subscription = subscribe(event, listener);
    const entry = { event };
    listeners.add(entry);
    return {
      remove() {
        listeners.delete(entry);
        subscription.remove();
      },
    };
  };

// React Native's own stand-in never tells that the app was left.
const onMove = (_: string, listener: (state: AppStateStatus) => void) =>
  DeviceEventEmitter.addListener('appStateDidChange', listener);

export function noteListeners() {
  Object.assign(AppState, { addEventListener: noted(onMove) });
  Object.assign(Linking, { addEventListener: noted(Linking.addEventListener) });
  Object.assign(BackHandler, { addEventListener: noted(BackHandler.addEventListener) });
  Object.assign(Keyboard, { addListener: noted(Keyboard.addListener.bind(Keyboard)) });
}
