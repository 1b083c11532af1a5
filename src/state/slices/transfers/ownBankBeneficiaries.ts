import { withNamesAsTyped } from '@/shared/products/transfers';
import type { Beneficiary } from '@/shared/types/transfers';
import { actionTypes, requestTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** The other customers of the bank to whom the customer sends money. */
export const ownBankBeneficiaries = slice(
  { isFetching: false, error: null as unknown, beneficiaries: [] as readonly Beneficiary[] },
  {
    ...requestCases(requestTypes('GET_BENEFICIARY_DETAILS'), (list: readonly Beneficiary[]) => ({
      beneficiaries: listOf(list).map(withNamesAsTyped),
    })),
    // Gone even where the list can't be loaded again.
    [actionTypes.DELETE_BENEFICIARY_SUCCESS]: (deleted: number, { beneficiaries }) => ({
      beneficiaries: beneficiaries.filter(({ id }) => id !== deleted),
    }),
  },
);
