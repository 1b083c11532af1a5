/*
 * Collects the customer's card details and hands them to the thunk that verifies them and then
 * replaces the expired token. The form's state lives in one hook, which feeds the fields, the next
 * button and the submission alike.
 */
import { useAppDispatch } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { IdentityForm } from '../identity/IdentityForm';
import { cardNumberField, getPinField } from '../identity/identityFields';
import { useIdentityForm } from '../identity/useIdentityForm';
import { changeExpiredToken } from './changeToken';

/**
 * Built once when the module loads, so the form receives the same array on every render.
 */
const cardFields = [cardNumberField, getPinField()];

/** Has the customer prove who they are by their card, since their token no longer can. */
export function UserVerification() {
  const dispatch = useAppDispatch();
  const identity = useIdentityForm();

  return (
    <SignUpPage
      headerTitle="Verifying You"
      headerSubTitle="We just need a few details to make sure it's you."
      startValue={0}
      progress={0}
      isNextButtonEnabled={identity.isComplete}
      onSubmit={() => dispatch(changeExpiredToken(identity.entries))}
    >
      <IdentityForm identity={identity} cardFields={cardFields} />
    </SignUpPage>
  );
}
