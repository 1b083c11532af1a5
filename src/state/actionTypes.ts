import type { RequestGroup } from './action';

/** The three texts of a request group, from its base text. */
function request<Base extends string>(base: Base) {
  return {
    REQUEST: `${base}_REQUEST`,
    SUCCESS: `${base}_SUCCESS`,
    FAILURE: `${base}_FAILURE`,
  } as const satisfies RequestGroup;
}

/** Every text that an action's `type` may hold. Screens branch on them. */
export const actionTypes = {
  CLEAR_BENEFICIARY: 'CLEAR_BENEFICIARY',

  ParticipatingBanks: request('GET_PARTICIPATING_BANKS'),
} as const;
