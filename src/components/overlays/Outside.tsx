import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from '../buttons/Pressable';

type Props = Pick<PressableProps, 'deliberate'> & {
  readonly onPress: (() => void) | undefined;
  readonly style?: StyleProp<ViewStyle>;
};

/** All around an overlay's content. */
export const Outside = ({ style, ...press }: Props) => (
  <Pressable accessible={false} tabIndex={-1} {...press} style={[styles.area, style]} />
);

const styles = StyleSheet.create({
  // A double press there would mark a browser's whole page.
  area: { ...StyleSheet.absoluteFill, cursor: 'auto', userSelect: 'none' },
});
