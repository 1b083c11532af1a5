import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

export const clearBillPayment = creator(actionTypes.BILL_PAYMENT_CLEAR);
