import type { Thunk } from '../thunk';

/** In milliseconds. Whoever has lost a card must act then, and sees a later answer all the same. */
const longestLook = 10_000;

/** Has the bank say how things stand, but keeps nobody waiting for a silent one. */
export const look =
  (ask: Thunk<unknown>): Thunk<Promise<void>> =>
  async dispatch => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const isTooLong = new Promise(resolve => {
      timer = setTimeout(resolve, longestLook);
    });
    await Promise.race([dispatch(ask), isTooLong]);
    clearTimeout(timer);
  };
