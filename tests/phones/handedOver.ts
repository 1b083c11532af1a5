import type { ShareOptions } from 'react-native-share';

/** What the app gave to the phone and its other apps, the newest last. */
export const handedOver = {
  files: [] as { readonly path: string; readonly base64: string }[],
  shares: [] as ShareOptions[],
  /** The copies that are still on the phone, by their paths. */
  copies: new Set<string>(),
  /** Web pages, numbers to dial, mails and other apps. */
  addresses: [] as string[],
  /** What the analytics are told. */
  events: [] as (readonly unknown[])[],
};
