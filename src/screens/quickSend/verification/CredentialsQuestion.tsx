import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useDialogForm } from '@/components/dialogs/useDialogForm';
import { FormTextField } from '@/components/forms/FormTextField';
import type { Credentials } from '@/platform/storage/credentialStore';
import { color } from '@/shared/theme/theme';
import { DialogQuestion } from '../DialogQuestion';

export type CredentialsQuestionProps = {
  readonly request: string;
  readonly knownUsername: string;
  /** Why the attempt before has failed. */
  readonly error: string | undefined;
  readonly onSubmit: (credentials: Credentials) => void;
};

const field = { borderColor: color.special.darkGrey, hasHint: false, maxLength: 100 };

export function CredentialsQuestion(props: CredentialsQuestionProps) {
  const [username, setUsername] = useState(props.knownUsername);
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const submit = useDialogForm({
    isComplete: username.trim() !== '' && password !== '',
    error: props.error,
    onSubmit: () => props.onSubmit({ username: username.trim(), password }),
  });

  return (
    <DialogQuestion request={props.request}>
      <FormTextField
        {...field}
        name="quickSendUsername"
        placeholder="Username"
        accessibilityLabel="Username"
        returnKeyType="next"
        blurOnSubmit={false}
        input={{ value: username, onChange: setUsername }}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <FormTextField
        {...field}
        name="quickSendPassword"
        placeholder="Password"
        accessibilityLabel="Password"
        isPasswordField
        returnKeyType="go"
        input={{ value: password, onChange: setPassword }}
        onSubmitEditing={submit}
        ref={passwordField}
      />
    </DialogQuestion>
  );
}
