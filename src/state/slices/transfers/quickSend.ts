import type { BankAccount } from '@/shared/types/accounts';
import type { Beneficiary, OtherBeneficiary } from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

type SentTo<Recipient> = Recipient & { readonly transferFrequency: number };
type AskedForMoney = Beneficiary & { readonly requestFrequency: number };

/** What this phone keeps for Quick Send, which works before anybody has logged in. */
export const quickSend = slice(
  {
    quickSendAccount: null as BankAccount | null,
    frequentTransferZavBeneficiaries: [] as readonly SentTo<Beneficiary>[],
    frequentTransferOtherBankBeneficiaries: [] as readonly SentTo<OtherBeneficiary>[],
    frequentRequestBeneficiaries: [] as readonly AskedForMoney[],
  },
  {
    // Switching Quick Send off leaves an empty record on the phone.
    [actionTypes.GetQuickSendAccount.SUCCESS]: (account: BankAccount | null) => ({
      quickSendAccount: account?.accountNumber ? account : null,
    }),
    [actionTypes.GET_FREQUENT_QUICK_SEND_ZAV_BENEFICIARIES_SUCCESS]: (
      list: readonly SentTo<Beneficiary>[],
    ) => ({ frequentTransferZavBeneficiaries: listOf(list) }),
    [actionTypes.GET_FREQUENT_QUICK_SEND_OTHER_BANK_BENEFICIARIES_SUCCESS]: (
      list: readonly SentTo<OtherBeneficiary>[],
    ) => ({ frequentTransferOtherBankBeneficiaries: listOf(list) }),
    [actionTypes.GET_FREQUENT_REQUESTED_BENEFICIARIES_SUCCESS]: (
      list: readonly AskedForMoney[],
    ) => ({ frequentRequestBeneficiaries: listOf(list) }),
  },
);
