import type { Page } from 'playwright-core';

/** The app in a browser, used as a customer uses it: by what is seen and by what controls are called. */
export class App {
  constructor(readonly page: Page) {}

  private visible(text: string) {
    return this.page.getByText(text, { exact: false }).filter({ visible: true }).first();
  }

  async sees(...texts: readonly string[]) {
    for (const text of texts) await this.visible(text).waitFor();
  }

  /** Once it has gone; a text that never was there counts too. */
  async nolongerSees(text: string) {
    await this.visible(text).waitFor({ state: 'hidden' });
  }

  private control(name: string) {
    const controls = (['button', 'link', 'tab', 'checkbox', 'switch', 'radio', 'menuitem'] as const)
      .map(role => this.page.getByRole(role, { name }))
      .reduce((all, one) => all.or(one));
    return controls.filter({ visible: true }).first();
  }

  async presses(...names: readonly string[]) {
    for (const name of names) await this.control(name).click();
  }

  async cannotPress(name: string) {
    await this.control(name).waitFor();
    if (await this.control(name).isEnabled()) throw new Error(`"${name}" can be pressed`);
  }

  async types(field: string, text: string) {
    await this.page.getByLabel(field, { exact: true }).filter({ visible: true }).fill(text);
  }

  async logsIn({ username = 'jane.brown', password = 'Sunshine1' } = {}) {
    await this.types('USERNAME', username);
    await this.types('PASSWORD', password);
    await this.presses('LOGIN');
  }

  /** The phone's back key. */
  async goesBack() {
    await this.page.goBack();
  }
}
