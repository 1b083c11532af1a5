import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import { card } from '@/shared/theme/theme';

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
    <Touchable role="button" aria-label={label} onPress={press} style={[styles.card, style]}>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...card.raised, ...card.content, gap: 15 },
});
