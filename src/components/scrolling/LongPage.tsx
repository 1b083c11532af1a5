import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { palette } from '@/shared/theme/palette';
import { ScrollToPositionButton } from '../buttons/ScrollToPositionButton';
import { ScrollAwareScrollView } from './ScrollAwareScrollView';

export type LongPageHandle = {
  readonly scrollToEnd: () => void;
  /** Brings a height of the content to the top, as far as the page reaches. */
  readonly scrollTo: (y: number) => void;
};

type Props = ScrollViewProps & {
  /** Follows the content, and stands at the foot of a page that is short. */
  readonly footer?: ReactNode;
  /** The page's ground as "#rrggbb", into which the content fades behind the round button. */
  readonly groundColor?: string;
  readonly ref?: Ref<LongPageHandle>;
};

/**
 * The frame of a long form or text: it fills its parent, scrolls, and makes room for the keyboard.
 * While more lies below, a round button leads to the end, where the footer is.
 */
export function LongPage({
  groundColor = palette.white.eef2f4,
  ref,
  contentContainerStyle,
  ...scrolling
}: Props) {
  const page = useRef<ScrollView>(null);
  const [canScroll, setCanScroll] = useState(false);
  const scrollToEnd = () => page.current?.scrollToEnd();
  useImperativeHandle(ref, () => ({ scrollToEnd, scrollTo: y => page.current?.scrollTo({ y }) }));

  return (
    <View style={styles.frame}>
      <ScrollAwareScrollView
        automaticallyAdjustKeyboardInsets
        {...scrolling}
        ref={page}
        onCanScrollChanged={setCanScroll}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
      {canScroll && (
        <ScrollToPositionButton bottom gradientColor={groundColor} onPress={scrollToEnd} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1 },
});
