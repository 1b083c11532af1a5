import { actionTypes } from '../../actionTypes';
import { errorText, slice } from '../../slice';

/** Why somebody who signs up got no access code, in words for them. */
export const accessCode = slice(
  { error: null as string | null },
  {
    [actionTypes.AccessCode.FAILURE]: (error: unknown) => ({ error: errorText(error) }),
    [actionTypes.AccessCode.CLEAR]: () => ({ error: null }),
  },
);
