import { env } from '@/shared/environment';
import { nodeFetch } from './nodeFetch';
import { type Bank, type Counter, openCounter, startBank } from './startBank';

/** A bank that the tests of this file reach over HTTP. Each test finds its list of calls empty. */
export function connectBank(): Counter {
  const counter = openCounter();
  let bank: Bank;

  beforeAll(async () => {
    bank = await startBank({ counter });
    globalThis.fetch = nodeFetch;
  });
  afterAll(() => bank.stop());
  beforeEach(() => {
    jest.replaceProperty(env, 'MOBILE_API_URL', bank.origin);
    jest.replaceProperty(env, 'LOCAL_SERVER', false);
    counter.calls.length = 0;
  });
  return counter;
}
