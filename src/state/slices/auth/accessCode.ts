import type { AccessCode } from '@/shared/types/signUp';
import { actionTypes } from '../../actionTypes';
import { errorText, slice } from '../../slice';

/** The access code with which somebody signs up; `error` is a text for them. */
export const accessCode = slice(
  { crmId: '', error: null as string | null },
  {
    [actionTypes.AccessCode.SUCCESS]: (answer: AccessCode | null) => ({
      crmId: answer?.crmId ?? '',
    }),
    [actionTypes.AccessCode.FAILURE]: (error: unknown) => ({ error: errorText(error) }),
    [actionTypes.AccessCode.CLEAR]: () => ({ error: null }),
  },
);
