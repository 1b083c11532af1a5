import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

/** Forgets how adding the last beneficiary went. */
export const clearBeneficiary = creator(actionTypes.CLEAR_BENEFICIARY);
