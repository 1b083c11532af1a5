import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type Props = Omit<ScrollViewProps, 'onLayout' | 'onContentSizeChange'>;

/** Scrolls what may hold no control: while there is more than shows, a keyboard can reach it too. */
export function ReadingArea(props: Props) {
  const [height, setHeight] = useState<number>();
  const [contentHeight, setContentHeight] = useState(0);
  const hasMore = height !== undefined && contentHeight > height + 1;

  // Text may end neatly at the edge: Android keeps its bar in view, iOS can only show it for a moment.
  const area = useRef<ScrollView>(null);
  useEffect(() => {
    if (hasMore) area.current?.flashScrollIndicators();
  }, [hasMore]);

  return (
    <ScrollView
      {...props}
      ref={area}
      persistentScrollbar
      tabIndex={hasMore ? 0 : undefined}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, content) => setContentHeight(content)}
    />
  );
}
