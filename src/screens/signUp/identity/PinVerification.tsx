/*
 * Collects the PIN as the step after the card check and hands it on together with what that step
 * found out. No request is made here: a valid form is enough to go on, so a wrong PIN does not
 * show at this point.
 */
import { EntryForm } from '@/components/forms/EntryForm';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { formConstants } from '@/shared/formConstants';
import { SignUpPage } from '../frame/SignUpPage';
import { getPinField } from './identityFields';

/**
 * Built once, outside the component, so that renders share one descriptor and one icon.
 */
const pinField = getPinField('Sign_Up_Verify_Pin_Info_Icon');

/** Asks for the card's PIN, which the bank checks only when it creates the profile. */
export function PinVerification() {
  // The cardNumber and trn that the step before pushed along with this scene.
  const card = usePassedProps(sceneNames.SIGN_UP_PIN_VERIFICATION);
  const form = useEntryForm(formConstants.pinVerification, { initialValues: { pin: '' } });

  function goOn() {
    // Adds the PIN to those two, so the next scene receives all three. The ring starts at 5
    // because the step before ended there.
    router.push(sceneNames.SIGN_UP_CREATE_USERNAME, { ...card, pin: form.values.pin });
    logEvent('Sign_Up_Verify_Pin_Next_Button_Pressed');
  }

  return (
    <SignUpPage
      headerTitle="Confirm your account"
      headerSubTitle="We just need a few details to make sure it's you."
      startValue={5}
      progress={10}
      isNextButtonEnabled={form.isValid}
      onSubmit={goOn}
    >
      <EntryForm form={form}>
        <TextFieldSet textFields={[pinField]} />
      </EntryForm>
    </SignUpPage>
  );
}
