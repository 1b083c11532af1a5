import { createSelector } from '@reduxjs/toolkit';
import { capitalizeFirstLetter } from '@/shared/texts/strings';
import type { AppState } from '@/state/rootReducer';

const writeName = (name: string) => capitalizeFirstLetter(name.toLowerCase());

/** The customer as agreements and signature name them. What isn't known is empty. */
export const selectSigner = createSelector(
  [(state: AppState) => state.userProfile],
  ({ firstName, lastName, details }) => ({
    firstName: writeName(firstName),
    lastName: writeName(lastName),
    trn: details?.trn ?? '',
    address: details?.address ?? '',
  }),
);

/** A signature without a name or a tax number binds nobody. */
export function selectCanSign(state: AppState): boolean {
  const { firstName, lastName, trn } = selectSigner(state);
  return Boolean((firstName || lastName) && trn);
}
