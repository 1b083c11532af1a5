import { useEffect } from 'react';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectBillPayees } from '@/state/selectors/billPayment';
import type { Thunk } from '@/state/thunk';

/** The payees of bills. They are loaded when the screen opens without any. */
export function useBillPayees() {
  const dispatch = useAppDispatch();
  useEffect(() => dispatch(loadMissingPayees), [dispatch]);
  return useAppSelector(selectBillPayees);
}

const loadMissingPayees: Thunk = (dispatch, getState) => {
  if (getState().billPayee.billPayeeAccounts.length === 0) void dispatch(getBillPayees());
};
