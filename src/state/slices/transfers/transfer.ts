import type { DestinationType } from '@/shared/constants';
import type { BankAccount } from '@/shared/types/accounts';
import type { Beneficiary, OtherBeneficiary, TransferAnswer } from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { errorText, slice } from '../../slice';

export type TransferDestination = BankAccount | Beneficiary | OtherBeneficiary;

const noStatus = { transferStatus: '', transferStatusCode: '' };

const noTransfer = {
  destinationAccount: null as TransferDestination | null,
  destinationType: '' as DestinationType | '',
  amount: 0,
  transferCurrency: '',
  remarks: '',
  effectiveDate: '',
  transactionId: '' as string | number,
  ...noStatus,
};

/** The transfer that is being made, and how the last one went. */
export const transfer = slice(
  {
    state: '',
    error: null as string | null,
    sourceAccount: null as BankAccount | null,
    ...noTransfer,
  },
  {
    [actionTypes.SOURCE_ACCOUNT_SELECTED]: (sourceAccount: BankAccount | null) => ({
      sourceAccount,
    }),
    [actionTypes.DESTINATION_ACCOUNT_SELECTED]: (
      destinationAccount: TransferDestination | null,
    ) => ({ destinationAccount }),
    [actionTypes.DESTINATION_TYPE_SELECTED]: (destinationType: DestinationType | '') => ({
      destinationType,
    }),
    [actionTypes.TRANSFER_AMOUNT_SELECTED]: (amount: number) => ({ amount }),
    [actionTypes.TRANSFER_CURRENCY_SELECTED]: (transferCurrency: string) => ({ transferCurrency }),
    [actionTypes.TRANSFER_REMARKS_SELECTED]: (remarks: string) => ({ remarks }),
    [actionTypes.TRANSFER_EFFECTIVE_DATE_SELECTED]: (effectiveDate: string) => ({ effectiveDate }),

    [actionTypes.TRANSFER_REQUEST]: () => ({}),
    [actionTypes.TRANSFER_SUCCESS]: (answer: TransferAnswer | null) => ({
      error: null,
      transferStatus: answer?.transferStatus ?? '',
      transactionId: answer?.transactionId ?? '',
    }),
    [actionTypes.TRANSFER_FAILURE]: (answer: Partial<TransferAnswer> | null) => ({
      error: errorText(answer?.details),
      transferStatus: answer?.transferStatus ?? '',
      transferStatusCode: answer?.transferStatusCode ?? '',
    }),
    [actionTypes.SET_TRANSFER_STATE]: (state: string) => ({ state }),

    [actionTypes.CLEAR_TRANSFER_ERROR]: () => ({ error: null }),
    [actionTypes.CLEAR_STATUS_CODE]: (_, { state }) => ({ state, ...noStatus }),
    [actionTypes.CLEAR_TRANSFER_STATE]: () => ({ state: '' }),
    [actionTypes.MAKE_ANOTHER_TRANSFER]: () => noTransfer,
    [actionTypes.TRANSFER_CANCELLED]: () => ({ ...noTransfer, sourceAccount: null, error: null }),
  },
);
