/** What a customer does alike in the browser and on a phone, in the verbs that both offer. */
export abstract class Customer {
  abstract sees(...texts: readonly string[]): Promise<void>;
  abstract press(...names: readonly string[]): Promise<void>;
  abstract type(field: string, text: string): Promise<void>;

  async pressLogin({ username = 'jane.brown', password = 'Sunshine1' } = {}) {
    await this.type('USERNAME', username);
    await this.type('PASSWORD', password);
    await this.press('Login');
  }

  async giveTokenCode(code = '123456') {
    await this.type('RSA INPUT FIELD', code);
    await this.press('SUBMIT');
  }

  /** As somebody who has never read the terms. */
  async logIn(username?: string) {
    await this.pressLogin({ username });
    await this.press('Accept');
    await this.sees(', Marlon');
  }
}
