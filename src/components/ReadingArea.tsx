import { useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type Props = Omit<ScrollViewProps, 'onLayout' | 'onContentSizeChange'>;

/** Scrolls what may hold no control: while there is more than shows, a keyboard can reach it too. */
export function ReadingArea(props: Props) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const hasMore = contentHeight > height + 1;

  return (
    <ScrollView
      {...props}
      tabIndex={hasMore ? 0 : undefined}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, content) => setContentHeight(content)}
    />
  );
}
