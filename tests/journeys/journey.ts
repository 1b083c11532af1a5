import { mkdirSync } from 'node:fs';
import type { Browser } from 'playwright-core';
import type { DevelopmentSettings } from '@/platform/developmentSettings';
import { startOrdinaryDay } from '../bank/ordinaryDay';
import { type Bank, startBank } from '../bank/startBank';
import { tellingLines } from '../Customer';
import { App } from './App';
import { launchBrowser } from './browser';
import { scaleText } from './textScale';

type Phone = {
  readonly size?: { readonly width: number; readonly height: number };
  /** The system's text size: 2 is 200 %. */
  readonly textScale?: number;
  /** What the browser plays: a sensor, other apps, push messages. */
  readonly plays?: DevelopmentSettings;
};

type Walk = (tools: { readonly app: App; readonly bank: Bank }) => Promise<void>;

let browser: Promise<Browser> | undefined;
afterAll(async () => (await browser)?.close());

const journeysIn =
  (build: string) =>
  (name: string, walk: Walk, phone: Phone = {}) =>
    test(name, async () => {
      browser ??= launchBrowser();
      const bank = await startBank({ app: build });
      await startOrdinaryDay(bank);
      const { size = { width: 390, height: 844 }, textScale, plays } = phone;
      const context = await (await browser).newContext({ viewport: size, hasTouch: true });
      context.setDefaultTimeout(30_000);
      const page = await context.newPage();
      const errors: Error[] = [];
      page.on('pageerror', error => errors.push(error));
      if (textScale) await page.addInitScript(scaleText, textScale);
      await page.addInitScript(
        settings => {
          window.zavDevelopment = settings;
        },
        { ...plays, textScale },
      );

      try {
        await page.clock.install();
        await page.goto(bank.origin);
        await walk({ app: tellingLines(new App(page)), bank });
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

/** One customer, one fresh phone with the bank inside. A failed journey leaves a picture in dist/failures. */
export const journey = journeysIn('dist/web');

/** The same with the bank that the test holds in hand. */
export const bankJourney = journeysIn('dist/journeys');
