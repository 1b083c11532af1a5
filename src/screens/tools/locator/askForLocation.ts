import { permissions } from '@/platform/device/permissions';
import { platformOS } from '@/platform/platformOS';
import { toggleActiveModal } from '@/state/actions/global/modal';
import type { Thunk } from '@/state/thunk';

/** Asks an iPhone's owner whether the app may know where it is. On Android the login does. */
export const askForLocation = (): Thunk<Promise<void>> => async dispatch => {
  if (platformOS !== 'ios') return;
  try {
    const { location } = await permissions.check(['location']);
    if (location === 'denied') await permissions.request(['location']);
    else if (location === 'blocked') dispatch(toggleActiveModal('LocationPermission'));
  } catch {
    // The map shows all the same, only without the customer on it.
  }
};
