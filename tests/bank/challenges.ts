import type { Answer, Call } from './startBank';

export const challenge = (body: object): Answer => ({
  status: 401,
  body: {
    status: '401',
    rsaAAActionCode: 'CHALLENGE',
    rsaAASessionId: 'session 7',
    rsaAATransactionId: 'transaction 8',
    ...body,
  },
});

export const firstChallenge = challenge({ detail: 'OTP+PIN required' });

export const denial: Answer = { status: 403, body: { status: '403', rsaAAActionCode: 'DENY' } };

/** Gives its answer only to a call that carries a token code, and asks the others for one. */
export const afterTokenCode =
  (answer: Answer) =>
  ({ headers }: Call): Answer =>
    headers['x-rsa-passcode'] ? answer : firstChallenge;
