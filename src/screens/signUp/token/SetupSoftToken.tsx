/*
 * Shows the soft token steps and enables the finish button once the token in the store is both
 * held and linked. Whether a step looks done is the hook's affair; this screen reads the token
 * itself, so the button doesn't depend on how the steps are drawn.
 */
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { useAppSelector } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { signUpProgress } from './ringValues';
import { StepsList } from './StepsList';
import { useSoftTokenSteps } from './useSoftTokenSteps';

/** Leads through installing the authenticator app and linking a token to it. */
export function SetupSoftToken() {
  const passed = usePassedProps(sceneNames.SIGN_UP_SETUP_SOFT_TOKEN);
  const token = useAppSelector(state => state.securitySetup.token);
  // One group until the authenticator app is found, two from then on. The second turns on
  // scrolling to the end, which brings the new step into view.
  const steps = useSoftTokenSteps();

  function finish() {
    router.push(sceneNames.SIGN_UP_CONGRATULATIONS);
    logEvent('Sign_Up_Setup_Soft_Token_Next_Pressed');
  }

  return (
    <SignUpPage
      headerTitle="Setup Soft Token"
      headerSubTitle="Protect your money online with the security of an encrypted token."
      {...(passed?.progressMapping ?? signUpProgress).setupSoftToken}
      nextButtonText="FINISH SETUP"
      isNextButtonEnabled={Boolean(token?.hasToken && token.isLinkedToRSAApp)}
      onSubmit={finish}
      shouldScrollToEndOnContentSizeChange={steps.length > 1}
    >
      <StepsList steps={steps} />
    </SignUpPage>
  );
}
