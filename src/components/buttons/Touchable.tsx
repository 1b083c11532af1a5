import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ACTIVE_OPACITY } from '@/shared/theme/theme';

type Props = Omit<PressableProps, 'style'> & { readonly style?: StyleProp<ViewStyle> };

/** A `Pressable` that dims under the finger. */
export const Touchable = ({ style, ...pressable }: Props) => (
  <Pressable {...pressable} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({ pressed: { opacity: ACTIVE_OPACITY } });
