/*
 * Asks the customer, deregisters the phone by its token and, for the phone in hand, fetches the
 * status from which selectOwner tells its owner.
 */
import { PopupModal } from '@/shared/overlays';
import { getPushNotificationRegistrationStatus } from '@/state/actions/notifications/deviceStatus';
import { deregisterDevice } from '@/state/actions/notifications/pushDevices';
import { watchSession } from '@/state/actions/watchSession';
import type { Thunk } from '@/state/thunk';
import type { ListedDevice } from './deviceRules';

/** Takes a phone off the list, once the customer has confirmed it. */
export const removeDevice =
  ({ token, name, isCurrent }: ListedDevice): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Started before the popup opens, so that the check at the end covers both waits.
    const isLoggedOut = watchSession(getState);
    const isConfirmed = await PopupModal.confirm({
      header: 'Remove Device',
      body: ['Are you sure you want to remove ', { bold: name }, ' from your profile?'],
      yesButtonText: 'Remove',
      noButtonText: 'Cancel',
    });
    if (!isConfirmed) return;

    await dispatch(deregisterDevice(token));
    // Removing another phone doesn't bear on this status, so it isn't asked for then.
    if (isCurrent && !isLoggedOut()) await dispatch(getPushNotificationRegistrationStatus());
  };
