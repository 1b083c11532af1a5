import type { AnswerOf } from '@/networkRequests/BankApi';
import { withNamesAsTyped } from '@/shared/products/transfers';
import type {
  BeneficiaryId,
  OtherBeneficiary,
  OtherBeneficiaryChanges,
  ParticipatingBank,
} from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { errorText, slice } from '../../slice';

const { ParticipatingBanks } = actionTypes;

/** Beneficiaries at other banks, the banks they may have, and how adding one went. */
export const beneficiaries = slice(
  {
    /** A beneficiary was just added, and the customer is yet to be told. */
    isAdded: false,
    /** Of the beneficiaries alone: the banks are asked for beside them, and may come first. */
    isFetching: false,
    hasFailed: false,
    /** Why a beneficiary could not be added, in words for the customer. */
    error: null as string | null,
    otherBeneficiaries: [] as readonly OtherBeneficiary[],
    participatingBanks: [] as readonly ParticipatingBank[],
  },
  {
    [actionTypes.ADD_BENEFICIARY_REQUEST]: () => ({ isAdded: false, error: null }),
    [actionTypes.ADD_BENEFICIARY_SUCCESS]: () => ({ isAdded: true }),
    [actionTypes.ADD_BENEFICIARY_FAILURE]: (error: unknown) => ({ error: errorText(error) }),
    [actionTypes.CLEAR_BENEFICIARY]: () => ({ isAdded: false, error: null }),

    [actionTypes.GET_OTHER_BENEFICIARY_DETAILS_REQUEST]: () => ({
      isFetching: true,
      hasFailed: false,
    }),
    [actionTypes.GET_OTHER_BENEFICIARY_DETAILS_SUCCESS]: (
      list: AnswerOf<'getOtherBeneficiaryDetails'>,
    ) => ({
      isFetching: false,
      otherBeneficiaries: listOf(list).map(withNamesAsTyped),
    }),
    [actionTypes.GET_OTHER_BENEFICIARY_DETAILS_FAILURE]: () => ({
      isFetching: false,
      hasFailed: true,
    }),

    [actionTypes.EDIT_OTHER_BANK_BENEFICIARY_SUCCESS]: (
      changes: OtherBeneficiaryChanges,
      { otherBeneficiaries },
    ) => ({
      otherBeneficiaries: otherBeneficiaries.map(it =>
        it.beneficiaryId === changes.beneficiaryId ? { ...it, ...changes } : it,
      ),
    }),
    [actionTypes.DELETE_OTHER_BANK_BENEFICIARY_SUCCESS]: (
      deleted: BeneficiaryId,
      { otherBeneficiaries },
    ) => ({
      otherBeneficiaries: otherBeneficiaries.filter(it => it.beneficiaryId !== deleted),
    }),

    [ParticipatingBanks.SUCCESS]: (participatingBanks: AnswerOf<'getParticipatingOtherBanks'>) => ({
      participatingBanks: listOf(participatingBanks),
    }),
  },
);
