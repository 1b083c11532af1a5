/*
 * Asks for the card digits and a tax number, and moves on to the PIN step only if verifyCard
 * accepts them. The form's state lives in useIdentityForm and is shared with IdentityForm, which
 * draws it.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { verifyCard } from '@/state/actions/signUp/verifyCard';
import { useAppDispatch } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { IdentityForm } from './IdentityForm';
import { cardNumberField } from './identityFields';
import { useIdentityForm } from './useIdentityForm';

/** Finds the customer by their card's last digits and their tax number. */
export function SignUpUserVerification() {
  const dispatch = useAppDispatch();
  const identity = useIdentityForm();

  async function identify() {
    const { cardNumber, trn } = identity.entries;
    // Logged before the answer is known, so it counts attempts and not successes.
    logEvent('Sign_Up_Verify_User_Next_Button_Pressed');
    // A falsy result leaves the customer on this page with their entries, ready to try again.
    if (await dispatch(verifyCard(cardNumber, trn))) {
      router.push(sceneNames.SIGN_UP_PIN_VERIFICATION, { cardNumber, trn });
    }
  }

  return (
    <SignUpPage
      headerTitle="Identifying You"
      headerSubTitle="We just need a few details to make sure it's you."
      startValue={0}
      progress={5}
      isNextButtonEnabled={identity.isComplete}
      onSubmit={identify}
    >
      <IdentityForm identity={identity} cardFields={[cardNumberField]} />
    </SignUpPage>
  );
}
