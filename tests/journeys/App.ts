import { readFile } from 'node:fs/promises';
import type { Locator, Page } from 'playwright-core';
import { Customer } from '../Customer';
import { findCutTexts, findViolations } from './barriers';
import { hit } from './hit';

const controls = ['button', 'link', 'tab', 'checkbox', 'switch', 'radio'] as const;

/** In milliseconds. What tells of money isn't left by the back key before. */
const readingTime = 1000;

type Place = { readonly x: number; readonly y: number };

/** The moments of a finger that goes on at one pace, the first of them now unless told otherwise. */
export const every = (pace: number, times: number, first = 0): readonly number[] =>
  Array.from({ length: times }, (_, touch) => first + touch * pace);

const isTrue = () => true;
const isFalse = () => false;

/** The app in a browser, used as a customer uses it: by what is seen and by what controls are called. */
export class App extends Customer {
  constructor(
    readonly page: Page,
    /** By the page's clock, which is played: waiting costs no time. */
    private readonly wait = (milliseconds: number) => page.clock.fastForward(milliseconds),
  ) {
    super();
  }

  private text(text: string) {
    return this.page.getByText(text).filter({ visible: true }).first();
  }

  /** The first control on screen whose name begins like this. */
  private control(beginning: string) {
    const name = new RegExp(`^${beginning.replace(/\W/g, '\\$&')}`, 'i');
    return controls
      .map(role => this.page.getByRole(role, { name }))
      .reduce((all, one) => all.or(one))
      .filter({ visible: true })
      .first();
  }

  async sees(...texts: readonly string[]) {
    for (const text of texts) await this.text(text).waitFor();
  }

  /** Lets minutes fly by until the text appears, as for somebody who waits for a silent bank. */
  async seesAtLast(text: string) {
    const isSeen = () => this.text(text).waitFor({ timeout: 100 }).then(isTrue, isFalse);
    for (let seconds = 0; seconds < 200 && !(await isSeen()); seconds += 2) {
      await this.page.clock.fastForward(2000);
    }
    await this.sees(text);
  }

  /** Once they have gone; a text that never was there counts too. */
  async noLongerSees(...texts: readonly string[]) {
    for (const text of texts) await this.text(text).waitFor({ state: 'hidden' });
  }

  /** No serious or critical violation of WCAG 2.2 AA on the present screen. */
  async isAccessible() {
    await this.comesToRestWithout(findViolations);
  }

  /** No text of the present screen is cut or out of reach, and no sum or word breaks in two. */
  async showsEverythingWhole() {
    await this.comesToRestWithout(findCutTexts);
  }

  // What still fades or slides is pale or cut only for a moment.
  private async comesToRestWithout(findFaults: (page: Page) => Promise<string[]>) {
    const end = Date.now() + 10_000;
    let faults = await findFaults(this.page);
    while (faults.length > 0 && Date.now() < end) faults = await findFaults(this.page);
    if (faults.length > 0) throw new Error(['On this screen:', ...faults].join('\n- '));
  }

  async press(...names: readonly string[]) {
    for (const name of names) await hit(this.control(name));
  }

  /** Presses where a text stands, to choose one of many that are called alike. */
  async choose(text: string) {
    await hit(this.text(text));
  }

  async pressTwice(name: string) {
    await hit(this.control(name), 2);
  }

  /** Presses, and then the same place again every 400 ms for three seconds, whatever stands there. */
  async pressImpatiently(name: string) {
    await this.control(name).and(this.page.locator(':not([aria-disabled="true"])')).waitFor();
    await this.touch(await this.placeOf(name), every(400, 8));
  }

  /** Where a control stands: its middle, unless told how far from its left edge to its right one. */
  async placeOf(name: string, across = 0.5): Promise<Place> {
    const control = this.control(name);
    await control.scrollIntoViewIfNeeded();
    const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
    return { x: x + width * across, y: y + height / 2 };
  }

  /** Touches a place as a finger does, so many milliseconds from now, whatever stands there by then. */
  async touch({ x, y }: Place, moments: readonly number[]) {
    const start = Date.now();
    for (const moment of moments) {
      await this.page.waitForTimeout(Math.max(0, start + moment - Date.now()));
      await this.page.touchscreen.tap(x, y);
    }
    await this.page.waitForTimeout(400);
  }

  /** Presses with the keyboard. */
  async enter(name: string) {
    await this.control(name).press('Enter');
  }

  /** Waits until the focus is on what is called so, or else on a scene that shows these words. */
  async hasFocusOn(words: string) {
    await this.page.waitForFunction(wanted => {
      const { activeElement: focused, body } = document;
      if (!focused || focused === body) return false;
      const name = focused.getAttribute('aria-label');
      return name ? name.startsWith(wanted) : focused.textContent?.includes(wanted);
    }, words);
  }

  /** Once a message is there, which must not lie on the control: it can be pressed again. */
  async isFreeOfMessages(name: string) {
    await this.comesToRestWithout(async page => {
      const [control, message] = await Promise.all([
        this.control(name).boundingBox(),
        page.getByRole('alert').boundingBox(),
      ]);
      const isFree = (control?.y ?? 0) + (control?.height ?? 0) < (message?.y ?? 0);
      return isFree ? [] : [`a message lies on "${name}"`];
    });
  }

  /** Whoever aims at a control still finds it there after what happens meanwhile. */
  async keepsItsPlace(name: string, meanwhile: () => Promise<void>) {
    const place = await this.control(name).boundingBox();
    await meanwhile();
    expect(await this.control(name).boundingBox()).toEqual(place);
  }

  async cannotPress(name: string) {
    await this.control(name).and(this.page.locator('[aria-disabled="true"]')).waitFor();
  }

  /** Presses the field first, as a finger does, which must give it the focus. */
  async type(field: string | RegExp, text: string) {
    const input = this.page.getByLabel(field, { exact: true }).filter({ visible: true });
    await hit(input);
    await input.and(this.page.locator(':focus')).waitFor();
    await input.fill(text);
  }

  async hasTyped(field: string, text: string) {
    await this.page
      .getByLabel(field, { exact: true })
      .and(this.page.locator(`[value="${text}"]`))
      .waitFor();
  }

  /** Presses what saves a file, and reads it. */
  async download(button: string) {
    const saving = this.page.waitForEvent('download');
    await this.press(button);
    const file = await saving;
    return { name: file.suggestedFilename(), content: await readFile(await file.path(), 'latin1') };
  }

  /** Presses what hands a file to another app, and tells what that app is given. */
  async share(button: string) {
    const shared = this.page.evaluate(
      () =>
        new Promise<{ title?: string; name?: string }>(resolve => {
          navigator.canShare = () => true;
          navigator.share = ({ title, files } = {}) => {
            resolve({ title, name: files?.[0]?.name });
            return Promise.resolve();
          };
        }),
    );
    await this.press(button);
    return shared;
  }

  /** Pulls the list in view down from its top, to refresh it; by a text where its middle is a field. */
  async pull(text?: string) {
    const grip = text ? this.page.getByText(text) : this.page.getByTestId('pullToRefresh');
    await this.drag(grip, { x: 0, y: 150 });
  }

  /** Swipes over a text, to the next page or tab or back to the one before. */
  async swipe(text: string, to: 'next' | 'previous' = 'next') {
    await this.drag(this.page.getByText(text), { x: to === 'next' ? -150 : 150, y: 0 });
  }

  /** Pulls a list up from a place in it. It doesn't glide on: the next touch would only stop it. */
  async flick({ x, y }: Place) {
    const screen = await this.page.context().newCDPSession(this.page);
    const touchAt = (type: 'touchStart' | 'touchMove', height: number) =>
      screen.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: height }] });
    await touchAt('touchStart', y);
    for (let way = 20; way <= 200; way += 20) await touchAt('touchMove', y - way);
    await this.page.waitForTimeout(200);
    await touchAt('touchMove', y - 200);
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await this.page.waitForTimeout(400);
  }

  private async drag(what: Locator, by: { x: number; y: number }) {
    const inReach = what
      .and(this.page.locator(':not([inert] *)'))
      .filter({ visible: true })
      .first();
    await inReach.hover();
    const { x = 0, y = 0, width = 0, height = 0 } = (await inReach.boundingBox()) ?? {};
    await this.page.mouse.down();
    await this.page.mouse.move(x + width / 2 + by.x, y + height / 2 + by.y, { steps: 5 });
    await this.page.mouse.up();
  }

  /** The phone's back key, pressed by somebody who has read what is there. */
  async goBack() {
    await this.wait(readingTime);
    await this.page.goBack();
  }

  /** Leaves a dialog that has been read by a press beside it: an iPhone has no back key. */
  async pressBeside() {
    await this.wait(readingTime);
    await this.page.touchscreen.tap(20, 20);
  }

  /** Does something, and waits until the bank's answer to a request has come. */
  async untilAnswered(path: string, act: () => Promise<void> | void) {
    const answer = this.page.waitForResponse(response => response.url().includes(path));
    await act();
    await (await answer).finished();
  }

  /** Sets the phone's clock ahead, as after a sleep. */
  async sleep(minutes: number) {
    await this.page.clock.fastForward(minutes * 60_000);
  }

  /** Goes to another app, and returns after what happens meanwhile. */
  async leaveAndComeBack(meanwhile = async () => {}) {
    await this.becomes('hidden');
    await meanwhile();
    await this.becomes('visible');
  }

  private async becomes(visibility: DocumentVisibilityState) {
    await this.page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  }

  /** From now on nothing holds what is in view when what lies above it changes, as browsers do. */
  async scrollsLikeAPhone() {
    await this.page.addStyleTag({ content: '* { overflow-anchor: none !important }' });
  }

  async goOffline() {
    await this.page.context().setOffline(true);
  }

  async goOnline() {
    await this.page.context().setOffline(false);
  }
}
