import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '../buttons/Pressable';

type Props = {
  readonly onPress: (() => void) | undefined;
  readonly style?: StyleProp<ViewStyle>;
};

/** All around an overlay's content. */
export const Outside = ({ onPress, style }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.area, style]} />
);

const styles = StyleSheet.create({
  // A double press there would mark a browser's whole page.
  area: { ...StyleSheet.absoluteFill, cursor: 'auto', userSelect: 'none' },
});
