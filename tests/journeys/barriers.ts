import { readFile } from 'node:fs/promises';
import type axe from 'axe-core';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    axe?: typeof axe;
  }
}

const wcag22AA: axe.RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // Who steers by voice says what is written on a control.
  rules: { 'label-content-name-mismatch': { enabled: true } },
  resultTypes: ['violations', 'incomplete'],
  iframes: false,
};

/** The serious and critical violations of WCAG 2.2 AA on the present screen, one line for each place. */
export async function findViolations(page: Page): Promise<string[]> {
  if (await page.evaluate(() => !window.axe)) {
    await page.evaluate(await readFile(require.resolve('axe-core/axe.min.js'), 'utf8'));
  }
  const results = await page.evaluate(options => window.axe?.run(options), wcag22AA);
  if (!results) throw new Error('The page could not be examined.');

  // A text in the very colour of its ground might be hidden on purpose, but never a title.
  const invisibleTitles = results.incomplete.map(rule => ({
    ...rule,
    nodes: rule.nodes.filter(
      ({ html, any }) => html.startsWith('<h1') && any[0]?.data?.messageKey === 'equalRatio',
    ),
  }));
  return [...results.violations, ...invisibleTitles]
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, help, nodes }) =>
      nodes.map(({ html, any, all, none }) => {
        const element = html.replace(/ (class|style|dir)="[^"]*"/g, '').slice(0, 200);
        return `${help} (${id}): ${element} ${[...any, ...all, ...none][0]?.message ?? ''}`;
      }),
    );
}

/** The texts that an edge or an ellipsis cuts where no scrolling helps, and the sums and words that break in two. */
export const findCutTexts = (page: Page) =>
  page.evaluate(() => {
    const slack = 3;

    function isCut(
      line: DOMRect,
      holder: Element | null,
      scrolls = { x: false, y: false },
    ): boolean {
      if (!holder) return false;
      const { overflowX, overflowY } = getComputedStyle(holder);
      // Only what is made to be swiped scrolls sideways on a phone.
      const x = scrolls.x || (/auto|scroll/.test(overflowX) && overflowY === 'hidden');
      const y = scrolls.y || /auto|scroll/.test(overflowY);
      const { left, right, top, bottom } = holder.getBoundingClientRect();
      const isBeside = line.left < left - slack || line.right > right + slack;
      const isBeyond = line.top < top - slack || line.bottom > bottom + slack;
      if (!x && overflowX !== 'visible' && isBeside) return true;
      if (!y && overflowY !== 'visible' && isBeyond) return true;
      return isCut(line, holder.parentElement, { x, y });
    }

    function linesOf(text: Node, start: number, length: number) {
      const range = new Range();
      range.setStart(text, start);
      range.setEnd(text, start + length);
      return Array.from(range.getClientRects());
    }

    const found: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode;
      const holder = text.parentElement;
      const words = text.textContent ?? '';
      const isShown = holder?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      if (!isShown || holder?.closest('svg, [inert], [aria-hidden="true"]')) continue;

      if (linesOf(text, 0, words.length).some(line => isCut(line, holder))) {
        found.push(`"${words}" is cut`);
      }
      // No line has room for a word of endless length.
      for (const whole of words.matchAll(/-?\$?[\d,]+\.\d\d|\b[a-z]{2,15}\b/gi)) {
        const tops = linesOf(text, whole.index, whole[0].length).map(line => line.top);
        if (new Set(tops).size > 1) found.push(`"${whole[0]}" breaks in two`);
      }
    }
    return found;
  });
