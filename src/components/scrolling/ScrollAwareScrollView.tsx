/*
 * Works out whether content lies below what shows, and tells the owner when the answer changes.
 * Layout, content size, scrolling and the footer's layout each report their part to `measure`,
 * which keeps them in a ref, so that scrolling alone causes no render here. The owner's own
 * handlers for these events are called afterwards.
 */
import { type ReactNode, type Ref, useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { getHeightPercentage } from '@/shared/theme/layout';

type Props = ScrollViewProps & {
  /** Whether content lies below what shows; told only when it changes. */
  readonly onCanScrollChanged: (canScroll: boolean) => void;
  /** Follows the content. With half of it in view the end is reached, so nothing need cover it. */
  readonly footer?: ReactNode;
  readonly ref?: Ref<ScrollView>;
};

/**
 * `area` and `content` are missing until their first event, which may come in either order.
 */
type Measures = {
  readonly area?: number;
  readonly content?: number;
  readonly footerHeight: number;
  readonly scrolled: number;
};

const nearTheEnd = getHeightPercentage(20);

/** Lets its owner offer a way to the end: `ref.current?.scrollToEnd()`. */
export function ScrollAwareScrollView({ onCanScrollChanged, footer, children, ...props }: Props) {
  // Undefined at first, so that the first answer is told even when it is false.
  const told = useRef<boolean>(undefined);
  const measures = useRef<Measures>({ footerHeight: 0, scrolled: 0 });

  function measure(change: Partial<Measures>) {
    measures.current = { ...measures.current, ...change };
    const { area, content, footerHeight, scrolled } = measures.current;
    if (area === undefined || content === undefined) return;
    // What is left below must exceed the larger of the two margins. If half of a footer of 400 is
    // the larger, an area of 600 with 1000 of content reaches its end at a scroll of 200.
    const canScroll = area + scrolled + Math.max(nearTheEnd, footerHeight / 2) < content;
    if (canScroll === told.current) return;
    told.current = canScroll;
    onCanScrollChanged(canScroll);
  }

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      scrollEventThrottle={16}
      onContentSizeChange={(width, height) => {
        measure({ content: height });
        props.onContentSizeChange?.(width, height);
      }}
      onLayout={event => {
        measure({ area: event.nativeEvent.layout.height });
        props.onLayout?.(event);
      }}
      onScroll={event => {
        measure({ scrolled: event.nativeEvent.contentOffset.y });
        props.onScroll?.(event);
      }}
    >
      {children}
      {footer && (
        <View
          style={styles.footer}
          onLayout={event => measure({ footerHeight: event.nativeEvent.layout.height })}
        >
          {footer}
        </View>
      )}
    </ScrollView>
  );
}

/**
 * The auto margin pushes the footer to the foot of a short page, provided the content container
 * grows to fill it.
 */
const styles = StyleSheet.create({ footer: { marginTop: 'auto' } });
