import type { Locator } from 'playwright-core';

/**
 * Clicks a control, and again if it slid away between the button's going down and coming up. That is
 * no press, and a customer would see it; the browser's driver takes a slide's first frames for rest.
 */
export async function hit(control: Locator) {
  for (;;) {
    const press = await control.page().evaluateHandle(watchNextPress);
    await control.click();
    if (!(await press.evaluate(({ hasSlipped }) => hasSlipped))) return;
  }
}

/** Runs in the page. */
function watchNextPress() {
  const press = { hasSlipped: false };
  const once = { capture: true, once: true };
  addEventListener(
    'pointerdown',
    ({ target }) => {
      const pressed = target instanceof Element ? target.closest('[tabindex], button, a') : null;
      addEventListener(
        'pointerup',
        event => {
          press.hasSlipped =
            pressed?.isConnected === true && !event.composedPath().includes(pressed);
        },
        once,
      );
    },
    once,
  );
  return press;
}
