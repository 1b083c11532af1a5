import type { PointerEvent } from 'react-native';

type Drag = {
  readonly axis: 'x' | 'y';
  readonly onMove?: (distance: number) => void;
  readonly onEnd: (distance: number) => void;
};

/** Up to here it is a press by an unsteady hand. */
const slack = 10;

/**
 * For the browser's twins: follows a finger or the mouse from where it went down until it lets go.
 * A move across the axis is left to others; a drag along it neither selects text nor presses anything.
 */
export function followDrag({ nativeEvent: start, target }: PointerEvent, drag: Drag) {
  if (start.button !== 0 || target instanceof HTMLInputElement) return;
  const following = new AbortController();
  const options = { capture: true, signal: following.signal };
  let distance: number | undefined;

  function move({ clientX, clientY }: MouseEvent | Touch) {
    const [x, y] = [clientX - start.clientX, clientY - start.clientY];
    const [along, across] = drag.axis === 'x' ? [x, y] : [y, x];
    if (distance === undefined) {
      if (Math.hypot(x, y) < slack) return;
      if (Math.abs(across) > Math.abs(along)) return following.abort();
    }
    distance = along;
    getSelection()?.removeAllRanges();
    drag.onMove?.(distance);
  }

  function moveMouse(event: MouseEvent) {
    move(event);
    // The tabs would follow the same drag, and turn a second time.
    if (distance !== undefined) event.stopPropagation();
  }

  function end({ type }: Event) {
    following.abort();
    if (distance === undefined) return;
    if (type === 'mouseup') swallowClick();
    drag.onEnd(type === 'touchcancel' ? 0 : distance);
  }

  // Not the pointer's own events: they end as soon as the browser takes a touch for scrolling.
  addEventListener('mousemove', moveMouse, options);
  addEventListener('touchmove', ({ touches: [finger] }) => finger && move(finger), options);
  addEventListener('dragstart', event => event.preventDefault(), options);
  for (const type of ['mouseup', 'touchend', 'touchcancel']) addEventListener(type, end, options);
}

function swallowClick() {
  const swallow = (click: Event) => click.stopPropagation();
  addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', swallow, { capture: true }));
}
