import { setImmediate } from 'node:timers/promises';
import { connectBank } from '@tests/bank/connectBank';
import { beneficiary, landlord } from '@tests/samples';
import { errorMessages, toastMessages } from '@/shared/texts/texts';
import { getErrors } from '../../selectors/errors';
import { createAppStore } from '../../store';
import type { Thunk } from '../../thunk';
import { endSession } from '../session/logout';
import { getBeneficiaryDetails, getOtherBeneficiaryDetails } from './beneficiaries';
import {
  addBeneficiary,
  deleteBeneficiary,
  deleteOtherBankBeneficiary,
  editBeneficiaries,
  editOtherBankBeneficiaries,
} from './beneficiaryChanges';

const bank = connectBank();

const may = beneficiary(7, 'May');
const moved = { ...may, beneficiaryAccount: '111222333' };
const movedAbroad = { ...moved, beneficiaryCurrency: 'USD' };
const chequing = { ...landlord, accountType: 'chequing' };
const newMay = { ...may, beneficiaryType: 'retail' } as const;
const newLandlord = {
  ...landlord,
  beneficiaryType: 'otherbank',
  beneficiaryAccount: landlord.accountNumber,
} as const;

const lists = ['', 'otherbank'].map(name => `GET /api/transfers/beneficiaries/${name}`);

// biome-ignore format: a table
test.each([
  ['a new beneficiary', addBeneficiary(newMay), [], [may]],
  ['a change', editBeneficiaries(moved), [may], [moved]],
  ['a change to an account in another currency', editBeneficiaries(moved), [may], [movedAbroad]],
  ['a deletion', deleteBeneficiary(may.id), [may], []],
  ['a new one at another bank', addBeneficiary(newLandlord), [], [landlord]],
  ['a change at another bank', editOtherBankBeneficiaries({ ...chequing, bankRefNo: '9' }), [landlord], [chequing]],
  ['a deletion at another bank', deleteOtherBankBeneficiary(landlord.beneficiaryId), [landlord], []],
])('%s that fails has been made if the list shows it', async (_, change, before, after) => {
  const { dispatch, getState } = createAppStore();
  const hold = (body: readonly object[]) => lists.forEach(list => void bank.answer(list, { body }));
  hold(before);
  await dispatch(getBeneficiaryDetails());
  await dispatch(getOtherBeneficiaryDetails());

  expect(await dispatch(change)).toMatchObject({ ok: false });
  expect(getState().global.serverError).toBe(true);
  hold(after);
  expect(await dispatch(change)).toMatchObject({ ok: true });
});

test.each([
  ['a beneficiary', newMay, [may]],
  ['one at another bank', newLandlord, [landlord]],
])('%s whose nickname is in use since a lost answer is added', async (_, added, body) => {
  const { dispatch, getState } = createAppStore();
  bank.answer('POST /api/transfers/beneficiaries/new', { status: 409, body: { status: 409 } });
  for (const list of lists) bank.answer(list, { body: [] });
  expect(await dispatch(addBeneficiary(added))).toMatchObject({ ok: false });
  expect(getErrors(getState())?.message).toBe(errorMessages.duplicateNickname);
  for (const list of lists) bank.answer(list, { body });
  expect(await dispatch(addBeneficiary(added))).toMatchObject({ ok: true });
});

test.each([newMay, newLandlord])(
  "an addition isn't told as a failure where the list can't be loaded again",
  async added => {
    const { dispatch, getState } = createAppStore();
    bank.answer('POST /api/transfers/beneficiaries/new', {});
    for (const list of lists) bank.answer(list, { status: 500 });
    await dispatch(addBeneficiary(added));
    while (!getState().ownBankBeneficiaries.error && !getState().beneficiaries.hasFailed)
      await setImmediate();
    expect(getErrors(getState())?.message).toBe(toastMessages.successMessages.beneficiaryAdded);
  },
);

test.each<[string, Thunk<Promise<object>>]>([
  ['a change', editBeneficiaries(moved)],
  ['a deletion', deleteBeneficiary(may.id)],
])(
  '%s that is looked after as its customer logs out tells the next one nothing',
  async (_, change) => {
    const { dispatch, getState } = createAppStore();
    for (const list of lists) {
      bank.answer(list, () => {
        dispatch(endSession());
        return { body: [may] };
      });
    }
    expect(await dispatch(change)).toMatchObject({ reason: 'cancelled' });
    expect(getErrors(getState())).toBeUndefined();
  },
);
