/*
 * Takes the password and its confirmation, and sends them on with the entries of the earlier
 * steps. While the password breaks a rule, the checklist stands under its field; once it keeps
 * them all, the confirmation field appears and the checklist goes. Submitting dispatches `enrol`,
 * whose result is kept here and handed back at the next press.
 */
import { useState } from 'react';
import { EntryForm } from '@/components/forms/EntryForm';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { formConstants } from '@/shared/formConstants';
import { useAppDispatch } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { CheckList } from './CheckList';
import { checklistOf, longestCredential, passwordRules, validatePassword } from './credentialRules';
import { type Attempt, enrol } from './enrol';

const passwordField: FieldDescriptor = {
  name: 'password',
  label: 'Create Password',
  placeholder: 'Enter Password',
  maxLength: longestCredential,
  isPasswordField: true,
  returnKeyType: 'next',
};

/**
 * Has the same limit as the password's field: with a smaller one, a long password could never be
 * matched.
 */
const confirmationField: FieldDescriptor = {
  name: 'passwordConfirm',
  label: 'Confirm Password',
  placeholder: 'Re-enter password',
  maxLength: longestCredential,
  isPasswordField: true,
};

/** The last entry of the sign-up. With it the bank creates the profile. */
export function CreatePassword() {
  const dispatch = useAppDispatch();
  const applicant = usePassedProps(sceneNames.SIGN_UP_CREATE_PASSWORD);
  // Undefined until `enrol` has returned an attempt, and lost when the screen unmounts.
  const [attempt, setAttempt] = useState<Attempt>();
  const form = useEntryForm(formConstants.createPassword, {
    initialValues: { password: '', passwordConfirm: '' },
    validate: validatePassword,
  });
  const { password } = form.values;
  const isPasswordGood = !form.hasError('password');

  async function submit() {
    logEvent('Sign_Up_Create_Password_Next_Pressed');
    // The answer replaces the attempt even when it is undefined. If the bank refuses a repeated
    // request, for example, the next press starts afresh instead of building on a profile that
    // isn't there.
    setAttempt(await dispatch(enrol({ ...applicant, password }, attempt)));
  }

  return (
    <SignUpPage
      headerTitle="Create your Password"
      headerSubTitle="Keep this password safe. You will use it each time you log into the app."
      startValue={25}
      progress={35}
      isNextButtonEnabled={form.isValid}
      onSubmit={submit}
    >
      <EntryForm form={form}>
        <TextFieldSet
          textFields={isPasswordGood ? [passwordField, confirmationField] : [passwordField]}
        />
      </EntryForm>
      {!isPasswordGood && (
        <CheckList
          checklist={checklistOf(passwordRules, password)}
          onPress={() => logEvent('Sign_Up_Create_Password_Checklist_Press')}
        />
      )}
    </SignUpPage>
  );
}
