import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTransition } from './useTransition';
import { useUntilClosed } from './useUntilClosed';

type Props = {
  readonly isOpen: boolean;
  readonly duration?: number;
  readonly children: ReactNode;
};

export const foldingTime = 300;

/** Content that slides open to its own height, also when it is first drawn open, and closed. */
export function Fold({ isOpen, duration = foldingTime, children }: Props) {
  const [contentHeight, setContentHeight] = useState(0);
  const openness = useTransition(isOpen && contentHeight > 0 ? 1 : 0, duration, false);
  // Once closed its buttons are out of reach.
  if (!useUntilClosed(isOpen, duration)) return null;

  return (
    <Animated.View
      aria-hidden={!isOpen}
      style={[
        styles.fold,
        { opacity: openness, height: Animated.multiply(openness, contentHeight) },
      ]}
    >
      <View
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        style={styles.content}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
