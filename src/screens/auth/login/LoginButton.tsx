import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { images } from '../../../assets/images/images';
import { Button } from '../../../components/Button';
import { biometricWords } from '../../../navigation/dialogs/biometricWords';
import type { Credentials } from '../../../platform/credentialStore';
import { accessibilityHints } from '../../../shared/accessibilityHints';
import type { AppState } from '../../../state/rootReducer';
import { isSensorOffered, loginProblem } from './loginRules';
import type { LogIn } from './useLogIn';

type Props = { readonly typed: Credentials; readonly logIn: LogIn };

/** Logs in with the password, or by the phone's sensor while none is typed. */
export function LoginButton({ typed, logIn }: Props) {
  const phone = useSelector((state: AppState) => state.global);
  const { biometryType } = phone;
  const look = isSensorOffered(phone, typed)
    ? {
        text: `${biometricWords(biometryType).title} Login`,
        rightIcon: biometryType === 'FaceID' ? images.faceIdDark : images.fingerprint,
        onPress: logIn.withSensor,
      }
    : {
        text: 'Login',
        disabled: loginProblem(phone, typed) !== undefined,
        onPress: logIn.withPassword,
      };

  return (
    <View style={styles.place}>
      <Button
        {...look}
        size="small"
        containerStyle={styles.button}
        accessibilityHint={accessibilityHints.LOGIN}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', width: '62%' },
  button: { minHeight: 46 },
});
