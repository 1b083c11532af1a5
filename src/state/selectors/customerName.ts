import type { AppState } from '../rootReducer';

/** First and last name, as the bank writes them. */
export const selectCustomerName = ({ userProfile }: AppState): string =>
  `${userProfile.firstName} ${userProfile.lastName}`;
