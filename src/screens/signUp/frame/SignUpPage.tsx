/*
 * Frames one step of the enrolment: a ring and headings, the step's own fields, and one or two
 * buttons under the scrolling part. The step passes in its fields and its validity, and the page
 * handles what steps have in common. It watches the height of the scroll view to tell when a
 * keyboard has taken room, and then brings the focused field up. A press on the next button first
 * clears the traces of the last attempt, then closes the keyboard, and then runs the step's
 * onSubmit.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DualButtons } from '@/components/buttons/DualButtons';
import type { PressHandler } from '@/components/buttons/useSinglePress';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { dismissKeyboard, locateFocusedField } from '@/platform/keyboard/keyboard';
import { PAGE_MARGIN, text } from '@/shared/theme/theme';
import type { RingValues } from '@/shared/types/signUp';
import { CircularProgressBar } from './CircularProgressBar';
import { SignUpGround } from './SignUpGround';
import { useFreshAttempt } from './useFreshAttempt';

type HeaderProps = RingValues & {
  readonly headerTitle: string;
  readonly headerSubTitle: string;
};

type Props = HeaderProps & {
  readonly children: ReactNode;
  readonly onSubmit: PressHandler;
  /** Of both buttons. */
  readonly isNextButtonEnabled: boolean;
  readonly nextButtonText?: string;
  /**
   * Its onPress is handed to the button as it is, so it neither closes the keyboard nor clears an
   * earlier error, as the next button does.
   */
  readonly additionalButton?: { readonly text: string; readonly onPress: PressHandler };
  /**
   * For steps whose content grows while they are open, where the newest part would otherwise
   * appear below the visible area.
   */
  readonly shouldScrollToEndOnContentSizeChange?: boolean;
};

/**
 * Kept free above the focused field when it is scrolled up, so that its label stays in view.
 */
const labelRoom = 40;

/** One step of the enrolment. Its heading scrolls with it, so that a keyboard leaves room for the fields. */
export function SignUpPage({
  children,
  onSubmit,
  isNextButtonEnabled,
  nextButtonText = 'Next',
  additionalButton,
  shouldScrollToEndOnContentSizeChange = false,
  ...header
}: Props) {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // A ref and not state, since a new height needs no render. Starting at 0, it keeps the first
  // layout from counting as a shrinking one.
  const lastHeight = useRef(0);
  const isDisabled = !isNextButtonEnabled;

  // Beside a keyboard the field goes to the top, so that its rules and faults show under it.
  function fitInto(height: number) {
    // Only a loss of height scrolls. Going from 600 to 350 with the focused field at 220 scrolls
    // to 220 - 40 = 180; going back to 600 leaves the page where it is.
    if (height < lastHeight.current && content.current) {
      locateFocusedField(content.current, top => page.current?.scrollTo({ y: top - labelRoom }));
    }
    // Recorded on growth too, or the next keyboard would be measured against the shrunken height
    // and go unnoticed.
    lastHeight.current = height;
  }

  // Passes on what onSubmit returns, so that a step's promise, such as that of a card check,
  // reaches the caller of the press.
  const submit = useFreshAttempt(() => {
    dismissKeyboard();
    return onSubmit();
  });

  return (
    <SignUpGround showBackgroundGraphics>
      <AboveKeyboard style={styles.room}>
        <ScrollView
          ref={page}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onLayout={({ nativeEvent }) => fitInto(nativeEvent.layout.height)}
          onContentSizeChange={() => {
            if (shouldScrollToEndOnContentSizeChange) page.current?.scrollToEnd();
          }}
        >
          <View ref={content} style={styles.content}>
            <SignUpHeader {...header} />
            {children}
          </View>
        </ScrollView>
        <DualButtons
          leftButton={{ text: nextButtonText, onPress: submit, isDisabled }}
          rightButton={additionalButton && { ...additionalButton, isDisabled }}
        />
      </AboveKeyboard>
    </SignUpGround>
  );
}

function SignUpHeader({ headerTitle, headerSubTitle, startValue, progress }: HeaderProps) {
  // Large text puts the titles under the ring instead of beside it, where they would have too
  // little width.
  const isTextLarge = useIsTextLarge();
  return (
    <View style={[styles.header, !isTextLarge && styles.sideBySide]}>
      <CircularProgressBar startValue={startValue} progress={progress} />
      <View style={styles.titles}>
        <Text role="heading" style={text.title.tertiary.dark}>
          {headerTitle}
        </Text>
        <Text style={text.body.secondary.dark}>{headerSubTitle}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  content: { paddingHorizontal: PAGE_MARGIN, paddingTop: 10, paddingBottom: 20 },
  header: { gap: 12, marginBottom: 25 },
  sideBySide: { flexDirection: 'row', alignItems: 'center' },
  titles: { flexShrink: 1, gap: 8 },
});
