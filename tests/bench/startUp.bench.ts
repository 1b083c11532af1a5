import type { Browser } from 'playwright-core';
import { startBank } from '../bank/startBank';
import { launchBrowser } from '../journeys/browser';

const rounds = 9;
const size = { width: 390, height: 844 };

let browser: Browser;
beforeAll(async () => {
  browser = await launchBrowser();
});
afterAll(() => browser.close());

const median = (values: readonly number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Milliseconds from opening the page to the first press on its checkbox that was answered. */
async function firstAnsweredPress(folder: string): Promise<number> {
  const server = await startBank({ app: folder });
  const context = await browser.newContext({ viewport: size });
  const page = await context.newPage();
  await page.addInitScript(() => {
    const press = () => {
      const box = document.querySelector<HTMLElement>('[role="checkbox"]');
      if (box?.getAttribute('aria-checked') === 'true') {
        document.documentElement.dataset.answered = String(performance.now());
        return;
      }
      box?.click();
      requestAnimationFrame(press);
    };
    press();
  });
  await page.goto(server.origin);
  const answered = await page.waitForFunction(() => document.documentElement.dataset.answered);
  const milliseconds = Number(await answered.jsonValue());
  await context.close();
  await server.stop();
  return milliseconds;
}

test('LOGIN answers its first press within 1.5 times the time of an empty page', async () => {
  const empty: number[] = [];
  const login: number[] = [];
  for (let round = 0; round < rounds; round++) {
    empty.push(await firstAnsweredPress('dist/bench-empty'));
    login.push(await firstAnsweredPress('dist/bench'));
  }
  const ratio = median(login) / median(empty);
  console.info(
    `First answered press: empty page ${median(empty).toFixed(0)} ms, LOGIN ${median(login).toFixed(0)} ms, ratio ${ratio.toFixed(2)}`,
  );
  expect(ratio).toBeLessThanOrEqual(1.5);
});
