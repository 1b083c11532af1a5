/*
 * Adds, edits and deletes beneficiaries, and opens the scene for editing one. The thunks share a
 * pattern: check or ask first, send the change, stop if the answer isn't `ok`, and only then move
 * the router and show the success. `kindOf` picks the scene, switches and notices by whether the
 * beneficiary is at another bank, so the callers needn't know the difference. Since the customer
 * can move on while the bank answers, what is known of the scenes is taken before the first wait.
 */
import { confirmChange } from '@/components/manage/confirmChange';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { PopupSnackbar } from '@/shared/overlays';
import { isAtOtherBank, nicknameOf } from '@/shared/products/transfers';
import type { AnyBeneficiary, NewBeneficiary, OtherBeneficiary } from '@/shared/types/transfers';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { getParticipatingBanks } from '@/state/actions/beneficiaries/beneficiaries';
import {
  addBeneficiary,
  deleteBeneficiary,
  deleteOtherBankBeneficiary,
  editBeneficiaries,
  editOtherBankBeneficiaries,
} from '@/state/actions/beneficiaries/beneficiaryChanges';
import { requireFeature } from '@/state/actions/configuration/features';
import { isEditBeneficiaryFormChanged } from '@/state/actions/global/global';
import { known } from '@/state/actions/load';
import type { Thunk } from '@/state/thunk';
import type { BeneficiaryTexts } from './beneficiaryProblems';

/** The form closes where there is no bank to choose, but not over those that are known from before. */
export const loadBanksToChoose = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // Has to start before the load: it tells afterwards whether the customer has gone elsewhere, in
  // which case `pop` would close a scene that isn't this form.
  const hasLeft = watchScene();
  const { ok } = await dispatch(getParticipatingBanks());
  // A successful load counts even if its list is empty. A failed one counts only if the store
  // still holds at least one bank.
  const isKnown = ok || getState().beneficiaries.participatingBanks.length > 0;
  if (!isKnown && !hasLeft()) router.pop();
};

/** Opened over any other scene, the emptied form stays for the next beneficiary. */
const scenesToReturnTo: readonly (string | undefined)[] = [
  sceneNames.ACCOUNT_LISTING,
  sceneNames.TRANSFER_ACCOUNTS_LISTING,
  sceneNames.TRANSFER_ACCOUNTS_LISTING_NO_BACK,
];

/**
 * Leaves out the account number, because the callers send it under different names:
 * `beneficiaryAccount` or `accountNumber`.
 */
const namesOf = ({ name, nickname }: BeneficiaryTexts) => ({
  beneficiaryName: name,
  beneficiaryNickname: nickname,
});

type AccountKind = Pick<NewBeneficiary, 'beneficiaryType' | 'beneficiaryAccountType' | 'bankRefNo'>;

export const saveNewBeneficiary =
  (texts: BeneficiaryTexts, kind: AccountKind): Thunk<Promise<void>> =>
  async dispatch => {
    // Read before the request, as the scenes may have changed by the time the bank answers.
    const sceneBelow = router.getPreviousRoute();
    const { ok } = await dispatch(
      addBeneficiary({ ...kind, ...namesOf(texts), beneficiaryAccount: texts.accountNumber }),
    );
    // After a refusal the form stays open with its entries, ready for another try.
    if (!ok) return;

    formEvents.reset(formConstants.beneficiary);
    // Over the transfer's list of accounts the form closes; over the notifications it stays,
    // emptied by the reset above. With no scene below, `sceneBelow` is undefined, isn't in the
    // list, and the form stays as well.
    if (scenesToReturnTo.includes(sceneBelow)) router.leave(sceneNames.ADD_BENEFICIARY);
    // Not awaited, so the addition is finished without waiting for the accounts.
    if (sceneBelow === sceneNames.ACCOUNT_LISTING) void dispatch(getAccounts());
  };

/** Each kind has its own scene, its own switches, and its own notices for when they are off. */
const ownBank = {
  scene: sceneNames.EDIT_BENEFICIARY,
  edit: ['editBeneficiaries', 'EditBeneficiariesDisabled'],
  delete: ['deleteBeneficiaries', 'DeleteBeneficiariesDisabled'],
} as const;

/**
 * Must keep the same keys as `ownBank`, since `kindOf` returns either and its result is indexed by
 * the change.
 */
const otherBank = {
  scene: sceneNames.EDIT_OTHER_BANK_BENEFICIARY,
  edit: ['editOtherBankBeneficiaries', 'EditOtherBankBeneficiariesDisabled'],
  delete: ['deleteOtherBankBeneficiaries', 'DeleteOtherBankBeneficiariesDisabled'],
} as const;

const kindOf = (beneficiary: AnyBeneficiary) => (isAtOtherBank(beneficiary) ? otherBank : ownBank);

/** Whether the bank allows the change at present. If not, the customer is told. */
function requireChange(change: 'edit' | 'delete', beneficiary: AnyBeneficiary) {
  // The order in each pair matters: the switch first, then the notice. Deleting at another bank
  // gives `deleteOtherBankBeneficiaries` and `DeleteOtherBankBeneficiariesDisabled`.
  const [feature, notice] = kindOf(beneficiary)[change];
  return requireFeature(feature, notice);
}

export const openEditBeneficiary =
  (selectedBeneficiary: AnyBeneficiary): Thunk<Promise<void>> =>
  async dispatch => {
    if (!(await dispatch(requireChange('edit', selectedBeneficiary)))) return;
    // Clears the mark that an earlier visit may have left, so that the form opens as unchanged.
    dispatch(isEditBeneficiaryFormChanged(false));
    router.push(kindOf(selectedBeneficiary).scene, { selectedBeneficiary });
  };

/** Only an account at another bank has an `accountType`. */
export type EditedEntry = BeneficiaryTexts & { readonly accountType: string };

export const onUpdateBeneficiary =
  (beneficiary: AnyBeneficiary, entry: EditedEntry): Thunk<Promise<void>> =>
  async dispatch => {
    const hasLeft = watchScene();
    // For an own-bank beneficiary the whole record is sent with the entries laid over it, so the
    // spread of the old values must come first or it would undo the edit.
    const update = isAtOtherBank(beneficiary)
      ? updateAtOtherBank(beneficiary, entry)
      : editBeneficiaries({
          ...beneficiary,
          ...namesOf(entry),
          beneficiaryAccount: entry.accountNumber,
        });
    // The two branches are different thunks; the type argument reduces their answers to the one
    // field needed here.
    if (!(await dispatch<Promise<{ ok: boolean }>>(update)).ok) return;

    // The form is closed only if the customer is still on it, but the success is told in either
    // case.
    if (!hasLeft()) router.pop();
    PopupSnackbar.show(
      'Your Beneficiary has been successfully updated!',
      PopupSnackbar.Duration.MEDIUM,
    );
  };

/**
 * Shaped like the bank's answer, so that `onUpdateBeneficiary` treats a change that never went out
 * like a refused one and keeps the form open.
 */
const notSent = { ok: false };

/** The branch goes along by its reference, unless the bank lists it no longer. */
const updateAtOtherBank =
  (beneficiary: OtherBeneficiary, entry: EditedEntry): Thunk<Promise<{ ok: boolean }>> =>
  async dispatch => {
    if (!(await dispatch(requireChange('edit', beneficiary)))) return notSent;
    const banks = await dispatch(known(getParticipatingBanks, { loader: true }));
    // Without the list, a branch that is gone couldn't be told from one that merely wasn't loaded,
    // so nothing is sent.
    if (!banks.ok) return notSent;

    // The beneficiary carries only the branch's code, while the bank wants `bankRefNo`. If no bank
    // matches, the reference is undefined and the edit is sent all the same.
    const branch = banks.data.find(it => it.hostBranchCode === beneficiary.branchId);
    const { accountNumber, accountType } = entry;
    const { beneficiaryId } = beneficiary;
    return dispatch(
      editOtherBankBeneficiaries({
        beneficiaryId,
        ...namesOf(entry),
        accountNumber,
        accountType,
        bankRefNo: branch?.bankRefNo,
      }),
    );
  };

export const onDeleteBeneficiary =
  (beneficiary: AnyBeneficiary): Thunk<Promise<void>> =>
  async dispatch => {
    // Comes before the question, so that nobody is asked to confirm a deletion that is switched
    // off.
    if (!(await dispatch(requireChange('delete', beneficiary)))) return;
    if (!(await confirmChange('Delete', 'Beneficiary', nicknameOf(beneficiary)))) return;

    // The two kinds are deleted by different ids: `beneficiaryId` at another bank, `id` at this
    // one.
    const deletion = isAtOtherBank(beneficiary)
      ? deleteOtherBankBeneficiary(beneficiary.beneficiaryId)
      : deleteBeneficiary(beneficiary.id);
    if (!(await dispatch(deletion)).ok) return;

    // Reached only after the bank has agreed; a refused or unconfirmed deletion leaves the scenes
    // alone.
    router.leave(kindOf(beneficiary).scene);
    PopupSnackbar.show('Your beneficiary has been deleted!', PopupSnackbar.Duration.MEDIUM);
  };
