/*
 * Slides a titled sheet down and up without unmounting what it holds. The parent owns `isOpen` and
 * changes it through `onToggle`; the panel itself keeps only the measured height of its body. That
 * height is the distance to slide, so the header remains in view when closed. The closed body is
 * inert and hidden from screen readers, though its children keep their state.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { TurningArrow } from '@/components/motion/TurningArrow';
import { useTransition } from '@/components/motion/useTransition';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { getHeightPercentage, getWidthPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { color, shadow, text } from '@/shared/theme/theme';

type Props = {
  readonly title: string;
  readonly isOpen: boolean;
  readonly onToggle: () => void;
  readonly children: ReactNode;
};

/** The sheet over the map. Closed, only its title stands at the foot of the page. */
export function NearByPanel({ title, isOpen, onToggle, children }: Props) {
  // It is 0 until the first layout, so a panel that starts closed doesn't move down before
  // `onLayout` has reported. Later layouts update it, which keeps the distance right when the page
  // or the header changes size.
  const [bodyHeight, setBodyHeight] = useState(0);
  // Runs towards 0 when open and 1 when closed.
  const closing = useTransition(isOpen ? 0 : 1, 200);
  // With a body 400 high, a value of 0.5 moves the sheet down by 200 and a value of 1 by the full
  // 400.
  const translateY = closing.interpolate({ inputRange: [0, 1], outputRange: [0, bodyHeight] });

  return (
    <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>
      <Pressable
        role="button"
        aria-label={`${title}, A-B-M near you dropdown`}
        aria-expanded={isOpen}
        once
        onPress={onToggle}
        style={styles.header}
      >
        <Text style={styles.title}>{title}</Text>
        <View testID={accessibilityLabels.atmLocator.nearByAtmsSlideUpArrow}>
          <TurningArrow icon={images.downArrowLight} isTurned={!isOpen} />
        </View>
      </Pressable>
      <View
        {...{ inert: !isOpen }}
        collapsable={false}
        aria-hidden={!isOpen}
        onLayout={event => setBodyHeight(event.nativeEvent.layout.height)}
        style={styles.body}
      >
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * The panel is stretched between `top` and `bottom`, and the body's `flex: 1` takes all that the
 * header leaves. Sliding by the body's height therefore puts the header exactly at the bottom
 * edge. The body then lies below the parent, which has to clip it.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: getHeightPercentage(112),
    bottom: 0,
    left: getWidthPercentage(10),
    right: getWidthPercentage(10),
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.blue['0078c2'],
    ...shadow,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 15,
  },
  title: { ...text.body.primary.light, ...text.decoration.bold, flex: 1 },
  body: { flex: 1, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.light },
});
