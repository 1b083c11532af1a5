import type { BankApi } from '@/networkRequests/BankApi';
import { onceInFront } from '@/platform/device/appState';
import { isChallenge, isDenial, isEmptyError, statusOf } from '@/shared/errors';
import { isRecord } from '@/shared/isRecord';
import { PopupModal, SessionTimeout, sessionTimeoutEvents } from '@/shared/overlays';
import { unseenOutcome } from '@/shared/texts/unseenOutcome';
import type { Thunk } from '../thunk';
import { forgetMessages } from './global/forgetMessages';
import { askBank } from './request';

/**
 * How an order that moves money ended. Only `done` brings a receipt; of the others the customer has
 * been told. After `uncertain` the money may have gone. `stopped` by a denial, a cancelled challenge,
 * a logout or a missing connection.
 */
export type MoneyOutcome<Confirmation> =
  | ({ readonly status: 'done' } & Readonly<Confirmation>)
  | { readonly status: 'refused' | 'uncertain' | 'stopped' };

/** What came back, before it is read or told. */
type Reply<Answer> =
  | { readonly status: 'answered'; readonly data: Answer }
  | { readonly status: 'refused'; readonly refusal: Refusal }
  | { readonly status: 'uncertain' }
  | { readonly status: 'stopped' };

export type Refusal = Readonly<Record<string, unknown>>;

type Manner = Parameters<typeof askBank>[1] & {
  /** What says enough without a word from the bank: a status, or one with its code, as "403 118". */
  readonly explained?: readonly string[];
};

/** Sends an order once. Without a connection nothing is sent, so that nothing can be uncertain. */
export const sendOrder =
  <Answer>(
    call: (api: BankApi) => Promise<Answer>,
    { explained = [], ...manner }: Manner = {},
  ): Thunk<Promise<Reply<Answer>>> =>
  async (dispatch, getState) => {
    if (!getState().global.isDeviceOnline) return { status: 'stopped' };
    dispatch(forgetMessages());
    const outcome = await dispatch(askBank(api => warnAfterLogout(call(api)), manner));
    if (outcome.ok) return { status: 'answered', data: outcome.data };
    if (outcome.reason !== 'failed') return { status: 'stopped' };

    const { error } = outcome;
    return isRefusal(error, explained)
      ? { status: 'refused', refusal: error }
      : { status: 'uncertain' };
  };

/** Warns whom a logout, as after a phone's sleep, has kept from the answer: they might order twice. */
function warnAfterLogout<Answer>(order: Promise<Answer>): Promise<Answer> {
  const stopListening = sessionTimeoutEvents.listen(event => {
    if (!('stop' in event)) return;
    stopListening();
    PopupModal.show(unseenOutcome);
  });
  const endWatch = () => {
    // What is told in a session that has run out meanwhile vanishes with it.
    SessionTimeout.check();
    stopListening();
  };
  return order.finally(() => onceInFront(endWatch));
}

/** A refusal is certain only where the bank explains it. After anything else the order may stand. */
function isRefusal(error: unknown, explained: readonly string[]): error is Refusal {
  if (!isRecord(error) || isEmptyError(error)) return false;
  // An order that is denied, or first wants a token code, hasn't been carried out.
  if (isChallenge(error) || isDenial(error)) return true;

  const status = refusalStatusOf(error);
  const hasReason = ['400', '404', '409'].includes(status) && reasonOf(error) !== undefined;
  return (
    hasReason || explained.includes(status) || explained.includes(`${status} ${error.txnCode}`)
  );
}

/** The bank names it in one of two fields. */
export const refusalStatusOf = ({ status, transferStatusCode }: Refusal): string =>
  statusOf({ status: status || transferStatusCode });

/** The bank's own words for a refusal. */
export const reasonOf = ({ details, detail, message }: Refusal): string | undefined =>
  [details, detail, message].flatMap(text => (typeof text === 'string' && text ? text : []))[0];
