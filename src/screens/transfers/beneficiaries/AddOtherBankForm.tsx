/*
 * Takes in a new beneficiary at another bank: account type, bank and branch, then the texts. The
 * form's own validation covers just the texts, while `otherBankProblem` looks at the whole entry.
 * Its answer both disables the button and supplies the dialog when saving is tried too early. The
 * list of banks is requested on mounting, and `BranchFields` reads its choices from the store.
 */
import { useEffect } from 'react';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { FormPage } from '@/components/manage/FormPage';
import { formConstants } from '@/shared/formConstants';
import { PopupModal } from '@/shared/overlays';
import { useAppDispatch } from '@/state/hooks';
import { AccountTypeField } from './AccountTypeField';
import { BranchFields } from './BranchFields';
import { otherBankFields } from './beneficiaryFields';
import {
  beneficiaryProblems,
  noTexts,
  type OtherBankEntry,
  otherBankProblem,
} from './beneficiaryProblems';
import { loadBanksToChoose, saveNewBeneficiary } from './changeBeneficiary';

type Props = { readonly nicknamesInUse: readonly string[] };

/**
 * The bank's name is kept only to narrow the choice of branches. The check for a missing bank
 * looks at `bankRefNo`, which a branch alone supplies.
 */
type Entry = OtherBankEntry & { readonly institutionName: string };

/** An account at another bank. */
export function AddOtherBankForm({ nicknamesInUse }: Props) {
  const dispatch = useAppDispatch();
  const form = useEntryForm<Entry>(formConstants.beneficiary, {
    initialValues: { ...noTexts, accountType: '', institutionName: '', bankRefNo: '' },
    validate: entry => beneficiaryProblems(entry, { nicknamesInUse }),
  });
  const { accountType, institutionName, bankRefNo } = form.values;
  // Worked out on every render from the current values, so the button and `save` go by the same
  // answer.
  const problem = otherBankProblem(form.values, nicknamesInUse);

  useEffect(() => void dispatch(loadBanksToChoose()), [dispatch]);

  const save = useSinglePress(() => {
    // Only the keyboard's "done" gets here too early.
    if (problem) return PopupModal.show({ ...problem, yesButtonText: 'OKAY' });
    return dispatch(
      saveNewBeneficiary(form.values, {
        beneficiaryType: 'otherbank',
        beneficiaryAccountType: accountType,
        bankRefNo,
      }),
    );
  });

  return (
    <FormPage
      form={form}
      footer={
        <NextPageButton
          text="Save"
          withSeparator
          isDisabled={problem !== undefined}
          onSubmit={save}
        />
      }
    >
      <AccountTypeField />
      <BranchFields
        institutionName={institutionName}
        bankRefNo={bankRefNo}
        onChange={choice => {
          // Both are set together: a newly picked bank comes with an empty `bankRefNo`, which
          // removes the former bank's branch and disables saving until another is chosen.
          form.change('institutionName', choice.institutionName);
          form.change('bankRefNo', choice.bankRefNo);
        }}
      />
      <TextFieldSet textFields={otherBankFields(80)} onSubmit={save} />
    </FormPage>
  );
}
