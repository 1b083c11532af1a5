import type { StoreTools } from '../../thunk';
import { verifyCrmId } from './verifyCrmId';

/** Has `request` check a list from this path: another customer's records end the session. */
export const ownRecords =
  (endpoint: string) =>
  (records: readonly { readonly crmId?: string }[], { dispatch }: StoreTools) => {
    dispatch(verifyCrmId(records, endpoint));
  };
