import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';

const { GetRecurringBillPayments, REMOVE_RECURRING_BILL_PAYMENT } =
  actionTypes.RecurringBillPayments;

test('a cancelled auto-payment goes, and the others stay under their payees’ names', () => {
  const { dispatch, getState } = createAppStore();
  dispatch({
    type: GetRecurringBillPayments.SUCCESS,
    payload: [1, 2, 3].map(reqId => ({ reqId, trqd: { payeeNickname: 'Ann&#39;s' } })),
  });
  dispatch({ type: REMOVE_RECURRING_BILL_PAYMENT, payload: 2 });
  expect(getState().recurringBillPayments.recurringPayments).toEqual(
    [1, 3].map(reqId => ({ reqId, trqd: { payeeNickname: "Ann's" } })),
  );
});
