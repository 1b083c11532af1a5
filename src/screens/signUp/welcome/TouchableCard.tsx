import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { useSinglePress } from '@/components/useSinglePress';
import { ACTIVE_OPACITY, card } from '@/shared/theme/theme';

type Props = {
  /** Else it is called by its words. */
  readonly label?: string;
  readonly onPress: () => void;
  readonly style: ViewStyle;
  readonly children: ReactNode;
};

/** A white card that is one button, with a picture and its words inside. */
export function TouchableCard({ label, onPress, style, children }: Props) {
  const press = useSinglePress(onPress);
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={press}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...card.default, ...card.shape.roundedSquare, ...card.shadow, ...card.content, gap: 15 },
  pressed: { opacity: ACTIVE_OPACITY },
});
