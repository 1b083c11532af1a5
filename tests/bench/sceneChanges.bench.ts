import { startBank } from '../bank/startBank';
import { App } from '../journeys/App';
import { launchBrowser } from '../journeys/browser';
import { median } from './median';

const rounds = 7;

/** Milliseconds from a press to the frame that shows a text of the scene it opens. */
async function pressToDrawn({ page }: App, press: () => Promise<void>, text: string) {
  const drawn = page.evaluate(
    wanted =>
      new Promise<number>(resolve => {
        let pressedAt = 0;
        addEventListener(
          'click',
          press => {
            pressedAt = press.timeStamp;
          },
          { capture: true, once: true },
        );
        const isShown = (element: Element) =>
          element.textContent?.includes(wanted) &&
          element.checkVisibility({ visibilityProperty: true });
        const look = () => {
          if (pressedAt && [...document.querySelectorAll('[dir="auto"]')].some(isShown)) {
            requestAnimationFrame(now => resolve(now - pressedAt));
          } else {
            requestAnimationFrame(look);
          }
        };
        look();
      }),
    text,
  );
  await press();
  return drawn;
}

test('a press draws the next scene within 100 ms, also for the first time', async () => {
  const browser = await launchBrowser();
  const bank = await startBank({ app: 'dist/bench' });
  const times: Record<string, number[]> = {};

  for (let round = 0; round < rounds; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const app = new App(await context.newPage());
    const measure = async (change: string, press: () => Promise<void>, text: string) => {
      times[change] = [...(times[change] ?? []), await pressToDrawn(app, press, text)];
    };
    await app.page.goto(bank.origin);
    await measure('login → menu', () => app.press('More ...'), 'ABM Locator');
    await app.goBack();

    await app.logIn();
    await app.press('Bank Accounts');
    // By the time the menu is closed again, the list has stopped unfolding.
    await measure('home → menu', () => app.press('Menu'), 'Manage Accounts');
    await app.goBack();
    await measure('home → account', () => app.choose('•••8265'), 'TRANSACTIONS (JMD)');
    await app.press('More');
    await measure('account → statements', () => app.press('View Statements'), 'STATEMENTS');
    await measure('statements → account', () => app.press('Back'), 'TRANSACTIONS (JMD)');
    await measure('account → home', () => app.press('Back'), 'Bank Accounts');
    await context.close();
  }
  await browser.close();
  await bank.stop();

  const medians = Object.entries(times).map(
    ([change, values]) => [change, median(values)] as const,
  );
  console.info(medians.map(([change, time]) => `${change}: ${time.toFixed(0)} ms`).join('\n'));
  for (const [, time] of medians) expect(time).toBeLessThan(100);
});
