import { LinearGradient } from 'expo-linear-gradient';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { color, iconSize } from '@/shared/theme/theme';

type Props = Omit<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll'> & {
  /** What lies behind it, as "#rrggbb": its foot fades into that while more lies below. */
  readonly groundColor?: string;
  readonly ref?: RefObject<ScrollView | null>;
};

/** Scrolls what may hold no control: while there is more than shows, a keyboard can reach it too. */
export function ReadingArea({ groundColor = color.light, style, ref, ...props }: Props) {
  const ownRef = useRef<ScrollView>(null);
  const area = ref ?? ownRef;
  const measures = useRef({ height: Number.POSITIVE_INFINITY, content: 0, scrolled: 0 });
  const [isLong, setIsLong] = useState(false);
  const [hasMore, setHasMore] = useState(false);

  function measure(change: Partial<typeof measures.current>) {
    measures.current = { ...measures.current, ...change };
    const { height, content, scrolled } = measures.current;
    setIsLong(content > height + 1);
    setHasMore(content > height + scrolled + 5);
  }

  // Android keeps its bar in view, iOS can only show it for a moment.
  useEffect(() => {
    if (isLong) area.current?.flashScrollIndicators();
  }, [isLong, area]);

  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        persistentScrollbar
        {...props}
        ref={area}
        tabIndex={isLong ? 0 : undefined}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => measure({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => measure({ content })}
        onScroll={({ nativeEvent }) => measure({ scrolled: nativeEvent.contentOffset.y })}
      />
      {hasMore && (
        <LinearGradient
          colors={[`${groundColor}00`, groundColor]}
          // The words end above the arrow.
          locations={[0, 0.6]}
          style={styles.fade}
        >
          {/* The fade alone can't be seen where it falls on an empty line. */}
          <images.downArrowBlue width={iconSize.small} height={iconSize.small} />
        </LinearGradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 45,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});
