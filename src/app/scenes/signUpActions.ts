import type { AppTools } from '@/components/appTools';
import type { SceneAction } from '@/navigation/Scene';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { endSession } from '@/state/actions/session/logout';
import { ask, goBack } from './actions';

const logCancel = ({ router }: AppTools) => {
  const step = router.getCurrentRoute()?.replace('SignUp', '');
  logEvent(`Sign_Up_Cancel_Btn_${step}`);
};

export const cancelSignUp: SceneAction = tools => {
  logCancel(tools);
  ask('CancelSignUpModal')(tools);
};

const askToCancelSecuritySetup = ask('CancelSecuritySetupModal');

/** A profile that was made has its session by now, and whoever identifies themselves next may be another. */
export const leavePassword: SceneAction = async tools => {
  if (await appAuthToken.getSessionToken()) askToCancelSecuritySetup(tools);
  else tools.router.leave(sceneNames.SIGN_UP_CREATE_PASSWORD);
};

export const cancelSecuritySetup: SceneAction = tools => {
  logCancel(tools);
  askToCancelSecuritySetup(tools);
};

/** A set-up that began on the login ends its session on the way back there. */
export const leaveSecuritySetup: SceneAction = ({ dispatch, router }) => {
  if (router.getPreviousRoute() === sceneNames.LOGIN) dispatch(endSession());
  else router.pop();
};

/** The same by the phone's back key alone, which is pressed by habit: so it asks before it ends the session. */
export const leaveTokenChoice: SceneAction = tools => {
  if (tools.router.getPreviousRoute() === sceneNames.LOGIN) askToCancelSecuritySetup(tools);
  else tools.router.pop();
};

/** Once the soft token is linked to its app, only the screen itself leads on. */
const unlessTokenIsLinked =
  (step: SceneAction): SceneAction =>
  tools => {
    if (!tools.getState().securitySetup.token?.isLinkedToRSAApp) return step(tools);
    PopupModal.show({
      header: 'Soft Token Setup In Progress',
      body: "You're almost done! Press 'Finish Setup' to start enjoy using the ZAV mobile app.",
      yesButtonText: 'Okay',
    });
  };

/** Once a hard token was requested, the customer stays with it. */
const unlessTokenIsRequested =
  (step: SceneAction): SceneAction =>
  tools => {
    if (!tools.getState().securitySetup.tokenRequest) return step(tools);
    PopupModal.show({
      header: 'Hard Token Setup In Progress',
      body: "You've already selected a token. You are required to stick with your choice.",
      yesButtonText: 'Okay',
    });
  };

export const softToken = {
  back: unlessTokenIsLinked(goBack),
  close: (tools: AppTools) => {
    logCancel(tools);
    unlessTokenIsLinked(askToCancelSecuritySetup)(tools);
  },
};

export const hardTokenRequest = {
  back: unlessTokenIsRequested(goBack),
  close: (tools: AppTools) => {
    logCancel(tools);
    unlessTokenIsRequested(askToCancelSecuritySetup)(tools);
  },
};

export const stayForCongratulations: SceneAction = () =>
  PopupModal.show({
    header: 'Almost Finished Setting Up',
    body: "Review the information here and then you'll be able to enjoy using the ZAV mobile app.",
    yesButtonText: 'Okay',
  });

export const skipOnboarding: SceneAction = ({ router }) => {
  logEvent('Sign_Up_Onboarding_Skipped');
  router.push(sceneNames.SIGN_UP_REQUIREMENTS);
};
