/*
 * Drives dialogs, scenes and the loader to check two things: that a dialog replacing another ends
 * up fully opaque, and that the keyboard focus follows the customer and returns once an overlay
 * has gone. The focus journeys check the focused control by name after each move.
 */
import { bankJourney, journey } from './journey';

journey('a dialog that replaces another while that fades in is fully seen', async ({ app }) => {
  const { page } = app;
  await app.sees('Remember Me');
  // Timers stand still from here on, so Storm arrives while Holiday is still fading in, however
  // slow the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  for (const title of ['Holiday', 'Storm']) {
    await page.evaluate(notification => window.zavDevelopment?.receive?.({ notification }), {
      title,
      body: 'We are closed.',
    });
    await page.getByText(title).dispatchEvent('click');
    await page.getByRole('heading', { name: title }).waitFor();
  }
  await page.clock.runFor(500);

  const opacity = await page.getByRole('heading', { name: 'Storm' }).evaluate(heading => {
    let all = 1;
    // A heading at opacity 1 inside a parent at 0.5 looks half faded. Multiplying up the tree
    // gives 0.5 there, and 1 when no ancestor is translucent.
    for (let view: Element | null = heading; view; view = view.parentElement) {
      all *= Number(getComputedStyle(view).opacity);
    }
    return all;
  });
  expect(opacity).toBe(1);
});

journey('the focus follows the scenes, circles in a dialog and comes back', async ({ app }) => {
  await app.logIn();
  await app.hasFocusOn(', Marlon');

  await app.enter('Menu');
  await app.type('Search the menu', 'statement');
  await app.enter('View Statements');
  await app.hasFocusOn('STATEMENTS');
  await app.enter('Back');
  await app.hasFocusOn('Menu');

  await app.enter('Log Out');
  await app.hasFocusOn('Log Out MODAL');
  // Two buttons make the circle: the third Tab wraps from Yes to Cancel, and Shift+Tab wraps back.
  for (const [key, name] of [
    ['Tab', 'Cancel'],
    ['Tab', 'Yes'],
    ['Tab', 'Cancel'],
    ['Shift+Tab', 'Yes'],
  ] as const) {
    await app.page.keyboard.press(key);
    await app.hasFocusOn(name);
  }
  // Like a press, the key that closes a dialog counts once that has been up for a moment.
  await app.sleep(0.01);
  await app.page.keyboard.press('Escape');
  await app.noLongerSees('Are you sure you want to log out?');
  await app.hasFocusOn('Log Out');
});

bankJourney('after the loader the focus is where it was', async ({ app, bank }) => {
  await app.type('USERNAME', 'jane.brown');
  await app.type('PASSWORD', 'Sunshine1');
  bank.answer('POST /api/login', { status: 500, delay: 300 });
  await app.enter('Login');
  await app.sees('We have encountered an error.');
  await app.hasFocusOn('Login');
});
