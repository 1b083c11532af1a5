import type { DestinationType } from '@/shared/constants';
import type { BankAccount } from '@/shared/types/accounts';
import type { TransferDestination } from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const noTransfer = {
  destinationAccount: null as TransferDestination | null,
  destinationType: '' as DestinationType | '',
  amount: 0,
  transferCurrency: '',
  remarks: '',
};

/** The transfer that is being prepared. How it went is the answer of `initiateTransfer`. */
export const transfer = slice(
  { sourceAccount: null as BankAccount | null, ...noTransfer },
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

    [actionTypes.MAKE_ANOTHER_TRANSFER]: () => noTransfer,
    [actionTypes.TRANSFER_CANCELLED]: () => ({ ...noTransfer, sourceAccount: null }),
  },
);
