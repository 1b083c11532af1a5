import { mkdirSync } from 'node:fs';
import type { Browser } from 'playwright-core';
import type { DevelopmentSettings } from '../../src/platform/developmentSettings';
import { type Bank, startBank } from '../bank/startBank';
import { App } from './App';
import { launchBrowser } from './browser';

const builds = {
  /** Answers itself from the bank inside. */
  local: 'dist/web',
  /** Asks the bank that the test holds in hand. */
  network: 'dist/journeys',
};

type Options = {
  readonly build?: keyof typeof builds;
  readonly size?: { readonly width: number; readonly height: number };
  /** What the browser plays of a phone: a sensor, other apps, push messages. */
  readonly phone?: DevelopmentSettings;
};

let browser: Promise<Browser> | undefined;
afterAll(async () => (await browser)?.close());

/** One customer, one fresh phone. A failed journey leaves a picture in dist/failures. */
export function journey(
  name: string,
  { build = 'local', size = { width: 390, height: 844 }, phone }: Options,
  walk: (tools: { readonly app: App; readonly bank: Bank }) => Promise<void>,
) {
  test(name, async () => {
    browser ??= launchBrowser();
    const bank = await startBank({ app: builds[build] });
    const context = await (await browser).newContext({ viewport: size, acceptDownloads: true });
    context.setDefaultTimeout(20_000);
    const page = await context.newPage();
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    if (phone) {
      await page.addInitScript(settings => {
        window.zavDevelopment = settings;
      }, phone);
    }

    try {
      await page.goto(bank.origin);
      await walk({ app: new App(page), bank });
      expect(errors).toEqual([]);
    } catch (error) {
      mkdirSync('dist/failures', { recursive: true });
      await page.screenshot({ path: `dist/failures/${name.replace(/\W+/g, '-')}.png` });
      throw error;
    } finally {
      await context.close();
      await bank.stop();
    }
  });
}
