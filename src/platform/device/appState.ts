import { AppState } from 'react-native';

export type AppStateName = 'active' | 'inactive' | 'background';

const isName = (state: string): state is AppStateName =>
  ['active', 'inactive', 'background'].includes(state);

/** Tells when the app comes to the front and leaves it; in a browser, when its tab does. */
export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (isName(state)) listener(state);
  });
  return () => subscription.remove();
}

/** Acts once the customer is in the app: at once, unless they have gone to another. */
export function onceInFront(act: () => void) {
  if (AppState.currentState !== 'background') return act();
  const stopListening = onAppStateChange(state => {
    if (state !== 'active') return;
    stopListening();
    act();
  });
}
