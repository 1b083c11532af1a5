import { getMobileNumberFromBillPayeeAccount } from '@/shared/products/topUpRecipients';
import { actionTypes } from '../../actionTypes';
import { mobileTopUpRecipients } from './mobileTopUpRecipients';

const payee = (payeeId: number, bnfId: string, merchantFieldValue: string) => ({
  payeeId,
  payeeNickname: `Phone ${payeeId}`,
  bnfId,
  merchantFieldMappings: [
    { cmfId: 1, merchantFieldId: `${bnfId}_PHONE_NO_MFM`, merchantFieldValue },
  ],
});
const loaded = mobileTopUpRecipients(undefined, {
  type: actionTypes.GET_BILL_PAYEES_SUCCESS,
  payload: [payee(2, 'FTOP', '222'), payee(1, 'DTOP', '111'), payee(3, 'DIGI', '333')],
});

test.each([
  [actionTypes.Payees.UPDATE.SUCCESS, payee(2, 'FTOP', '999'), ['111', '999']],
  [actionTypes.Payees.Delete.SUCCESS, 1, ['222']],
])('the recipients follow %s without another load', (type, payload, numbers) => {
  const { recipients } = mobileTopUpRecipients(loaded, { type, payload });
  expect(recipients?.map(getMobileNumberFromBillPayeeAccount)).toEqual(numbers);
});
