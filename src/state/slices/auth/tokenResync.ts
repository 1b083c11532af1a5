import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** Whether the customer has put off setting their token right until the next login. */
export const tokenResync = slice(
  { wasDismissed: false },
  { [actionTypes.TokenResync.DISMISS]: () => ({ wasDismissed: true }) },
);
