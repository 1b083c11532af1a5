/*
 * Wraps a `ScrollView` and tells its owner whether a good part of the content still lies below.
 * Layout, content size and scrolling each hand one number to `measure`, which joins it with the
 * others and reports only a changed answer. The numbers live in refs, so scrolling by itself
 * renders nothing here. The owner's handlers for the same three events still run, after the
 * measuring.
 */
import { type Ref, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { getHeightPercentage } from '@/shared/theme/layout';

type Props = ScrollViewProps & {
  /** Whether content lies below what shows; told only when it changes. */
  readonly onCanScrollChanged: (canScroll: boolean) => void;
  readonly ref?: Ref<ScrollView>;
};

type Measures = { readonly area?: number; readonly content?: number; readonly scrolled: number };

const nearTheEnd = getHeightPercentage(20);

/** Lets its owner offer a way to the end: `ref.current?.scrollToEnd()`. */
export function ScrollAwareScrollView({ onCanScrollChanged, ...props }: Props) {
  // Undefined until the first report, so that a first `false` is told too.
  const told = useRef<boolean>(undefined);
  const measures = useRef<Measures>({ scrolled: 0 });

  function measure(change: Partial<Measures>) {
    measures.current = { ...measures.current, ...change };
    const { area, content, scrolled } = measures.current;
    // Layout and content size come in separate events; until both are known there is no answer to
    // give.
    if (area === undefined || content === undefined) return;
    // If `nearTheEnd` is 20, an area of 300 scrolled by 290 gives 610: content of 600 counts as
    // ended, content of 700 doesn't.
    const canScroll = area + scrolled + nearTheEnd < content;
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
    />
  );
}
