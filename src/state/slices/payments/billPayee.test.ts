import type { BillPayee } from '@/shared/types/payments';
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
const numbersOf = (payees: readonly BillPayee[] | null) =>
  payees?.map(({ merchantFieldMappings: [field] }) => field?.merchantFieldValue);

test.each([
  [actionTypes.Payees.UPDATE.SUCCESS, payee(2, 'FTOP', '999'), ['999', '111', '333']],
  [actionTypes.Payees.Delete.SUCCESS, 1, ['222', '333']],
])(
  "payees and recipients follow %s, though they can't be loaded again",
  (type, payload, numbers) => {
    const { dispatch, getState } = createAppStore();
    dispatch({
      type: actionTypes.GET_BILL_PAYEES_SUCCESS,
      payload: [payee(2, 'FTOP', '222'), payee(1, 'DTOP', '111'), payee(3, 'DIGI', '333')],
    });
    dispatch({ type, payload });

    expect(numbersOf(getState().billPayee.billPayeeAccounts)).toEqual(numbers);
    const phones = numbers.filter(number => number !== '333');
    expect(numbersOf(getState().mobileTopUpRecipients.recipients)?.sort()).toEqual(phones.sort());
  },
);
