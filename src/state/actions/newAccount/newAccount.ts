import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

export const clearOpenNewAccountState = creator(actionTypes.CLEAR_OPEN_NEW_ACCOUNT_STATE);
