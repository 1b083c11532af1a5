import { logEvent } from '@/shared/analytics/analytics';
import {
  merchantIdOf,
  phoneFieldOf,
  type ServiceProvider,
} from '@/shared/products/topUpRecipients';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { addPayee } from '../payments/payees';

export const setMobileTopUpServiceProvider = creator<ServiceProvider>(
  actionTypes.SET_MOBILE_TOP_UP_SERVICE_PROVIDER,
);

export type NewRecipient = { readonly mobileNumber: string; readonly nickname: string };

/** Saves a phone as a payee of its carrier, and answers whether that worked. */
export const addMobileTopUpRecipient =
  (carrier: ServiceProvider, { mobileNumber, nickname }: NewRecipient): Thunk<Promise<boolean>> =>
  async dispatch => {
    const merchantId = merchantIdOf(carrier);
    const { ok } = await dispatch(
      addPayee({
        merchantFieldMappings: [
          { merchantFieldId: phoneFieldOf(merchantId), merchantFieldValue: mobileNumber },
        ],
        merchantId,
        payeeNickname: nickname,
      }),
    );
    logEvent(`R_Add_Top_Up_Recipient_${ok ? 'S' : 'E'}`);
    if (!ok) return false;

    logEvent(`${carrier}_Top_Up_Recipient_Added`);
    return true;
  };
