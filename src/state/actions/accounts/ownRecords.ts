import { verifyCrmId } from '../auth/verifyCrmId';
import type { Tools } from '../request';

/** What `request` makes of a list from this path: another customer's records end the session. */
export const ownRecords =
  <Item extends { readonly crmId?: string }>(endpoint: string) =>
  (records: readonly Item[], { dispatch }: Tools): readonly Item[] => {
    dispatch(verifyCrmId(records, endpoint));
    return records;
  };
