import { storage } from '@/platform/storage/storage';
import { isRecord } from '@/shared/isRecord';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { requestTypes } from '../../actionTypes';
import { request } from '../request';

const keyOf = (username: string) => `termsAgreement:${username.toLowerCase()}` as const;

/** Which version of the terms each customer has accepted on this phone. */
export const termsAgreement = {
  /** Empty when they have accepted none. */
  async read(username: string): Promise<string> {
    // Earlier versions of the app kept the record under the bare name.
    const record =
      (await getDataFromAsyncStorage(keyOf(username))) ??
      (await storage.get(username.toLowerCase()));
    return isRecord(record) && record.agreed === true && typeof record.lastUpdated === 'string'
      ? record.lastUpdated
      : '';
  },

  accept: (username: string, lastUpdated: string) =>
    storeDataToAsyncStorage(keyOf(username), { agreed: true, lastUpdated }),
};

export const getTermsAndConditions = request(
  requestTypes('GET_TERMS_AND_CONDITIONS'),
  api => api.getTermsAndConditions(),
  { serverError: 'every' },
);
