import type { AnswerOf } from '@/networkRequests/BankApi';
import { withNamesAsTyped } from '@/shared/products/transfers';
import type { Beneficiary, BeneficiaryChanges, BeneficiaryId } from '@/shared/types/transfers';
import { actionTypes, requestTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** The other customers of the bank to whom the customer sends money. */
export const ownBankBeneficiaries = slice(
  { isFetching: false, error: null as unknown, beneficiaries: [] as readonly Beneficiary[] },
  {
    ...requestCases(
      requestTypes('GET_BENEFICIARY_DETAILS'),
      (list: AnswerOf<'getBeneficiaryDetails'>) => ({
        beneficiaries: listOf(list).map(withNamesAsTyped),
      }),
    ),
    // Changed or gone even where the list can't be loaded again: money goes by the id alone.
    [actionTypes.EDIT_BENEFICIARY_SUCCESS]: (changes: BeneficiaryChanges, { beneficiaries }) => ({
      beneficiaries: beneficiaries.map(it => (it.id === changes.id ? { ...it, ...changes } : it)),
    }),
    [actionTypes.DELETE_BENEFICIARY_SUCCESS]: (deleted: BeneficiaryId, { beneficiaries }) => ({
      beneficiaries: beneficiaries.filter(({ id }) => id !== deleted),
    }),
  },
);
