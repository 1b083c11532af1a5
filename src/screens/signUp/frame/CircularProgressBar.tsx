/*
 * Draws a percentage as a ring with the rounded number in its middle, and runs both from
 * startValue to progress. useRunningNumber turns an animation into React state, and each value it
 * reports redraws the arc and the label together, so the two agree throughout the run.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { color, figures, text } from '@/shared/theme/theme';
import type { RingValues } from '@/shared/types/signUp';

const radius = 48;
const strokeWidth = 6;
const duration = 800;

/**
 * The centre lies at 48 + 6 = 54, which makes the viewBox 108 wide. A stroke straddles its radius
 * and reaches 48 + 3 = 51, so the ring is not clipped at the edge.
 */
const middle = radius + strokeWidth;
/**
 * About 301.6. The dash and the gap are both this long, and the offset hides what is not yet
 * reached: at 10 percent it is 301.6 × 0.9 ≈ 271.4, which leaves an arc of about 30.2.
 */
const circumference = 2 * Math.PI * radius;
const circle = { cx: middle, cy: middle, r: radius, strokeWidth, fill: 'none' };

/** A ring that runs from one percentage to another when it is first shown. */
export function CircularProgressBar({ startValue, progress }: RingValues) {
  // Serves the arc and the label. Assistive technology is given progress, the final value, from
  // the start and so hears no numbers in between.
  const percent = useRunningNumber(startValue, progress);
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={styles.ring}
    >
      <View style={styles.drawing}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${2 * middle} ${2 * middle}`}>
          <Circle {...circle} stroke={color.special.darkGrey} strokeOpacity={0.8} />
          <Circle
            {...circle}
            stroke={color.special.darkBlue}
            strokeDasharray={[circumference, circumference]}
            strokeDashoffset={circumference * (1 - percent / 100)}
          />
        </Svg>
      </View>
      <ShapeLabel style={styles.label}>{`${Math.round(percent)}%`}</ShapeLabel>
    </View>
  );
}

function useRunningNumber(from: number, to: number): number {
  const [shown, setShown] = useState(from);
  useEffect(() => {
    const number = new Animated.Value(from);
    number.addListener(({ value }) => setShown(value));
    const run = Animated.timing(number, {
      toValue: to,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    run.start();
    // Stops the run on unmount or when the range changes, so that an old run can't go on setting
    // the number beside a new one.
    return () => run.stop();
  }, [from, to]);
  return shown;
}

/**
 * The box is 96 wide and the viewBox 108, so the drawing is scaled by 96 / 108, about 0.89, and
 * the ring keeps within the box.
 */
const styles = StyleSheet.create({
  ring: { width: 2 * radius, height: 2 * radius, alignItems: 'center', justifyContent: 'center' },
  // A circle's line begins on its right; turned, it begins at the top.
  drawing: { position: 'absolute', inset: 0, transform: [{ rotate: '-90deg' }] },
  label: {
    ...text.decoration.bold,
    ...figures,
    fontSize: radius / 2,
    color: color.special.darkBlue,
  },
});
