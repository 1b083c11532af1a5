import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';

test('the beneficiaries are still loading when the banks have come before them', () => {
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.ParticipatingBanks.REQUEST });
  dispatch({ type: actionTypes.GET_OTHER_BENEFICIARY_DETAILS_REQUEST });
  dispatch({ type: actionTypes.ParticipatingBanks.SUCCESS, payload: [] });

  expect(getState().beneficiaries.isFetching).toBe(true);
});
