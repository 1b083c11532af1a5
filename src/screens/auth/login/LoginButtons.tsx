import { StyleSheet, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { Button } from '@/components/buttons/Button';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import type { Credentials } from '@/platform/storage/credentialStore';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { biometricWords } from '@/shared/texts/biometricWords';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { logInWithPassword, logInWithSensor } from './logIn';
import { loginProblem } from './loginRules';
import { openSignUp } from './openSignUp';

/** Small enough to leave the sensor's name its room. */
const small =
  (Icon: ImageComponent): ImageComponent =>
  ({ style }) => <Icon width={22} height={22} style={style} />;

const faceIcon = small(images.faceIdDark);
const fingerprintIcon = small(images.fingerprint);

type Props = { readonly typed: Credentials; readonly isSensorOffered: boolean };

/** Log in with the password, or by the phone's sensor while none is typed; and sign up. */
export function LoginButtons({ typed, isSensorOffered }: Props) {
  const dispatch = useAppDispatch();
  const phone = useAppSelector(state => state.global);
  const isTextLarge = useIsTextLarge();
  const { biometryType } = phone;
  const look = isSensorOffered
    ? {
        text: `${biometricWords(biometryType).title} Login`,
        rightIcon: biometryType === 'FaceID' ? faceIcon : fingerprintIcon,
        onPress: () => dispatch(logInWithSensor()),
      }
    : {
        text: 'Login',
        disabled: loginProblem(phone, typed) !== undefined,
        onPress: () => dispatch(logInWithPassword()),
      };

  return (
    <>
      <View style={[styles.login, isTextLarge && styles.alone]}>
        <Button
          {...look}
          size="small"
          containerStyle={styles.button}
          textStyle={styles.text}
          accessibilityHint={accessibilityHints.LOGIN}
        />
      </View>
      <Button
        text="Sign Up"
        width={isTextLarge ? '100%' : undefined}
        variant="secondary"
        size="small"
        containerStyle={styles.button}
        textStyle={styles.text}
        accessibilityHint={accessibilityHints.SIGN_UP}
        onPress={() => dispatch(openSignUp())}
      />
    </>
  );
}

const styles = StyleSheet.create({
  login: { flexDirection: 'row', alignSelf: 'stretch', width: '62%' },
  alone: { width: '100%' },
  button: { alignSelf: 'stretch' },
  text: { fontSize: 13 },
});
