import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ImageComponent } from '../../../assets/images/ImageComponent';
import { loginImages as images } from '../../../assets/images/loginImages';
import { Button } from '../../../components/Button';
import { biometricWords } from '../../../navigation/dialogs/biometricWords';
import type { Credentials } from '../../../platform/credentialStore';
import { accessibilityHints } from '../../../shared/accessibilityHints';
import type { AppState } from '../../../state/rootReducer';
import { isSensorOffered, loginProblem } from './loginRules';
import { useLoginActions } from './useLoginActions';

/** Small enough to leave the sensor's name its room. */
const small =
  (Icon: ImageComponent): ImageComponent =>
  ({ style }) => <Icon width={22} height={22} style={style} />;

const faceIcon = small(images.faceIdDark);
const fingerprintIcon = small(images.fingerprint);

type Props = { readonly typed: Credentials };

/** Logs in with the password, or by the phone's sensor while none is typed. */
export function LoginButton({ typed }: Props) {
  const run = useLoginActions();
  const phone = useSelector((state: AppState) => state.global);
  const { biometryType } = phone;
  const look = isSensorOffered(phone, typed)
    ? {
        text: `${biometricWords(biometryType).title} Login`,
        rightIcon: biometryType === 'FaceID' ? faceIcon : fingerprintIcon,
        onPress: () => run(actions => actions.logInWithSensor()),
      }
    : {
        text: 'Login',
        disabled: loginProblem(phone, typed) !== undefined,
        onPress: () => run(actions => actions.logInWithPassword()),
      };

  return (
    <View style={styles.place}>
      <Button
        {...look}
        size="small"
        containerStyle={styles.button}
        textStyle={styles.text}
        accessibilityHint={accessibilityHints.LOGIN}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', width: '62%' },
  button: { minHeight: 46 },
  text: { fontSize: 13 },
});
