import { Children, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/display/dimensions';
import { mouseSwipe } from '@/platform/display/mouseSwipe';
import { useTransition } from '../motion/useTransition';
import { type DotsLook, PagerDots } from './PagerDots';
import { usePagePosition } from './usePagePosition';

type Props = DotsLook & {
  readonly children: readonly ReactNode[];
  readonly index: number;
  readonly onIndexChange: (index: number) => void;
  /** What a page is called aloud: "Receipt" gives "Receipt 2 of 3". */
  readonly pageName: string;
  readonly width?: number;
  /** Narrower than the pager, a page rests in the middle and its neighbours peep in. */
  readonly pageWidth?: number;
  /** Without it only the owner turns the pages. */
  readonly scrollEnabled?: boolean;
  /** Turns by itself after so many milliseconds, up to the last page or until it is first touched. */
  readonly turnsEvery?: number;
};

/**
 * Pages side by side, one for each child, with a dot for each under them.
 * The owner keeps the index: a swipe or a dot asks for another, and the pager moves to whichever it is given.
 */
export function Pager({
  children,
  index,
  onIndexChange,
  pageName,
  width: ownWidth,
  pageWidth: ownPageWidth,
  scrollEnabled = true,
  turnsEvery,
  ...dotsLook
}: Props) {
  const window = useDimensions();
  const width = ownWidth ?? window.width;
  const pageWidth = ownPageWidth ?? width;
  const count = children.length;
  const position = usePagePosition({ index, count, pageWidth, onIndexChange });
  const [wasTouched, setWasTouched] = useState(false);
  const touch = () => setWasTouched(true);
  const margin = (width - pageWidth) / 2;

  useTurning(index, wasTouched || index >= count - 1 ? undefined : turnsEvery, onIndexChange);

  function choose(page: number) {
    touch();
    if (scrollEnabled && page !== index && page >= 0 && page < count) onIndexChange(page);
  }

  return (
    <View onTouchStart={touch} {...mouseSwipe(step => choose(index + step))} style={{ width }}>
      <ScrollView
        {...position}
        horizontal
        role="group"
        aria-label={`${pageName} ${index + 1} of ${count}`}
        tabIndex={scrollEnabled ? 0 : -1}
        onFocus={touch}
        scrollEnabled={scrollEnabled}
        // Phones stop at every interval, browsers at every child.
        snapToInterval={pageWidth}
        pagingEnabled
        disableIntervalMomentum
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.list}
        contentContainerStyle={{ paddingRight: 2 * margin }}
      >
        {Children.map(children, (content, page) => (
          <Page isShown={page === index} width={pageWidth} margin={margin}>
            {content}
          </Page>
        ))}
      </ScrollView>
      {count > 1 && (
        <PagerDots
          {...dotsLook}
          count={count}
          index={index}
          pageName={pageName}
          onChoose={scrollEnabled ? choose : undefined}
        />
      )}
    </View>
  );
}

function useTurning(index: number, delay: number | undefined, turnTo: (index: number) => void) {
  const turn = useEffectEvent(turnTo);
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(() => turn(index + 1), delay);
    return () => clearTimeout(timer);
  }, [index, delay]);
}

type PageProps = {
  readonly isShown: boolean;
  readonly width: number;
  readonly margin: number;
  readonly children: ReactNode;
};

function Page({ isShown, width, margin, children }: PageProps) {
  const scale = useTransition(isShown ? 1 : 0.9, 200);
  return (
    // Moved, not padded, so that a page in the middle stands at a multiple of its width.
    <Animated.View style={[styles.page, { width, left: margin, transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0 }, page: { flexGrow: 1 } });
