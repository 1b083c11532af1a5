/*
 * Picks the form for a new beneficiary by the type passed to the scene, and gives it the nicknames
 * it must not repeat.
 */
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { listType } from '@/shared/constants';
import { useAppSelector } from '@/state/hooks';
import { AddBeneficiaryForm } from './AddBeneficiaryForm';
import { AddOtherBankForm } from './AddOtherBankForm';

/** A new beneficiary, at this bank or at another one. */
export function AddBeneficiary() {
  const { transferBeneficiaryType } = usePassedProps(sceneNames.ADD_BENEFICIARY);
  const beneficiaries = useAppSelector(state => state.ownBankBeneficiaries.beneficiaries);
  // Any type but `otherBeneficiary` gets the form for this bank.
  const Form =
    transferBeneficiaryType === listType.otherBeneficiary ? AddOtherBankForm : AddBeneficiaryForm;

  return <Form nicknamesInUse={beneficiaries.map(it => it.beneficiaryNickname)} />;
}
