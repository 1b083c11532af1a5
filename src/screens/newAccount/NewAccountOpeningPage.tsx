/*
 * Lays out a step of the account opening: a header area, a long scrolling page with the step's own
 * content, and a footer with one button to go on. The step decides when that button is enabled and
 * what it does; this frame holds only whether the header casts a shadow, which follows the scroll
 * position.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DualButtons } from '@/components/buttons/DualButtons';
import type { PressHandler } from '@/components/buttons/useSinglePress';
import { Container } from '@/components/Container';
import { LongPage, type LongPageHandle } from '@/components/scrolling/LongPage';
import { PAGE_MARGIN } from '@/shared/theme/theme';

type Props = {
  readonly isNextButtonEnabled: boolean;
  /**
   * Goes to the footer button, which is disabled as long as `isNextButtonEnabled` is false. The
   * frame does no checking of its own.
   */
  readonly onSubmit: PressHandler;
  readonly nextButtonText?: string;
  readonly children: ReactNode;
  /**
   * Handed on to the scrolling page, so that a step can move it, as the account details do when
   * they scroll to the end.
   */
  readonly ref?: Ref<LongPageHandle>;
};

/** The frame of all four steps. */
export function NewAccountOpeningPage({
  isNextButtonEnabled,
  onSubmit,
  nextButtonText = 'Next',
  children,
  ref,
}: Props) {
  // Set on each scroll event, but React skips the new render while the value stays the same, so
  // the page renders again only when the offset crosses 6: at 6 there is no shadow, at 7 there is.
  const [isHeaderShadowVisible, setIsHeaderShadowVisible] = useState(false);

  return (
    <Container showHeaderArea showHeaderAreaShadow={isHeaderShadowVisible}>
      <LongPage
        ref={ref}
        onScroll={({ nativeEvent }) => setIsHeaderShadowVisible(nativeEvent.contentOffset.y > 6)}
        footer={
          <DualButtons
            leftButton={{
              text: nextButtonText,
              isDisabled: !isNextButtonEnabled,
              onPress: onSubmit,
            }}
          />
        }
      >
        <View style={styles.content}>{children}</View>
      </LongPage>
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: PAGE_MARGIN, paddingBottom: 0 },
});
