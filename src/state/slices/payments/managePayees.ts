import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const { Delete, UPDATE, CLEAR } = actionTypes.Payees;

const stateOnly = () => ({});

/** How changing or deleting a payee went, for the app to tell the customer. */
export const managePayees = slice(
  { state: '' },
  {
    [Delete.REQUEST]: stateOnly,
    [Delete.SUCCESS]: stateOnly,
    [Delete.FAILURE]: stateOnly,
    [UPDATE.REQUEST]: stateOnly,
    [UPDATE.SUCCESS]: stateOnly,
    [UPDATE.FAILURE]: stateOnly,
    [CLEAR]: stateOnly,
  },
);
