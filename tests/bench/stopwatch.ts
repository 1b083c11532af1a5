import { startOrdinaryDay } from '../bank/ordinaryDay';
import { type Bank, startBank } from '../bank/startBank';
import { App } from '../journeys/App';
import { launchBrowser } from '../journeys/browser';
import { median } from './median';

const rounds = 3;

/**
 * The limits are in milliseconds. A phone's processor is a quarter as fast as that of a computer: it may
 * take as much longer to open a scene for the first time, but not to write a letter.
 */
const machines = [
  { machine: 'a computer', slowdown: 1, limits: { click: 100, keydown: 50 } },
  { machine: 'a phone', slowdown: 4, limits: { click: 400, keydown: 100 } },
];
type Input = 'click' | 'keydown';

/** Runs in the page: milliseconds from the next input until a frame with the words is painted. */
function untilDrawn({ input, words }: { input: Input; words: string }) {
  const isShown = () =>
    Array.from(document.querySelectorAll('[dir="auto"]')).some(
      element =>
        (element instanceof HTMLInputElement ? element.value : element.textContent)
          ?.toLowerCase()
          .includes(words.toLowerCase()) && element.checkVisibility({ visibilityProperty: true }),
    );
  if (isShown()) throw new Error(`"${words}" is there before anything is done.`);

  const time = new Promise<number>((resolve, reject) => {
    setTimeout(() => reject(new Error(`"${words}" is not drawn.`)), 10_000);
    const look = (start: number) =>
      requestAnimationFrame(() => {
        if (isShown()) setTimeout(() => resolve(performance.now() - start));
        else look(start);
      });
    addEventListener(input, ({ timeStamp }) => look(timeStamp), { capture: true, once: true });
  });
  return { time };
}

/** In milliseconds: a customer looks before acting, so what came before has come to rest. */
const glance = 400;

type Tools = {
  readonly app: App;
  readonly bank: Bank;
  /** Times a press on a control, until the words are drawn. */
  press(measure: string, control: string, words: string): Promise<void>;
  /** Types a text, and times its last key until the words are drawn. */
  type(measure: string, field: string | RegExp, text: string, words: string): Promise<void>;
};

/**
 * Takes a road several times, each in an app just started and with a bank that answers at once.
 * It prints the median of every measure, and fails where one is over its limit.
 */
export function stopwatch(name: string, road: (tools: Tools) => Promise<void>) {
  test.each(machines)(`${name}, on $machine`, async ({ machine, slowdown, limits }) => {
    const measures = new Map<string, { limit: number; times: number[] }>();
    const browser = await launchBrowser();
    const bank = await startBank({ app: 'dist/journeys' });

    async function takeRoad(app: App) {
      async function time(measure: string, input: Input, words: string, act: () => Promise<void>) {
        await app.page.waitForTimeout(glance);
        const watch = await app.page.evaluateHandle(untilDrawn, { input, words });
        await act();
        const taken = await watch.evaluate(({ time }) => time);
        const times = [...(measures.get(measure)?.times ?? []), taken];
        measures.set(measure, { limit: limits[input], times });
      }

      await startOrdinaryDay(bank);
      await app.page.goto(bank.origin);
      await road({
        app,
        bank,
        press: (measure, control, words) => time(measure, 'click', words, () => app.press(control)),
        async type(measure, field, text, words) {
          await app.type(field, text.slice(0, -1));
          await time(measure, 'keydown', words, () => app.page.keyboard.press(text.slice(-1)));
        },
      });
    }

    try {
      for (let round = 0; round < rounds; round++) {
        const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
        const processor = await page.context().newCDPSession(page);
        await processor.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
        await takeRoad(new App(page, milliseconds => page.waitForTimeout(milliseconds)));
        await page.close();
      }
    } finally {
      await browser.close();
      await bank.stop();
    }

    const rows = Array.from(measures, ([measure, { limit, times }]) => ({
      line: `${measure.padEnd(44)}${median(times).toFixed(0).padStart(4)} of ${limit} ms`,
      isOver: median(times) > limit,
    }));
    console.info([`${name}, on ${machine}`, ...rows.map(({ line }) => line)].join('\n'));
    expect(rows.filter(({ isOver }) => isOver).map(({ line }) => line)).toEqual([]);
  });
}
