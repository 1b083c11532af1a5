import { playPosition } from '@/platform/maps/geolocation';
import { kingston } from '@/platform/maps/location';
import { onConnectivityChange } from '@/platform/network/connectivity';
import { platformOS } from '@/platform/platformOS';
import { feedbackService } from '@/platform/services/feedbackService';
import { monitoringService } from '@/platform/services/monitoringService';
import { env } from '@/shared/environment';
import { appAuthToken } from '@/shared/session/appToken';
import { getAppFeaturesDetails, getToggledFeatures } from '@/state/actions/configuration/features';
import { networkConnectivityChanged } from '@/state/actions/global/global';
import { setApiKey, setTraceId } from '@/state/actions/global/startUp';
import { followSession } from '@/state/actions/session/followSession';
import { forgetLeftovers } from '@/state/actions/session/forgetLeftovers';
import { endSession } from '@/state/actions/session/logout';
import type { AppDispatch } from '@/state/thunk';
import { offerScenes } from './developer/offerScenes';

const feedbackSettings = {
  android: { key: env.FEEDBACK_KEY_ANDROID, signature: env.FEEDBACK_SIGNATURE_ANDROID },
  ios: { key: env.FEEDBACK_KEY_IOS, signature: env.FEEDBACK_SIGNATURE_IOS },
};

/** Runs once for each start of the app, and returns what ends it. */
export function startUp(dispatch: AppDispatch): () => void {
  monitoringService.start({
    key: env.MONITORING_KEY,
    url: env.MONITORING_URL,
    enabled: env.MONITORING_ENABLED,
  });
  monitoringService.ignoreAddresses(['http://localhost:8081.*']);
  feedbackService.register(feedbackSettings[platformOS]);

  // The local bank's branches then show, wherever the browser runs.
  if (env.LOCAL_SERVER) playPosition(kingston);

  offerScenes();
  const stopFollowing = followSession(dispatch);
  dispatch(setTraceId());
  // Requests wait for both: a killed run leaves its session behind, and the bank knows a run by its key.
  void appAuthToken.deleteSessionToken();
  void forgetLeftovers();
  void dispatch(setApiKey());

  const stopWatching = onConnectivityChange(isConnected => {
    dispatch(networkConnectivityChanged(isConnected));
    dispatch(getToggledFeatures());
    dispatch(getAppFeaturesDetails());
  });

  return () => {
    // What still waits for an answer ends with the session, and never goes on in the next drawing.
    dispatch(endSession());
    stopFollowing();
    stopWatching();
  };
}
