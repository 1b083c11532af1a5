import { useId } from 'react';
import {
  type GestureResponderEvent,
  Pressable as NativePressable,
  type PressableProps as NativeProps,
  StyleSheet,
} from 'react-native';
import { counts } from './finger';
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
  const isStill = useStandstill();
  return (
    <PlainPressable
      {...props}
      disabled={disabled || !isStill}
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

const styles = StyleSheet.create({ waiting: { opacity: 0.5 } });
