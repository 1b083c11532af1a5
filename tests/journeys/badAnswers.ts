import type { Answer } from '../bank/startBank';

/** What nobody may take for a yes. */
export const refusals: Readonly<Record<string, Answer>> = {
  'a page': { text: '<html><body>Bad gateway</body></html>' },
  'an error': { status: 500, body: { status: '500', error: 'Internal Server Error' } },
  silence: { hangs: 'before' },
};

/** What holds nothing that could be shown. */
export const badAnswers: Readonly<Record<string, Answer>> = {
  ...refusals,
  nothing: { text: '' },
  'something else': { body: 'Hello' },
};
