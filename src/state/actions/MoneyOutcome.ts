/**
 * How an order that moves money ended. Only `done` brings a receipt; of the others the customer has
 * been told. After `uncertain` the money may have gone. `stopped` by a denial, a cancelled challenge
 * or a logout.
 */
export type MoneyOutcome<Confirmation> =
  | ({ readonly status: 'done' } & Readonly<Confirmation>)
  | { readonly status: 'refused' | 'uncertain' | 'stopped' };
