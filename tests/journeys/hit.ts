import type { Locator } from 'playwright-core';

/**
 * Clicks a control, and again if it slid away between the button's going down and coming up. That is
 * no press, and a customer would see it; the browser's driver takes a slide's first frames for rest.
 */
export async function hit(control: Locator, clickCount = 1) {
  for (;;) {
    const watch = await control.page().evaluateHandle(watchNextPress);
    await control.click({ clickCount });
    if (!(await watch.evaluate(hasSlipped => hasSlipped()))) return;
  }
}

/** Runs in the page. Its answer ends the watch, and tells whether every click slipped off. */
function watchNextPress() {
  const watch = new AbortController();
  const options = { capture: true, signal: watch.signal };
  let pressed: Element | null = null;
  const slips: boolean[] = [];
  addEventListener(
    'pointerdown',
    ({ target }) => {
      pressed = target instanceof Element ? target.closest('[tabindex], button, a') : null;
    },
    { ...options, once: true },
  );
  addEventListener(
    'pointerup',
    event => slips.push(pressed?.isConnected === true && !event.composedPath().includes(pressed)),
    options,
  );
  return () => {
    watch.abort();
    return slips.length > 0 && slips.every(Boolean);
  };
}
