import { useId } from 'react';
import {
  type GestureResponderEvent,
  Pressable as NativePressable,
  type PressableProps as NativeProps,
  type NativeTouchEvent,
  StyleSheet,
} from 'react-native';
import { useStandstill } from './useStandstill';

export type PressableProps = NativeProps & {
  /** It folds, switches or removes: the second half of a double press would undo or repeat that. */
  readonly once?: boolean;
  /** It moves money, or leads away from what became of it: it waits until it has stood still for a second. */
  readonly deliberate?: boolean | undefined;
};

/**
 * Everything is pressed through this one. The second half of a double press counts only for the
 * control that took the first, never for what has come up in its place.
 */
export const Pressable = ({ deliberate, ...props }: PressableProps) =>
  deliberate ? <DeliberatePressable {...props} /> : <PlainPressable {...props} />;

const PlainPressable = ({ once, onPress, ...props }: PressableProps) => (
  <NativePressable {...props} onPress={usePress(onPress, once)} />
);

function DeliberatePressable({ disabled, style, ...props }: PressableProps) {
  const { isStill, waitAnew } = useStandstill();
  return (
    <PlainPressable
      {...props}
      disabled={disabled || !isStill}
      onTouchStart={isStill ? undefined : waitAnew}
      style={state => [
        typeof style === 'function' ? style(state) : style,
        !isStill && styles.waiting,
      ]}
    />
  );
}

/** For words that are pressed within a text. */
export function usePress(onPress: NativeProps['onPress'], once = false) {
  const control = useId();
  return (event: GestureResponderEvent) => {
    if (counts({ control, once, touch: event.nativeEvent })) onPress?.(event);
  };
}

/** So many milliseconds lie between the two halves of a double press at most, */
export const doublePress = 300;
/** and so many for older people, whom something that folds or moves under the finger would lead astray, */
const slowDoublePress = 500;
/** and so many points. The closest of the app's controls, a pager's dots, lie 24 apart. */
const reach = 20;

type Press = {
  readonly control: string;
  readonly once: boolean;
  /** A browser's keyboard presses without one. */
  readonly touch: NativeTouchEvent | undefined;
};

let latest: Press | undefined;

function counts(press: Press): boolean {
  if (latest && isSecondHalf(press, latest)) {
    if (press.once || press.control !== latest.control) return false;
  }
  latest = press;
  return true;
}

/** A browser counts the clicks by itself. What a screen reader presses has no place. */
function isSecondHalf({ touch }: Press, { touch: first, once }: Press): boolean {
  if (!touch || !first) return false;
  if ('detail' in touch) return Number(touch.detail) > 1;
  return (
    touch.timestamp - first.timestamp <= (once ? slowDoublePress : doublePress) &&
    Math.hypot(touch.pageX - first.pageX, touch.pageY - first.pageY) <= reach
  );
}

// A browser lets touches through what is disabled, and nobody would hear of them.
const styles = StyleSheet.create({ waiting: { opacity: 0.5, pointerEvents: 'auto' } });
