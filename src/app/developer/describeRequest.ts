/*
 * Puts a logged request into one line: status code, outcome, method and duration, without the
 * parts that are not known. The outcome follows from stateOf, which also picks the row's colour,
 * so the two agree.
 */
import type { NetworkLogEntry } from '@/networkRequests/networkLog';
import { toTitleCase } from '@/shared/texts/strings';
import { stateOf } from './requestLog';

const statusLabels: Readonly<Record<number, string>> = {
  200: 'Success',
  201: 'Created',
  400: 'Bad Request',
  401: 'Unauthorized',
  403: 'Forbidden',
  404: 'Not Found',
  405: 'Method Not Allowed',
  409: 'Duplicate',
  500: 'Error',
  502: 'Error',
};

/** How a request went, such as "200 - Success `Get [120 ms]". */
export function describeRequest(entry: NetworkLogEntry): string {
  const { response, method, responseTime } = entry;
  // Missing parts are undefined and get filtered out, so a pending GET gives "Pending `Get".
  return [
    response && `${response.statusCode} -`,
    outcomeOf(entry),
    `\`${toTitleCase(method)}`,
    responseTime !== undefined && `[${responseTime} ms]`,
  ]
    .filter(Boolean)
    .join(' ');
}

function outcomeOf(entry: NetworkLogEntry) {
  switch (stateOf(entry)) {
    case 'loading':
      return 'Pending';
    case 'timeout':
      return `[${entry.errorMessage}]`;
    default:
      // A status without a label adds nothing: 204 gives "204 - `Get [12 ms]".
      return entry.response && statusLabels[entry.response.statusCode];
  }
}
