import { Keyboard, TextInput, type View } from 'react-native';
import { platformOS } from '../platformOS';

// iOS tells it before the keyboard moves, Android only after.
const moment = platformOS === 'ios' ? 'Will' : 'Did';

export function onKeyboardShown(listener: (height: number) => void): () => void {
  const subscription = Keyboard.addListener(`keyboard${moment}Show`, event =>
    listener(event.endCoordinates.height),
  );
  return () => subscription.remove();
}

export function onKeyboardHidden(listener: () => void): () => void {
  const subscription = Keyboard.addListener(`keyboard${moment}Hide`, () => listener());
  return () => subscription.remove();
}

/** True as soon as a field has the focus, while the keyboard is still on its way. */
export const isKeyboardWanted = (): boolean => Boolean(TextInput.State.currentlyFocusedInput());

/** Tells how far down in a view the field with the focus begins, if it is in there. */
export function locateFocusedField(view: View, tell: (top: number) => void): void {
  TextInput.State.currentlyFocusedInput()?.measureLayout(view, (_left, top) => tell(top));
}

export function dismissKeyboard(): void {
  Keyboard.dismiss();
}
