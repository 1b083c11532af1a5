import { connectBank } from '@tests/bank/connectBank';
import { beneficiary, landlord } from '@tests/samples';
import { createAppStore } from '../../store';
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
const chequing = { ...landlord, accountType: 'chequing' };
const newMay = { ...may, beneficiaryType: 'retail' } as const;
const newLandlord = {
  ...landlord,
  beneficiaryType: 'otherbank',
  beneficiaryAccount: landlord.accountNumber,
} as const;

// biome-ignore format: a table
test.each([
  ['a new beneficiary', addBeneficiary(newMay), [], [may]],
  ['a change', editBeneficiaries(moved), [may], [moved]],
  ['a deletion', deleteBeneficiary(may.id), [may], []],
  ['a new one at another bank', addBeneficiary(newLandlord), [], [landlord]],
  ['a change at another bank', editOtherBankBeneficiaries({ ...chequing, bankRefNo: '9' }), [landlord], [chequing]],
  ['a deletion at another bank', deleteOtherBankBeneficiary(landlord.beneficiaryId), [landlord], []],
])('%s that fails has been made if the list shows it', async (_, change, before, after) => {
  const { dispatch, getState } = createAppStore();
  const lists = ['', 'otherbank'].map(name => `GET /api/transfers/beneficiaries/${name}`);
  const hold = (body: readonly object[]) => lists.forEach(list => void bank.answer(list, { body }));
  hold(before);
  await dispatch(getBeneficiaryDetails());
  await dispatch(getOtherBeneficiaryDetails());

  expect(await dispatch(change)).toMatchObject({ ok: false });
  expect(getState().global.serverError).toBe(true);
  hold(after);
  expect(await dispatch(change)).toMatchObject({ ok: true });
});
