import { deviceFacts } from '@/platform/device/deviceFacts';
import { env } from '@/shared/environment';
import { isCriticalUpdate } from '@/shared/versions';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { behindLoader } from '../global/loader';
import { toggleActiveModal } from '../global/modal';
import { request } from '../request';

const getUpdates = request(
  {
    REQUEST: actionTypes.CHECK_UPDATES_REQUEST,
    SUCCESS: actionTypes.CHECK_UPDATES_SUCCESS,
    FAILURE: actionTypes.CHECK_UPDATES_FAILURE,
  },
  api => api.checkForUpdates(),
  { serverError: 'every' },
);

const isLocalBuild = env.LOCAL_SERVER || deviceFacts.appVersion.includes('local');

/** Answers whether the customer may go on; a critical update stops them and shows itself. */
export const checkForUpdates =
  ({ isSilent = false } = {}): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(isSilent ? getUpdates() : behindLoader(getUpdates()));
    const isOutdated = !isLocalBuild && outcome.ok && isCriticalUpdate(outcome.data.latestVersion);

    if (isOutdated) dispatch(toggleActiveModal('UpdatesAvailable'));
    return outcome.ok && !isOutdated;
  };
