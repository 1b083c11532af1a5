/*
 * Lays out one or two `Button`s as a page foot, taking their size and the vertical margin from
 * `usePageFoot`. At normal text size they share a row; with large text they are stacked.
 */
import { StyleSheet, View } from 'react-native';
import { PAGE_MARGIN, pageFoot } from '@/shared/theme/theme';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { Button, type ButtonVariant } from './Button';
import { usePageFoot } from './usePageFoot';
import type { PressHandler } from './useSinglePress';

/**
 * `text` is also the React key, so two buttons shown together need different texts.
 */
type ButtonRecord = {
  readonly text: string;
  readonly variant?: ButtonVariant;
  readonly onPress: PressHandler;
  readonly isDisabled?: boolean;
};

type Props = {
  readonly leftButton: ButtonRecord;
  readonly rightButton?: ButtonRecord | undefined;
};

/** The foot of a screen: one button over its whole width, or two side by side. */
export function DualButtons({ leftButton, rightButton }: Props) {
  // Without a width each `Button` stretches, so two of them split the row evenly and a single one
  // fills it. In a column each is given '100%' instead.
  const isTextLarge = useIsTextLarge();
  const { size, margin } = usePageFoot();
  return (
    <View style={[styles.footer, { paddingVertical: margin }, isTextLarge && styles.stacked]}>
      {[leftButton, rightButton].map(
        button =>
          button && (
            <Button
              key={button.text}
              {...button}
              disabled={button.isDisabled}
              size={size}
              width={isTextLarge ? '100%' : undefined}
            />
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { ...pageFoot, flexDirection: 'row', gap: PAGE_MARGIN },
  stacked: { flexDirection: 'column', gap: 10 },
});
