/*
 * Shows whose password is wanted, warns if another customer's biometric login would end, and takes
 * the password. What is typed stays in local state until the form is submitted, when it goes to
 * `enableBiometricLogin`; a login error comes back through the store and is handed to the form.
 * The username and the warning are looked up separately, so the dialog is drawn before either is
 * known.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { useDialogForm } from '@/components/dialogs/useDialogForm';
import { FormTextField } from '@/components/forms/FormTextField';
import { biometricWords } from '@/shared/texts/biometricWords';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, text } from '@/shared/theme/theme';
import { isSensorAnothers } from '@/state/actions/auth/biometricLogin';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enableBiometricLogin, findUsername } from './enableBiometricLogin';

/** Asks for the login password, with which biometric login is then switched on. */
export function PasswordQuestion({ request }: { readonly request: string }) {
  const dispatch = useAppDispatch();
  const error = useAppSelector(state => state.auth.error);
  // The wording and the picture follow the kind of sensor in the store. With the request "Confirm
  // your login password" the sentence becomes "Confirm your login password to enable … Login.",
  // with the sensor's title in the gap.
  const { title, picture } = useAppSelector(state => biometricWords(state.global.biometryType));
  const Picture = images[picture];
  const [password, setPassword] = useState('');
  // Else another customer of the same phone would try their own password here, and lock this one out.
  const [username, setUsername] = useState('');
  // Stays false until the lookup answers, so the warning may appear a moment after the dialog
  // does.
  const [isAnothers, setIsAnothers] = useState(false);
  // Both lookups run once, when the dialog is first drawn. Until the username is found a single
  // space is drawn for it, which keeps the line's height and stops the field below from jumping.
  useEffect(() => {
    void findUsername().then(setUsername);
    void isSensorAnothers().then(setIsAnothers);
  }, []);
  // One submit function serves the form and the keyboard's "go" key, so both follow the same
  // rules. An empty password counts as incomplete; one made of spaces does not, as nothing is
  // trimmed.
  const submit = useDialogForm({
    isComplete: password !== '',
    error,
    onSubmit: () => void dispatch(enableBiometricLogin(password)),
  });

  return (
    <View style={styles.question}>
      <Picture width={pictureSize} height={pictureSize} />
      <Text style={styles.request}>{`${request} to enable ${title} Login.`}</Text>
      <Text style={styles.username}>{username || ' '}</Text>
      {isAnothers && (
        <Text style={styles.request}>
          {`Another customer's ${title} Login on this device will end.`}
        </Text>
      )}
      <View style={styles.field}>
        <FormTextField
          name="password"
          placeholder="Password"
          accessibilityLabel="Password"
          borderColor={color.special.darkGrey}
          isPasswordField
          hasHint={false}
          returnKeyType="go"
          input={{ value: password, onChange: setPassword }}
          onSubmitEditing={submit}
        />
      </View>
    </View>
  );
}

const pictureSize = getHeightPercentage(60);

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: getHeightPercentage(10) },
  request: { ...text.body.primary.dark, textAlign: 'center' },
  username: { ...text.body.primary.dark, ...text.decoration.bold, textAlign: 'center' },
  field: { flexDirection: 'row', alignSelf: 'stretch' },
});
