import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';

const { GetRecurringBillPayments, REMOVE_RECURRING_BILL_PAYMENT } =
  actionTypes.RecurringBillPayments;

test('a cancelled auto-payment goes, and the others stay', () => {
  const { dispatch, getState } = createAppStore();
  dispatch({
    type: GetRecurringBillPayments.SUCCESS,
    payload: [1, 2, 3].map(reqId => ({ reqId })),
  });
  dispatch({ type: REMOVE_RECURRING_BILL_PAYMENT, payload: 2 });
  expect(getState().recurringBillPayments.recurringPayments).toEqual([{ reqId: 1 }, { reqId: 3 }]);
});
