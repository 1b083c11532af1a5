import type { Discrepancy } from '../types/appFeatures';
import { channel } from './channel';

/** What an answer of the bank said about the session; whoever logs the customer out listens. */
export type SessionEvent =
  /** The customer logged in somewhere else. */
  | { readonly kind: 'invalidated' }
  /** The bank would not extend it. */
  | { readonly kind: 'refused' }
  /** The bank's new token belongs to another run of the app: report it, then log out. */
  | { readonly kind: 'mismatched'; readonly discrepancy: Discrepancy };

export const sessionEvents = channel<SessionEvent>();
