import type { Discrepancy } from '../types/appFeatures';
import { channel } from './channel';

/** What the talk with the bank means for the session; whoever keeps the session listens. */
export type SessionEvent =
  /** The customer has asked for something. */
  | { readonly kind: 'used' }
  /** The customer logged in somewhere else. */
  | { readonly kind: 'invalidated' }
  /** The bank would not extend it. */
  | { readonly kind: 'refused' }
  /** The bank's new token belongs to another run of the app: report it, then log out. */
  | { readonly kind: 'mismatched'; readonly discrepancy: Discrepancy };

export const sessionEvents = channel<SessionEvent>();
