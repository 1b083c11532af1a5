import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Checkbox } from '@/components/forms/Checkbox';
import { usePassedProps } from '@/navigation/sceneContext';
import { platformOS } from '@/platform/platformOS';
import { credentials } from '@/platform/storage/secureStorage';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { CARD_BORDER_RADIUS, color, shadow, splitRow, text } from '@/shared/theme/theme';
import { rememberUsername } from '@/state/actions/auth/username';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { LoginButtons } from './LoginButtons';
import { LoginField } from './LoginField';
import { logInWithPassword, logInWithSensor, startAutomaticLogin } from './logIn';
import { isSensorOffered, loginProblem } from './loginRules';
import { useLoginForm } from './useLoginForm';
import { useOpenedNotification } from './useOpenedNotification';
import { useSensorOwner } from './useSensorOwner';

export function LoginCard() {
  const dispatch = useAppDispatch();
  const phone = useAppSelector(state => state.global);
  const { values, fill } = useLoginForm();
  const owner = useSensorOwner();
  const username = useRef<TextInput>(null);
  const password = useRef<TextInput>(null);

  useAutomaticLogin();
  useOpenedNotification(async () => {
    // The press may have woken the app after a session's end, before this card knows whose sensor it is.
    const kept = await credentials.read();
    if (isSensorOffered(phone, values, kept?.username)) void dispatch(logInWithSensor());
    else (values.username ? password : username).current?.focus();
  });

  return (
    <View>
      <View style={styles.triangle} />
      <View style={styles.card}>
        <LoginField
          name="username"
          label="Username"
          value={values.username}
          onChange={typed => fill({ username: typed })}
          // Android's usual keyboard would suggest words.
          type={platformOS === 'android' ? 'EMAIL' : undefined}
          returnKeyType="next"
          onSubmit={() => password.current?.focus()}
          ref={username}
        />
        <LoginField
          name="password"
          label="Password"
          value={values.password}
          onChange={typed => fill({ password: typed })}
          returnKeyType="go"
          onSubmit={() => {
            if (!loginProblem(phone, values)) void dispatch(logInWithPassword());
          }}
          isPasswordField
          ref={password}
        />
        <View style={styles.row}>
          <RememberMe />
          <ForgotPassword />
        </View>
        <View style={styles.row}>
          <LoginButtons typed={values} isSensorOffered={isSensorOffered(phone, values, owner)} />
        </View>
      </View>
    </View>
  );
}

function useAutomaticLogin() {
  const dispatch = useAppDispatch();
  const isWanted = usePassedProps(sceneNames.LOGIN)?.autoLoginWithBiometric !== false;
  const start = useEffectEvent(() => dispatch(startAutomaticLogin(isWanted)));
  useEffect(() => void start(), []);
}

function RememberMe() {
  const dispatch = useAppDispatch();
  const isRemembered = useAppSelector(state => state.saveUsername.isUsernameSaved);
  return (
    <Checkbox
      text="Remember Me"
      isChecked={isRemembered === true}
      accessibilityLabel={accessibilityHints.REMEMBER_ME}
      onPress={() => dispatch(rememberUsername(!isRemembered))}
    />
  );
}

function ForgotPassword() {
  const dispatch = useAppDispatch();
  function resetPassword() {
    logEvent('Forgot_Password_Tapped');
    dispatch(onHyperlinkPress(webLinks.resetPassword));
  }

  return (
    <Touchable
      role="link"
      accessibilityLabel="Forgot Password"
      accessibilityHint={accessibilityHints.FORGOT_PASSWORD}
      hitSlop={10}
      onPress={resetPassword}
    >
      <Text style={styles.link}>Forgot Password?</Text>
    </Touchable>
  );
}

const ground = '#fffffff2';

const styles = StyleSheet.create({
  triangle: {
    alignSelf: 'flex-start',
    marginLeft: 30,
    borderLeftWidth: 12,
    borderRightWidth: 12,
    borderBottomWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: ground,
  },
  card: {
    ...shadow,
    gap: 16,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 18,
    borderTopLeftRadius: CARD_BORDER_RADIUS,
    borderTopRightRadius: CARD_BORDER_RADIUS,
    backgroundColor: ground,
  },
  row: { ...splitRow.line, rowGap: 10 },

  link: { ...text.body.tertiary.dark, ...text.decoration.underline, color: color.special.darkBlue },
});
