import type { StoreTools } from '../../thunk';
import { verifyCrmId } from '../auth/verifyCrmId';

/** What `request` makes of a list from this path: another customer's records end the session. */
export const ownRecords =
  <Item extends { readonly crmId?: string }>(endpoint: string) =>
  (records: readonly Item[], { dispatch }: StoreTools): readonly Item[] => {
    dispatch(verifyCrmId(records, endpoint));
    return records;
  };
