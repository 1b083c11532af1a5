import type { BankApi } from '@/networkRequests/BankApi';
import { watchScene } from '@/routing/watchScene';
import type { MerchantField } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { load } from '../load';
import { request } from '../request';

const { GetMerchants, GetMerchantDetails } = actionTypes.Payees;

/** Loads everybody who can be paid through the bank. */
export const getMerchants = load(GetMerchants, api => api.getMerchants(), {
  serverError: 'every',
});

const askForDetails = (api: BankApi, merchantId: string) => api.getMerchantDetails(merchantId);

const getMerchantDetails = request(GetMerchantDetails, askForDetails, {
  loader: true,
  serverError: 'every',
});

/**
 * What a merchant wants to know of its payees, for the scene that asks it. Undefined if it didn't come,
 * of which the customer has been told, or if they have gone elsewhere meanwhile.
 */
export const getMerchantFields =
  (merchantId: string): Thunk<Promise<readonly MerchantField[] | undefined>> =>
  async dispatch => {
    const hasLeft = watchScene();
    const details = await dispatch(getMerchantDetails(merchantId));
    return details.ok && !hasLeft() ? details.data.merchantFields.merchantField : undefined;
  };

/** All that is told of a merchant, without the loader. */
export const getMerchantDetailsQuietly = request(GetMerchantDetails, askForDetails, {
  serverError: 'every',
});
