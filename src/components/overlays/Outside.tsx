import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useDeliberatePress } from './useDeliberatePress';

type Props = {
  readonly onPress: (() => void) | undefined;
  readonly style?: StyleProp<ViewStyle>;
};

/** All around an overlay's content. */
export function Outside({ onPress, style }: Props) {
  const press = useDeliberatePress(onPress);
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={press} style={[styles.area, style]} />
  );
}

const styles = StyleSheet.create({
  // A double press there would mark a browser's whole page.
  area: { ...StyleSheet.absoluteFill, cursor: 'auto', userSelect: 'none' },
});
