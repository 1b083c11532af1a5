/*
 * Offers two dependent menus, the second listing the branches of the bank picked in the first.
 * Both draw on one flat list of branches in the store. The component keeps no choice itself: it
 * gets the current one as props and reports each change through `onChange`. Picking a bank reports
 * an empty branch, so a branch of another bank can't stay chosen.
 */
import { DropdownMenu } from '@/components/forms/DropdownMenu';
import { FormField } from '@/components/forms/FormField';
import { compareTexts } from '@/shared/lists';
import { PopupModal } from '@/shared/overlays';
import { toStartCase } from '@/shared/texts/strings';
import type { ParticipatingBank } from '@/shared/types/transfers';
import { useAppSelector } from '@/state/hooks';

type Choice = { readonly institutionName: string; readonly bankRefNo: string };

/**
 * A picked branch is passed on as the whole record, which has more fields than `Choice`. Take the
 * two that are needed instead of storing the argument.
 */
type Props = Choice & { readonly onChange: (choice: Choice) => void };

/** Another bank, then one of its branches. */
export function BranchFields({ institutionName, bankRefNo, onChange }: Props) {
  const allBranches = useAppSelector(state => state.beneficiaries.participatingBanks);
  // A bank appears once per branch, so the set reduces its name to one row. The spread makes a new
  // array, and sorting that leaves the store's list as it was.
  const banks = [...new Set(allBranches.map(it => it.institutionName))].sort(compareTexts);
  // `filter` already returns a new array, so this sort doesn't touch the store either.
  const branches = allBranches
    .filter(it => it.institutionName === institutionName)
    .sort((a, b) => compareTexts(a.hostBranchCode, b.hostBranchCode));
  // Undefined until a branch is chosen, which brings up the menu's placeholder.
  const branch = branches.find(it => it.bankRefNo === bankRefNo);

  return (
    <>
      <FormField
        primaryLabel="Beneficiary Bank"
        component={
          <DropdownMenu
            accessibilityLabel="Beneficiary Bank"
            disabled={banks.length === 0}
            options={banks}
            handleRenderRowOptionText={bank => bank}
            mainAreaDisplayText={toStartCase(institutionName) || 'Select Beneficiary Bank'}
            searchEnabled
            highlightSelectedOption={institutionName !== ''}
            selectedOption={institutionName}
            onSelect={bank => onChange({ institutionName: bank, bankRefNo: '' })}
          />
        }
      />
      <FormField
        primaryLabel="Beneficiary Branch"
        component={
          <DropdownMenu
            // What was searched for or chosen among another bank's branches is forgotten.
            key={institutionName}
            accessibilityLabel="Beneficiary Branch"
            options={branches}
            handleRenderRowOptionText={describeBranch}
            mainAreaDisplayText={toStartCase(branch?.branchName) || 'Select Beneficiary Branch'}
            searchEnabled
            searchParameters={['branchName', 'hostBranchCode']}
            highlightSelectedOption={branch !== undefined}
            selectedOption={branch}
            dropdownOverride={() => (institutionName ? undefined : showBankRequired)}
            onSelect={onChange}
          />
        }
      />
    </>
  );
}

const describeBranch = ({ hostBranchCode, branchName }: ParticipatingBank) =>
  `${hostBranchCode} - ${toStartCase(branchName)}`;

/**
 * Opens in place of the branch menu while no bank is chosen, when there would be no branches to
 * list.
 */
const showBankRequired = () =>
  PopupModal.show({
    header: 'Bank Required',
    body: 'Please select the beneficiary bank.',
    yesButtonText: 'OKAY',
  });
