import { useRef } from 'react';
import { EntryForm } from '@/components/forms/EntryForm';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import { env } from '@/shared/environment';
import { formConstants } from '@/shared/formConstants';
import { PopupSnackbar } from '@/shared/overlays';
import { CreateUserError, checkUsername } from '@/state/actions/signUp/username';
import { useAppDispatch } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { CheckList } from './CheckList';
import { checklistOf, longestCredential, usernameRules, validateUsername } from './credentialRules';

const usernameField: FieldDescriptor = {
  name: 'username',
  label: 'Create your Username',
  placeholder: 'Create your Username',
  maxLength: longestCredential,
  // The phone's keyboard puts a blank behind a word that it completes.
  mask: typed => typed.trim(),
};

/** Lets the customer choose a name that keeps the rules and is still free. */
export function CreateUsername() {
  const dispatch = useAppDispatch();
  const applicant = usePassedProps(sceneNames.SIGN_UP_CREATE_USERNAME);
  const freeNames = useRef(new Set<string>());
  const form = useEntryForm(formConstants.createUsername, {
    initialValues: { username: '' },
    validate: validateUsername,
    asyncValidate: { username: findFault },
  });
  const { username } = form.values;
  const awaitedNames = useRef(new Set<string>());

  // A free name isn't asked about again: the profile's creation may have taken it, and its answer been lost.
  async function findFault(name: string) {
    if (freeNames.current.has(name)) return undefined;
    const standing = await dispatch(checkUsername(name));
    if (standing === 'free') freeNames.current.add(name);
    return standing === 'taken' ? CreateUserError.usernameTaken : undefined;
  }

  // No loader covers the screen: the customer may press again, try another name or leave meanwhile.
  async function goOnIfFree() {
    if (!form.isValid || awaitedNames.current.has(username)) return;
    logEvent('Sign_Up_Create_Username_Next_Pressed');
    const hasLeft = watchScene();
    awaitedNames.current.add(username);
    const isFree = await form.validateAsync();
    awaitedNames.current.delete(username);
    if (!isFree || hasLeft()) return;

    if (env.PIN_VERIFICATION_PUBLIC_KEY) {
      router.push(sceneNames.SIGN_UP_CREATE_PASSWORD, { ...applicant, username });
    } else {
      PopupSnackbar.refuse(
        'There was an issue submitting your request.',
        PopupSnackbar.Duration.SHORT,
      );
    }
    logEvent('SIGN_UP_CREATED_USERNAME_PROFILE_SUCCESSFULLY');
  }

  // Not awaited, or the button would stay busy with a name that has been given up.
  const submit = () => void goOnIfFree();

  return (
    <SignUpPage
      headerTitle="Create Username"
      headerSubTitle="Once you create the username, you will use it each time you log into the app."
      startValue={10}
      progress={25}
      isNextButtonEnabled={form.isValid}
      onSubmit={submit}
    >
      <EntryForm form={form}>
        <TextFieldSet textFields={[usernameField]} onSubmit={submit} />
      </EntryForm>
      <CheckList
        checklist={checklistOf(usernameRules, username)}
        onPress={() => logEvent('Sign_Up_Username_Checklist_Press')}
      />
    </SignUpPage>
  );
}
