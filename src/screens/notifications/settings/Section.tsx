/*
 * Draws one block of the settings card: a head with the icon, the words and the control in a row,
 * and any children below it across the full width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Separator';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { card, text } from '@/shared/theme/theme';

type Props = {
  readonly testID: string;
  readonly header: string;
  readonly note: string;
  /**
   * Left out, it counts as false and a separator is drawn above the block.
   */
  readonly isFirst?: boolean;
  readonly icon?: ReactNode;
  /** Stands at the end of the words. */
  readonly control?: ReactNode;
  readonly children?: ReactNode;
};

export function Section({ testID, header, note, isFirst, icon, control, children }: Props) {
  // Large letters need the width, so the icon gives way to the words while the control stays.
  const isTextLarge = useIsTextLarge();
  return (
    <View testID={testID}>
      {!isFirst && <Separator />}
      <View style={styles.head}>
        {!isTextLarge && icon}
        <View style={styles.words}>
          <Text role="heading" style={card.text.primary}>
            {header}
          </Text>
          <Text style={text.body.secondary.grey}>{note}</Text>
        </View>
        {control}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
});
