import { bankOperations } from '@/mock/bankOperations';
import { openBooks } from '@/mock/books';
import { customer } from '@/mock/customer';
import { endpoints } from '@/networkRequests/endpoints';
import { caller } from './caller';
import { sessionToken } from './sessionToken';
import type { Answer, Counter } from './startBank';

/** Lets a customer in, for five minutes unless the claims say otherwise. */
export const newSession = (claims: object = {}): Answer => ({
  headers: {
    authorization: sessionToken({
      role: 'RSA_USER_ROLE',
      crmId: customer.crmId,
      sessionId: 'session-1',
      lifetime: 300_000,
      ...claims,
    }),
  },
});

/**
 * Answers as the bank inside the app does: to logins, on every account, and to whatever needs no more
 * than to be asked. A test then says only what differs.
 */
export async function startOrdinaryDay(bank: Counter) {
  const inside = bankOperations(openBooks(), caller());
  for (const [name, { method, path }] of Object.entries(endpoints)) {
    const operation: unknown = Reflect.get(inside, name);
    const isEasy = typeof operation === 'function' && operation.length === 0;
    if (!isEasy || typeof path !== 'string') continue;
    const [address] = path.split('?');
    bank.answer(`${method} ${address}`, async () => ({ body: await operation() }));
  }

  bank.answer('POST /api/login', newSession());
  bank.answer('POST /api/session', newSession());
  bank.answer('GET /api/user/accounts/statements', async () => ({
    body: await inside.getBankAccountStatements('', '', ''),
  }));
  for (const { accountNumber } of await inside.getFinacleAccounts()) {
    bank.answer(`GET /api/accounts/${accountNumber}/details`, async () => ({
      body: await inside.getAccountDetails(accountNumber),
    }));
  }
}
