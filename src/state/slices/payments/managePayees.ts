import { actionTypes } from '../../actionTypes';
import { slice, stateOnly } from '../../slice';

const { Delete, UPDATE, CLEAR } = actionTypes.Payees;

/** How changing or deleting a payee went, for the app to tell the customer. */
export const managePayees = slice(
  { state: '' },
  stateOnly(...Object.values(Delete), ...Object.values(UPDATE), CLEAR),
);
