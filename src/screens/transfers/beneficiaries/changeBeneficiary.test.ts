/*
 * Runs the thunks that add, edit and delete beneficiaries, and the one that loads the banks for
 * the form, against a fresh store with the bank's API replaced by `mockBank`. A case decides how
 * the bank answers, dispatches one of the thunks, and checks what the customer is told, which
 * scene ends on top or which calls were sent. Messages are looked for in two places: the store,
 * through `getErrors`, which holds the success text of an addition too, and the spied snackbar.
 */
import { openScenes } from '@tests/openScenes';
import { beneficiary, featuresOn } from '@tests/samples';
import { beneficiaries, otherBeneficiaries } from '@/mock/transfers/beneficiaries';
import { participatingBanks } from '@/mock/transfers/participatingBanks';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { errorMessages, toastMessages } from '@/shared/texts/texts';
import { getParticipatingBanks } from '@/state/actions/beneficiaries/beneficiaries';
import { getErrors } from '@/state/selectors/errors';
import { createAppStore } from '@/state/store';
import {
  loadBanksToChoose,
  onDeleteBeneficiary,
  onUpdateBeneficiary,
  saveNewBeneficiary,
} from './changeBeneficiary';

const mockBank = {
  addBeneficiary: jest.fn(),
  deleteBeneficiary: jest.fn(),
  editOtherBankBeneficiary: jest.fn(),
  getParticipatingOtherBanks: jest.fn(),
  deleteOtherBankBeneficiary: jest.fn(),
  getBeneficiaryDetails: jest.fn(),
  getOtherBeneficiaryDetails: jest.fn(),
};
// Jest lifts this call above the imports, and allows the factory to name `mockBank` only because
// of its `mock` prefix. The constant is read when `openApi` is called, by which time it has been
// set.
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

// Both lists answer with an empty array unless a case says otherwise, as a bare `jest.fn()` would
// give undefined where a list is expected.
beforeEach(() => {
  mockBank.getBeneficiaryDetails.mockResolvedValue([]);
  mockBank.getOtherBeneficiaryDetails.mockResolvedValue([]);
});

const texts = { name: 'Tamara Reid', accountNumber: '90017745', nickname: 'Tamara' };
const { TRANSFER_ACCOUNTS_LISTING: tabs, ADD_BENEFICIARY: form, NOTIFICATIONS: inbox } = sceneNames;
const added = toastMessages.successMessages.beneficiaryAdded;

// A row gives the scene below the form, the bank's refusal, the message and the scene on top at
// the end. Over the inbox even a success ends on the form, as that scene isn't one to return to.
// Of the refusals only 409 has a text of its own; the others share the general one, whether their
// status is a string, a number or absent.
test.each([
  [tabs, undefined, added, tabs],
  [inbox, undefined, added, form],
  [tabs, { status: '409' }, 'The nickname is already in use, please try another.', form],
  [tabs, { status: 502 }, errorMessages.serverError, form],
  [tabs, {}, errorMessages.serverError, form],
  [tabs, { status: '404' }, errorMessages.serverError, form],
])('added over %s and refused with %j: "%s", on %s', async (below, refusal, told, endsOn) => {
  const scenes = openScenes(below, form);
  if (refusal) mockBank.addBeneficiary.mockRejectedValueOnce(refusal);
  const { dispatch, getState } = createAppStore();

  await dispatch(saveNewBeneficiary(texts, { beneficiaryType: 'otherbank' }));

  expect(getErrors(getState())?.message).toBe(told);
  expect(scenes.names().at(-1)).toBe(endsOn);
  scenes.detach();
});

// The refusals stand for successive loads, and `undefined` for one that brings the banks. In the
// second row the first load fills the store, so the failure of the next one doesn't close the
// form.
test.each([
  ['closes where no bank can be chosen', [{ status: 500 }], tabs],
  ['keeps its entries where the banks are known', [undefined, { status: 500 }], form],
])('the form for another bank %s', async (_, refusals, endsOn) => {
  const scenes = openScenes(tabs, form);
  const { dispatch } = createAppStore();
  for (const refusal of refusals) {
    mockBank.getParticipatingOtherBanks.mockImplementationOnce(async () => {
      if (refusal) throw refusal;
      return participatingBanks;
    });
  }
  // Uses up the first queued answer, so that `loadBanksToChoose` meets the failing one with the
  // banks already in the store.
  if (refusals.length > 1) await dispatch(getParticipatingBanks());
  await dispatch(loadBanksToChoose());
  expect(scenes.names().at(-1)).toBe(endsOn);
  scenes.detach();
});

// The third column is how many edits reach the bank. A failed load of banks stops the edit, while
// a branch missing from a loaded list doesn't: cutting the list to its first bank still expects
// one call, with `bankRefNo` undefined.
test.each([
  ['the banks come late', async () => participatingBanks, 1, 'successfully updated'],
  ['the banks fail to load', () => Promise.reject({ status: '500' }), 0, 'encountered an error'],
  ['its branch is gone', async () => participatingBanks.slice(0, 1), 1, 'successfully updated'],
])('a change to a beneficiary at another bank when %s', async (_, banks, sent, told) => {
  mockBank.getParticipatingOtherBanks.mockImplementation(banks);
  const bars = jest.spyOn(PopupSnackbar, 'show');
  const { dispatch, getState } = createAppStore();
  dispatch(featuresOn('editOtherBankBeneficiaries'));
  const landlord = otherBeneficiaries[1];
  if (!landlord) throw new Error('Nobody to change');

  await dispatch(onUpdateBeneficiary(landlord, { ...texts, accountType: 'saving' }));
  // Calls the row's own function instead of the mock to work out the expected reference. A
  // rejection becomes an empty list, which does no harm as no call is expected then.
  const listed = await banks().catch(() => []);
  const { bankRefNo } = listed.find(it => it.hostBranchCode === landlord.branchId) ?? {};
  const changes = expect.objectContaining({ beneficiaryId: landlord.beneficiaryId, bankRefNo });
  // `Array(0).fill` gives an empty array, so a row with 0 demands that no edit was sent at all.
  expect(mockBank.editOtherBankBeneficiary.mock.calls).toEqual(Array(sent).fill([changes]));
  expect(bars.mock.calls.at(-1)?.[0] ?? getErrors(getState())?.message).toContain(told);
});

test.each([
  [undefined, 'Your beneficiary has been deleted!'],
  [{ status: 500 }, errorMessages.serverError],
])('a deletion refused with %j tells only: %s', async (refusal, message) => {
  jest.spyOn(PopupModal, 'confirm').mockResolvedValue(true);
  const bars = jest.spyOn(PopupSnackbar, 'show');
  if (refusal) mockBank.deleteBeneficiary.mockRejectedValueOnce(refusal);
  const { dispatch, getState } = createAppStore();
  dispatch(featuresOn('deleteBeneficiaries'));
  const keisha = beneficiary(7, 'Keisha');
  mockBank.getBeneficiaryDetails.mockResolvedValue([keisha]);
  // Leaves an older snackbar showing, so that the refused row proves it is gone by the end and
  // can't be taken for a success. Its own call is then cleared from the record, or it would count
  // among the messages told.
  PopupSnackbar.show('The one before was deleted!');
  bars.mockClear();

  await dispatch(onDeleteBeneficiary(keisha));
  expect(PopupSnackbar.isShowing()).toBe(!refusal);
  // Gathers what was said through both channels and drops the empty ones. A deletion that spoke
  // twice, or in both places, would give two entries and fail.
  const told = [...bars.mock.calls.map(([text]) => text), getErrors(getState())?.message];
  expect(told.filter(Boolean)).toEqual([message]);
});

// With one switch on, a beneficiary of each kind is tried. The expected values are argument lists
// per call, so `[[520417]]` means a single call with that id and `[]` none.
test.each([
  ['deleteBeneficiaries', [[520417]], [], 'DeleteOtherBankBeneficiariesDisabled'],
  ['deleteOtherBankBeneficiaries', [], [[730112]], 'DeleteBeneficiariesDisabled'],
])('with only %s on, the other kind is not deleted', async (featureName, own, other, notice) => {
  // The customer agrees to whatever is asked, so only the switch can be what holds a deletion
  // back.
  jest.spyOn(PopupModal, 'confirm').mockResolvedValue(true);
  const show = jest.spyOn(PopupModal, 'show');
  const { dispatch } = createAppStore();
  dispatch(featuresOn(featureName));

  for (const beneficiary of [...beneficiaries.slice(0, 1), ...otherBeneficiaries.slice(0, 1)]) {
    await dispatch(onDeleteBeneficiary(beneficiary));
  }

  expect(mockBank.deleteBeneficiary.mock.calls).toEqual(own);
  expect(mockBank.deleteOtherBankBeneficiary.mock.calls).toEqual(other);
  expect(show.mock.calls).toEqual([[notice]]);
});
