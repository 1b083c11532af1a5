import type { StyleProp, ViewStyle } from 'react-native';
import { ACTIVE_OPACITY } from '@/shared/theme/theme';
import { Pressable, type PressableProps } from './Pressable';

type Props = Omit<PressableProps, 'style'> & {
  readonly style?: StyleProp<ViewStyle>;
  readonly activeOpacity?: number;
};

/** A `Pressable` that dims under the finger. */
export const Touchable = ({ style, activeOpacity = ACTIVE_OPACITY, ...pressable }: Props) => (
  <Pressable
    {...pressable}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);
