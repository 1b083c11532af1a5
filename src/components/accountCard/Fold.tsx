import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTransition } from '../useTransition';

type Props = { readonly isOpen: boolean; readonly children: ReactNode };

/** Content that slides open to its own height, also when it is first drawn open, and closed. */
export function Fold({ isOpen, children }: Props) {
  const [contentHeight, setContentHeight] = useState(0);
  const openness = useTransition(isOpen && contentHeight > 0 ? 1 : 0, 300, false);

  return (
    <Animated.View
      aria-hidden={!isOpen}
      style={[
        styles.fold,
        { opacity: openness, height: Animated.multiply(openness, contentHeight) },
        !isOpen && styles.outOfReach,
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
  outOfReach: { pointerEvents: 'none' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
