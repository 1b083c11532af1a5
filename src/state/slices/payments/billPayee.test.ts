import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';

const payee = (payeeId: number, bnfId: string, merchantFieldValue: string) => ({
  payeeId,
  payeeNickname: `Payee ${payeeId}`,
  bnfId,
  merchantFieldMappings: [
    { cmfId: 1, merchantFieldId: `${bnfId}_PHONE_NO_MFM`, merchantFieldValue },
  ],
});

test.each([
  [actionTypes.Payees.UPDATE.SUCCESS, payee(2, 'FTOP', '999'), ['999', '111', '333']],
  [actionTypes.Payees.Delete.SUCCESS, 1, ['222', '333']],
])("the payees follow %s, though they can't be loaded again", (type, payload, numbers) => {
  const { dispatch, getState } = createAppStore();
  dispatch({
    type: actionTypes.GET_BILL_PAYEES_SUCCESS,
    payload: [payee(2, 'FTOP', '222'), payee(1, 'DTOP', '111'), payee(3, 'DIGI', '333')],
  });
  dispatch({ type, payload });

  const payees = getState().billPayee.billPayeeAccounts;
  expect(payees.map(it => it.merchantFieldMappings[0]?.merchantFieldValue)).toEqual(numbers);
});
