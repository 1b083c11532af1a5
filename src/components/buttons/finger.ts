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
});

/** How many of them pressed something: one that scrolls doesn't. */
let presses = 0;

/** Hears of each touch, from around the whole app: on Android, what is disabled hears of none. */
export function followFinger({ nativeEvent: place }: { readonly nativeEvent: Place }): false {
  const latest = performance.now();
  const last = finger.read();
  const goesOn = latest - last.latest <= rest && distance(place, last.place) <= straying;
  if (!goesOn) presses = 0;
  finger.change({ place, began: goesOn ? last.began : latest, latest });
  return false;
}

/** The phone's back key is one more place, beside the app. */
export const followBackKey = () => followFinger({ nativeEvent: { pageX: -1000, pageY: -1000 } });

/** Whether what is being pressed lies where this finger has pressed before, maybe something else. */
export const isPressingOn = () => presses > 1 && performance.now() - finger.read().latest < rest;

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
  presses += 1;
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
