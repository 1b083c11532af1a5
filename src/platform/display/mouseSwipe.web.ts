import { followDrag } from './followDrag';
import type { MouseSwipe } from './mouseSwipe';

const shortestSwipe = 40;

export const mouseSwipe: MouseSwipe = onSwipe => ({
  onPointerDown(event) {
    if (event.nativeEvent.pointerType !== 'mouse') return;
    followDrag(event, {
      axis: 'x',
      onEnd(distance) {
        if (Math.abs(distance) >= shortestSwipe) onSwipe(distance < 0 ? 1 : -1);
      },
    });
  },
});
