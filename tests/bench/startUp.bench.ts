import { readFileSync, writeFileSync } from 'node:fs';
import type { Browser } from 'playwright-core';
import { startBank } from '../bank/startBank';
import { launchBrowser } from '../journeys/browser';
import { median } from './median';

const rounds = 25;

let browser: Browser;
beforeAll(async () => {
  browser = await launchBrowser();
});
afterAll(() => browser.close());

function pressUntilAnswered() {
  if (document.querySelector('[aria-label="Menu"]')) {
    console.info(performance.now());
    return;
  }
  document.querySelector<HTMLElement>('[aria-label="More ..."]')?.click();
  requestAnimationFrame(pressUntilAnswered);
}

/** Puts the pressing into the built page: a script that the browser is handed for it delays the start. */
function preparePage(folder: string) {
  const file = `${folder}/index.html`;
  const script = `<script>${pressUntilAnswered};pressUntilAnswered()</script>`;
  writeFileSync(file, readFileSync(file, 'utf8').replace('<head>', `<head>${script}`));
}

/** Milliseconds from opening the page to the first press that has opened its menu. */
async function firstAnsweredPress(folder: string): Promise<number> {
  const server = await startBank({ app: folder });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  // Whoever asks the page for the time runs a script there, and the slower page is still at work then.
  const [answered] = await Promise.all([page.waitForEvent('console'), page.goto(server.origin)]);
  const milliseconds = Number(answered.text());
  await context.close();
  await server.stop();
  return milliseconds;
}

test("the login's menu opens: how soon, beside an empty page", async () => {
  const empty: number[] = [];
  const login: number[] = [];
  preparePage('dist/bench-empty');
  preparePage('dist/bench');
  // By turns, so that whatever else the machine does meets both.
  for (let round = 0; round < rounds; round++) {
    empty.push(await firstAnsweredPress('dist/bench-empty'));
    login.push(await firstAnsweredPress('dist/bench'));
  }
  const ratio = median(login) / median(empty);
  console.info(
    `First answered press: empty page ${median(empty).toFixed(0)} ms, LOGIN ${median(login).toFixed(0)} ms, ratio ${ratio.toFixed(2)}`,
  );
});
