import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

export const cancelTransfer = creator(actionTypes.TRANSFER_CANCELLED);
