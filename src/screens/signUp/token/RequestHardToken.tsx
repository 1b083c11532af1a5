/*
 * Lets the customer order a hard token and then choose between two ways on. A successful request
 * ticks the first step and adds a second; leaving ends the session, while a token already in hand
 * leads to the registration. The store's flag enables the main button, whereas the local one
 * governs the steps shown.
 */
import { useState } from 'react';
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupSnackbar } from '@/shared/overlays';
import { endSession } from '@/state/actions/session/logout';
import { requestHardToken } from '@/state/actions/signUp/securitySetup';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { signUpProgress } from './ringValues';
import { type StepItem, StepsList } from './StepsList';

const collectStep: StepItem = {
  body: "Your token has been requested. Once you've received it, log in and complete the process.\n\nIf you've already received it, select “TOKEN ALREADY COLLECTED” to continue.",
};

/** Orders a token. The customer then leaves to collect it, or has it in hand and goes on. */
export function RequestHardToken() {
  const dispatch = useAppDispatch();
  const passed = usePassedProps(sceneNames.SIGN_UP_REQUEST_HARD_TOKEN);
  // Compared with true, so that any other value, a missing one included, keeps the button
  // disabled.
  const isHardTokenRequested = useAppSelector(state => state.securitySetup.tokenRequest === true);
  // Belongs to this mount alone: a screen opened anew starts with the unticked first step, even if
  // the store already knows of a request.
  const [isCompleted, setIsCompleted] = useState(false);

  async function requestToken() {
    logEvent('Sign_Up_Request_Hard_Token_Button');
    // After a failed request the step stays unticked, with its button in place, and no success is
    // logged.
    if (!(await dispatch(requestHardToken()))) return;
    setIsCompleted(true);
    logEvent('Sign_Up_Requested_Hard_Token_Success');
  }

  function navigateToLoginPage() {
    dispatch(endSession());
    PopupSnackbar.show(
      "Login when you've collected your token to continue setting it up.",
      PopupSnackbar.Duration.LONG,
    );
    logEvent('Sign_Up_Hard_Token_Not_Yet_Collected');
  }

  function registerToken() {
    // Hands on its own props unchanged, so that a `progressMapping` given to this screen also sets
    // the ring on the next one.
    router.push(sceneNames.SIGN_UP_REGISTER_HARD_TOKEN, passed);
    logEvent('Sign_Up_Hard_Token_Collected_In_Branch');
  }

  // Built at each render, because it carries the current `isCompleted` and the handler; the second
  // step is constant and lives outside the component.
  const requestStep: StepItem = {
    body: 'Press "Request Token" to request your token. Once done, you may collect it at any branch.',
    action: { text: 'Request Token', onPress: requestToken },
    isCompleted,
  };

  return (
    <SignUpPage
      headerTitle="Setup Hard Token"
      headerSubTitle="Protect your money online with the security of an encrypted token."
      {...(passed?.progressMapping ?? signUpProgress).requestHardToken}
      nextButtonText="TOKEN NOT YET COLLECTED"
      onSubmit={navigateToLoginPage}
      additionalButton={{ text: 'TOKEN ALREADY COLLECTED', onPress: registerToken }}
      isNextButtonEnabled={isHardTokenRequested}
      shouldScrollToEndOnContentSizeChange={isCompleted}
    >
      <StepsList steps={isCompleted ? [[requestStep], [collectStep]] : [[requestStep]]} />
    </SignUpPage>
  );
}
