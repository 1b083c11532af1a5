import { useState } from 'react';
import {
  ActivityIndicator,
  type PointerEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';
import { followDrag } from './followDrag';

const fullPull = 100;
const discSize = 40;

/** Stands around its list, as on Android: a disc follows the finger or the mouse down from the top. */
export function RefreshControl({
  refreshing,
  onRefresh,
  tintColor,
  progressViewOffset = 0,
  children,
}: RefreshControlProps) {
  const [pulled, setPulled] = useState(0);
  const share = refreshing ? 1 : Math.min(pulled / fullPull, 1);

  function startPull(event: PointerEvent) {
    if (refreshing || isScrolled(event.target)) return;
    followDrag(event, {
      axis: 'y',
      onMove: setPulled,
      onEnd(distance) {
        setPulled(0);
        if (distance >= fullPull) onRefresh?.();
      },
    });
  }

  return (
    <View testID="pullToRefresh" onPointerDown={startPull} style={styles.area}>
      {children}
      {share > 0 && (
        <View
          style={[styles.disc, { top: progressViewOffset + share * discSize - 24, opacity: share }]}
        >
          <ActivityIndicator
            aria-label={refreshing ? 'Refreshing' : 'Pull to refresh'}
            animating={refreshing}
            hidesWhenStopped={false}
            color={tintColor}
            style={{ transform: [{ rotate: `${share * 360}deg` }] }}
          />
        </View>
      )}
    </View>
  );
}

const isScrolled = (element: unknown): boolean =>
  element instanceof Element && (element.scrollTop > 0 || isScrolled(element.parentElement));

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    justifyContent: 'center',
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
