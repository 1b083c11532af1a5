/**
 * Has an error name the line of the test that asked for the verb: waiting has left that line behind.
 * What a verb calls by itself isn't renamed.
 */
export const tellingLines = <Someone extends Customer>(customer: Someone): Someone =>
  new Proxy(customer, {
    get(target, name) {
      const verb: unknown = Reflect.get(target, name);
      if (typeof verb !== 'function') return verb;
      return function ask(...values: readonly unknown[]) {
        const call = { stack: '' };
        Error.captureStackTrace(call, ask);
        return Promise.resolve(verb.apply(target, values)).catch((error: Error) => {
          const lines = call.stack.slice(call.stack.indexOf('\n'));
          error.stack = `${error.name}: ${error.message}${lines}`;
          throw error;
        });
      };
    },
  });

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
