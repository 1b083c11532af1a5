import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { doublePress } from './doublePress';

type Props = {
  readonly onPress: (() => void) | undefined;
  readonly style?: StyleProp<ViewStyle>;
};

/** All around an overlay's content, where the second half of the double press may land that opened it. */
export function Outside({ onPress, style }: Props) {
  const [openedAt] = useState(Date.now);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => Date.now() - openedAt > doublePress && onPress?.()}
      style={[styles.area, style]}
    />
  );
}

const styles = StyleSheet.create({
  // A double press there would mark a browser's whole page.
  area: { ...StyleSheet.absoluteFill, cursor: 'auto', userSelect: 'none' },
});
