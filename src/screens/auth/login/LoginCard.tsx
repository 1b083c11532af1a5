import { useRef } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '../../../components/Button';
import { Checkbox } from '../../../components/forms/Checkbox';
import { EntryForm } from '../../../components/forms/EntryForm';
import { platformOS } from '../../../platform/platformOS';
import { accessibilityHints } from '../../../shared/accessibilityHints';
import { logEvent } from '../../../shared/analytics';
import { ACTIVE_OPACITY, CARD_BORDER_RADIUS, color, shadow, text } from '../../../shared/theme';
import { webLinks } from '../../../shared/webLinks';
import { rememberUsername } from '../../../state/actions/auth/username';
import { onHyperlinkPress } from '../../../state/actions/webView/webView';
import type { AppState } from '../../../state/rootReducer';
import type { AppDispatch } from '../../../state/thunk';
import { LoginButton } from './LoginButton';
import { LoginField } from './LoginField';
import { loginProblem } from './loginRules';
import { openSignUp } from './openSignUp';
import { useAutomaticLogin } from './useAutomaticLogin';
import { useLogIn } from './useLogIn';
import { useLoginForm } from './useLoginForm';
import { useOpenedNotification } from './useOpenedNotification';

export function LoginCard() {
  const dispatch = useDispatch<AppDispatch>();
  const phone = useSelector((state: AppState) => state.global);
  const form = useLoginForm();
  const logIn = useLogIn();
  const username = useRef<TextInput>(null);
  const password = useRef<TextInput>(null);

  useAutomaticLogin(logIn);
  useOpenedNotification(() => {
    if (phone.biometryAuthenticationStatus) void logIn.withSensor();
    else (form.values.username ? password : username).current?.focus();
  });

  return (
    <View>
      <View style={styles.triangle} />
      <View style={styles.card}>
        <EntryForm form={form}>
          <LoginField
            name="username"
            label="Username"
            // Android's usual keyboard would suggest words.
            type={platformOS === 'android' ? 'EMAIL' : undefined}
            returnKeyType="next"
            onSubmit={() => password.current?.focus()}
            ref={username}
          />
          <LoginField
            name="password"
            label="Password"
            returnKeyType="go"
            onSubmit={() => {
              if (!loginProblem(phone, form.values)) void logIn.withPassword();
            }}
            isPasswordField
            ref={password}
          />
        </EntryForm>
        <View style={styles.row}>
          <RememberMe />
          <Pressable
            role="link"
            accessibilityLabel="Forgot Password"
            accessibilityHint={accessibilityHints.FORGOT_PASSWORD}
            hitSlop={10}
            onPress={() => {
              logEvent('Forgot_Password_Tapped');
              dispatch(onHyperlinkPress(webLinks.resetPassword));
            }}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Text style={styles.link}>Forgot Password?</Text>
          </Pressable>
        </View>
        <View style={styles.row}>
          <LoginButton typed={form.values} logIn={logIn} />
          <Button
            text="Sign Up"
            variant="secondary"
            size="small"
            containerStyle={styles.button}
            textStyle={styles.buttonText}
            accessibilityHint={accessibilityHints.SIGN_UP}
            onPress={() => dispatch(openSignUp())}
          />
        </View>
      </View>
    </View>
  );
}

function RememberMe() {
  const dispatch = useDispatch<AppDispatch>();
  const isRemembered = useSelector((state: AppState) => state.saveUsername.isUsernameSaved);
  return (
    <Checkbox
      text="Remember Me"
      isChecked={isRemembered === true}
      accessibilityLabel={accessibilityHints.REMEMBER_ME}
      onPress={() => dispatch(rememberUsername(!isRemembered))}
    />
  );
}

const ground = 'rgba(255, 255, 255, 0.95)';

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
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  button: { minHeight: 46 },
  buttonText: { fontSize: 13 },
  pressed: { opacity: ACTIVE_OPACITY },
  link: { ...text.body.tertiary.dark, ...text.decoration.underline, color: color.special.darkBlue },
});
