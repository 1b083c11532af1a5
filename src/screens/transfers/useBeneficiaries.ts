import type { AnyBeneficiary } from '@/shared/types/transfers';
import {
  getBeneficiaryDetails,
  getOtherBeneficiaryDetails,
} from '@/state/actions/beneficiaries/beneficiaries';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

type Beneficiaries = {
  readonly beneficiaries: readonly AnyBeneficiary[];
  readonly isFetching: boolean;
  /** The last load, so that an empty list may not be the truth. */
  readonly hasFailed: boolean;
  readonly reload: () => unknown;
};

/** The customer's beneficiaries at this bank or at others, as far as they are known. */
export function useBeneficiaries(isOtherBank: boolean): Beneficiaries {
  const dispatch = useAppDispatch();
  const ownBank = useAppSelector(state => state.ownBankBeneficiaries);
  const { otherBeneficiaries, isFetching, hasFailed } = useAppSelector(
    state => state.beneficiaries,
  );
  return isOtherBank
    ? {
        beneficiaries: otherBeneficiaries,
        isFetching,
        hasFailed,
        reload: () => dispatch(getOtherBeneficiaryDetails()),
      }
    : {
        beneficiaries: ownBank.beneficiaries,
        isFetching: ownBank.isFetching,
        hasFailed: ownBank.error !== null,
        reload: () => dispatch(getBeneficiaryDetails()),
      };
}
