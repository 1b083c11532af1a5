import type { BankApi } from '@/networkRequests/BankApi';
import { actionTypes } from '../../actionTypes';
import { load } from '../load';
import { request } from '../request';

const { GetMerchants, GetMerchantDetails } = actionTypes.Payees;

/** Loads everybody who can be paid through the bank. */
export const getMerchants = load(GetMerchants, api => api.getMerchants(), {
  serverError: 'every',
});

const askForDetails = (api: BankApi, merchantId: string) => api.getMerchantDetails(merchantId);

/** Loads the fields of a merchant's payees, behind the loader. */
export const getMerchantDetails = request(GetMerchantDetails, askForDetails, {
  loader: true,
  serverError: 'every',
});

/** The same without the loader. The store keeps the last answer only: of two, read the outcomes. */
export const getMerchantDetailsQuietly = request(GetMerchantDetails, askForDetails, {
  serverError: 'every',
});
