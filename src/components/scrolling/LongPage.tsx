import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { isKeyboardWanted } from '@/platform/keyboard/keyboard';
import { palette } from '@/shared/theme/palette';
import { ScrollToPositionButton } from '../buttons/ScrollToPositionButton';
import { useKeyboardHeight } from '../useKeyboardHeight';
import { ScrollAwareScrollView } from './ScrollAwareScrollView';
import { useScrollAlong } from './useScrollAlong';

export type LongPageHandle = {
  readonly scrollToEnd: () => void;
  /** Brings a height of the content to the top, as far as the page reaches. */
  readonly scrollTo: (y: number) => void;
  /** The same along with an accordion's card that begins to grow. */
  readonly scrollAlong: (y: number) => void;
};

type Props = ScrollViewProps & {
  /** Follows the content, and stands at the foot of a page that is short. */
  readonly footer?: ReactNode;
  /** The page's ground as "#rrggbb", into which the content fades behind the round button. */
  readonly groundColor?: string;
  /** How much of the page lies behind the phone's own controls. */
  readonly footInset?: number;
  readonly ref?: Ref<LongPageHandle>;
};

/**
 * The frame of a long form or text: it fills its parent, scrolls, and makes room for the keyboard.
 * While more lies below, a round button leads to the end, where the footer is.
 */
export function LongPage({
  groundColor = palette.white.eef2f4,
  footInset,
  ref,
  contentContainerStyle,
  ...scrolling
}: Props) {
  const page = useRef<ScrollView>(null);
  const [canScroll, setCanScroll] = useState(false);
  // Android keeps the field that is typed in at the page's foot, where the round button would hide it.
  const isTyping = useKeyboardHeight() > 0;
  const scrollToEnd = () => page.current?.scrollToEnd();
  const scrolled = useRef(0);
  const shownHeight = useRef(0);
  const scrollAlong = useScrollAlong(page, scrolled);
  useImperativeHandle(ref, () => ({
    scrollToEnd,
    scrollTo: y => page.current?.scrollTo({ y }),
    scrollAlong,
  }));

  return (
    <View style={styles.frame}>
      <ScrollAwareScrollView
        automaticallyAdjustKeyboardInsets
        {...scrolling}
        ref={page}
        onCanScrollChanged={setCanScroll}
        onLayout={event => {
          const { height } = event.nativeEvent.layout;
          const lost = shownHeight.current - height;
          shownHeight.current = height;
          // A message would push the button out at the foot; beside a keyboard the field matters more.
          if (lost > 0 && !canScroll && !isKeyboardWanted()) {
            page.current?.scrollTo({ y: scrolled.current + lost });
          }
          scrolling.onLayout?.(event);
        }}
        onScroll={event => {
          scrolled.current = event.nativeEvent.contentOffset.y;
          scrolling.onScroll?.(event);
        }}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
      {canScroll && !isTyping && (
        <ScrollToPositionButton
          bottom
          footInset={footInset}
          gradientColor={groundColor}
          onPress={scrollToEnd}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1 },
});
