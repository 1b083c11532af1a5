import { runInThisContext } from 'node:vm';

/** Node's own `fetch`, which really sends: unit tests otherwise see a phone's, which doesn't. */
export const nodeFetch: typeof fetch = runInThisContext('fetch');
