import type { NativeTouchEvent } from 'react-native';
import { watched } from '@/shared/events/watched';

/** In milliseconds: whoever has rested for so long begins something new. */
export const rest = 1000;
/** In points: so far a finger strays that presses one place on and on. */
const straying = 40;

type Place = Pick<NativeTouchEvent, 'pageX' | 'pageY'>;

const distance = (one: Place, other: Place) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);

/** The touches of a finger that presses one place on and on, as when the app seems slow. */
export const finger = watched({
  place: { pageX: 0, pageY: 0 },
  began: 0,
  latest: Number.NEGATIVE_INFINITY,
  /** Before the latest touch: whoever has only scrolled presses for the first time. */
  hasPressed: false,
});

let isLatestPress = false;

function touch(place: Place) {
  const now = performance.now();
  const last = finger.read();
  const goesOn = now - last.latest <= rest && distance(place, last.place) <= straying;
  finger.change({
    place,
    began: goesOn ? last.began : now,
    latest: now,
    hasPressed: goesOn && (last.hasPressed || isLatestPress),
  });
  isLatestPress = false;
}

/** Hears of each touch, from around the whole app: on Android, what is disabled hears of none. */
export function followFinger({ nativeEvent }: { readonly nativeEvent: Place }): false {
  touch(nativeEvent);
  return false;
}

/** The phone's back key is one more place, beside the app. */
export const followBackKey = () => touch({ pageX: -1000, pageY: -1000 });

/** Whether a press comes from a finger that has pressed there before, where by now something else may be. */
export function isPressingOn(): boolean {
  const { hasPressed, latest } = finger.read();
  return hasPressed && performance.now() - latest < rest;
}

/** So many milliseconds lie between the two halves of a double press at most, */
export const doublePress = 300;
/** and so many for older people, whom something that folds or moves under the finger would lead astray, */
const slowDoublePress = 500;
/** and so many points. The closest of the app's controls, a pager's dots, lie 24 apart. */
const reach = 20;

type Press = {
  readonly control: string;
  readonly once: boolean;
  /** A browser's keyboard presses without one. */
  readonly touch: NativeTouchEvent | undefined;
};

let latestPress: Press | undefined;

/** The second half of a double press counts only for the control that took the first. */
export function counts(press: Press): boolean {
  isLatestPress = true;
  if (latestPress && isSecondHalf(press, latestPress)) {
    if (press.once || press.control !== latestPress.control) return false;
  }
  latestPress = press;
  return true;
}

/** A browser counts the clicks by itself. What a screen reader presses has no place. */
function isSecondHalf({ touch: second }: Press, { touch: first, once }: Press): boolean {
  if (!second || !first) return false;
  if ('detail' in second) return Number(second.detail) > 1;
  return (
    second.timestamp - first.timestamp <= (once ? slowDoublePress : doublePress) &&
    distance(second, first) <= reach
  );
}
