import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, color, shadow, spacing } from '@/shared/theme/theme';
import { useTransition } from '../motion/useTransition';
import { useUntilClosed } from '../motion/useUntilClosed';
import { ReadingArea } from '../scrolling/ReadingArea';
import { AccordionFooter } from './AccordionFooter';
import { AccordionHeader, type HeaderProps, headerHeight } from './AccordionHeader';
import { openingTime } from './openingTime';

type Props = Omit<HeaderProps, 'onLayout'> & {
  readonly onGrow: () => void;
  /** How much of this height goes at once when the item closes. */
  readonly skip: (height: number) => number;
  readonly onHeaderLayout: HeaderProps['onLayout'];
};

/** Between one item and the next. */
export const gap = 15;

export function AccordionItem({ onGrow, skip, onHeaderLayout, ...header }: Props) {
  const { item, isOpen, look } = header;
  const { disableNestedScroll, noBodyPadding, showTransparentBackground } = look;
  const [contentHeight, setContentHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const neededHeight = contentHeight + (item.footerActions ? footerHeight : 0);
  const openHeight = item.useContentHeight ? neededHeight : (item.height ?? 485) - headerHeight;
  const height = useTransition(isOpen ? openHeight : 0, openingTime, false);
  const isGrowing = isOpen && openHeight > 0;
  const tellGrowing = useEffectEvent(onGrow);
  useEffect(() => {
    if (isGrowing) tellGrowing();
  }, [isGrowing]);
  // The body is first drawn when it opens, keeps its state, and is seen until its card has closed.
  const isBodyShown = useUntilClosed(isOpen, openingTime);
  const [wasBodyShown, setWasBodyShown] = useState(isBodyShown);
  if (isBodyShown && !wasBodyShown) setWasBodyShown(true);
  const beginToClose = useEffectEvent(() => {
    if (isBodyShown) height.stopAnimation(present => height.setValue(present - skip(present)));
  });
  useLayoutEffect(() => {
    if (!isOpen) beginToClose();
  }, [isOpen]);

  return (
    <View style={styles.shadow}>
      <View style={styles.card}>
        <AccordionHeader {...header} onLayout={onHeaderLayout} />
        <Animated.View aria-hidden={!isOpen} style={[styles.opening, { height }]}>
          {wasBodyShown && (
            <Body
              scrolls={!disableNestedScroll}
              style={[
                styles.body,
                showTransparentBackground && styles.transparent,
                !isBodyShown && styles.hidden,
              ]}
            >
              <View
                onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
                style={[
                  noBodyPadding ? styles.unpadded : styles.padded,
                  disableNestedScroll && styles.unbounded,
                ]}
              >
                {item.body}
              </View>
            </Body>
          )}
          {isOpen && item.footerActions && (
            <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
              <AccordionFooter {...item.footerActions} />
            </View>
          )}
        </Animated.View>
      </View>
    </View>
  );
}

// A scroll view that is only switched off would let no finger scroll the page in a browser.
const Body = ({ scrolls, ...content }: ViewProps & { readonly scrolls: boolean }) =>
  scrolls ? (
    <ReadingArea
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...content}
    />
  ) : (
    <View {...content} />
  );

const styles = StyleSheet.create({
  shadow: { marginBottom: gap, borderRadius: CARD_BORDER_RADIUS, ...shadow },
  card: { overflow: 'hidden', borderRadius: CARD_BORDER_RADIUS, backgroundColor: color.light },
  opening: { overflow: 'hidden' },
  body: { flex: 1 },
  transparent: { backgroundColor: palette.white.eef2f4 },
  hidden: { display: 'none' },
  // In the flow, a phone would squeeze it into the very height that it is measured for.
  unbounded: { position: 'absolute', top: 0, left: 0, right: 0 },
  padded: { padding: 15 },
  unpadded: { paddingBottom: spacing.xlarge },
});
