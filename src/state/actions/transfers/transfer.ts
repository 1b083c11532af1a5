import type { DestinationType } from '@/shared/constants';
import type { BankAccount } from '@/shared/types/accounts';
import type { TransferDestination } from '@/shared/types/transfers';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { request } from '../request';

export const selectSourceAccount = creator<BankAccount>(actionTypes.SOURCE_ACCOUNT_SELECTED);
export const selectDestinationAccount = creator<TransferDestination | null>(
  actionTypes.DESTINATION_ACCOUNT_SELECTED,
);
export const selectDestinationType = creator<DestinationType | ''>(
  actionTypes.DESTINATION_TYPE_SELECTED,
);
export const selectTransferAmount = creator<number>(actionTypes.TRANSFER_AMOUNT_SELECTED);
export const selectTransferCurrency = creator<string>(actionTypes.TRANSFER_CURRENCY_SELECTED);

/** Whoever fills in a figure says of which currency. */
export const selectTransferSum =
  (amount: number, currency: string): Thunk =>
  dispatch => {
    dispatch(selectTransferAmount(amount));
    dispatch(selectTransferCurrency(currency));
  };

export const selectRemarks = creator<string>(actionTypes.TRANSFER_REMARKS_SELECTED);

/** Forgets all but the source. */
export const makeAnotherTransfer = creator(actionTypes.MAKE_ANOTHER_TRANSFER);
export const cancelTransfer = creator(actionTypes.TRANSFER_CANCELLED);

/** Asks whether the bank works on a day (yyyy-MM-dd), and on which day it does next. */
export const getNextBusinessDate = request(
  actionTypes.GetNextBusinessDate,
  async (api, day: string) => ({ ...(await api.getNextBusinessDate(day)), day }),
);
