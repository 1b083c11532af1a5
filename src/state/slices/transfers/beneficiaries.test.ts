import { beneficiary, landlord } from '@tests/samples';
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';

test('the beneficiaries are still loading when the banks have come before them', () => {
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.ParticipatingBanks.REQUEST });
  dispatch({ type: actionTypes.GET_OTHER_BENEFICIARY_DETAILS_REQUEST });
  dispatch({ type: actionTypes.ParticipatingBanks.SUCCESS, payload: [] });

  expect(getState().beneficiaries.isFetching).toBe(true);
});

test('both names of every beneficiary are as they were typed', () => {
  const { dispatch, getState } = createAppStore();
  const sent = { beneficiaryName: 'Ann O&#39;Neil', beneficiaryNickname: 'Mom &#38; Dad' };
  const typed = { beneficiaryName: "Ann O'Neil", beneficiaryNickname: 'Mom & Dad' };
  const answer = (list: string, one: object) =>
    dispatch({ type: `GET_${list}_DETAILS_SUCCESS`, payload: [{ ...one, ...sent }] });
  answer('BENEFICIARY', beneficiary(7, ''));
  answer('OTHER_BENEFICIARY', landlord);

  expect(getState().ownBankBeneficiaries.beneficiaries).toMatchObject([typed]);
  expect(getState().beneficiaries.otherBeneficiaries).toMatchObject([typed]);
});

test("an account's new number shows at once, though the list can't be loaded again", () => {
  const { dispatch, getState } = createAppStore();
  const [may, zoe] = [beneficiary(7, 'May'), beneficiary(8, 'Zoe')];
  dispatch({ type: 'GET_BENEFICIARY_DETAILS_SUCCESS', payload: [may, zoe] });
  dispatch({ type: 'GET_OTHER_BENEFICIARY_DETAILS_SUCCESS', payload: [landlord] });

  const moved = { ...may, beneficiaryAccount: '111222333' };
  const { beneficiaryId } = landlord;
  dispatch({ type: 'EDIT_BENEFICIARY_SUCCESS', payload: moved });
  const payload = { beneficiaryId, accountNumber: '777' };
  dispatch({ type: 'EDIT_OTHER_BANK_BENEFICIARY_SUCCESS', payload });

  expect(getState().ownBankBeneficiaries.beneficiaries).toEqual([moved, zoe]);
  const [moneyGoesTo] = getState().beneficiaries.otherBeneficiaries;
  expect(moneyGoesTo).toEqual({ ...landlord, accountNumber: '777' });
});
