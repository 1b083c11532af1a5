import type { AppState } from '../rootReducer';

/** Whether Quick Send is on, and was set up by the customer whose session this is. */
export const selectOwnsQuickSend = ({ quickSend, auth }: AppState): boolean =>
  quickSend.isEnabled === true && quickSend.quickSendAccount?.crmId === auth.crmId;
