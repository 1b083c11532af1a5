import { opening } from '@/platform/otherApps/opening';
import { sceneNames } from '@/routing/sceneNames';
import { formEvents } from '@/shared/events/formEvents';
import { bank, contactCustomerCare, writtenNumber } from '@/shared/links/bank';
import { webLinks } from '@/shared/links/webLinks';
import { logout } from '@/state/actions/session/logout';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import type { CatalogueEntry } from '../CatalogueEntry';

const clearLoginFields = () => formEvents.reset('login');

/** What the login and the bank's refusals tell the customer. */
export const login: readonly CatalogueEntry[] = [
  {
    name: 'InvalidSession',
    header: 'Multiple Login Detected',
    body: 'You are logged out, as only one (1) login session is allowed. If you did not log into a new device, please contact our Customer Care Centre.',
    yesButtonText: 'Dismiss',
    noButtonText: 'Call Customer Care',
    noButtonAction: contactCustomerCare,
    isNoButtonAChoice: true,
  },
  {
    name: 'InvalidPassword',
    header: 'Invalid Username or Password',
    body: 'Invalid username or password',
    yesButtonText: 'Okay',
  },
  {
    name: 'PasswordExpired',
    header: 'Password Expired',
    body: "Please visit our website to update your password. Once logged in, you'll be prompted to enter it.",
    yesButtonText: 'Visit Website',
    noButtonText: 'Dismiss',
  },
  {
    name: 'Reset',
    header: 'Action Required',
    body: 'Your profile has been disabled. Please visit our website to reset your password.',
    yesButtonText: 'Reset Password',
    yesButtonAction: ({ dispatch }) => dispatch(onHyperlinkPress(webLinks.resetPassword)),
    noButtonText: 'Dismiss',
    onDismiss: ({ dispatch, router }) =>
      router.getCurrentRoute() === sceneNames.SETTINGS ? dispatch(logout()) : clearLoginFields(),
  },
  {
    name: 'Unavailable',
    header: 'Login Unavailable',
    body: 'The login feature is temporarily unavailable but will be back soon.',
    yesButtonText: 'Okay',
  },
  {
    name: 'GetRSAToken',
    header: 'Token Required',
    body: 'For your added security, a RSA token is required to use the ZAV mobile app. Please get a token online to login.',
    yesButtonText: 'Get Token',
    yesButtonAction: ({ dispatch }) => dispatch(onHyperlinkPress(webLinks.resetPassword)),
    noButtonText: 'Cancel',
    onDismiss: clearLoginFields,
  },
  {
    name: 'RSADenial',
    header: 'Action Restricted',
    body: `For added security, this action is currently restricted. Please call ${writtenNumber(bank.restrictedActionNumber)} or try again later`,
    yesButtonText: 'Call',
    yesButtonAction: () => void opening.dial(bank.restrictedActionNumber),
    noButtonText: 'Cancel',
    onDismiss: clearLoginFields,
  },
  {
    name: 'SignUp',
    header: 'Register',
    body: 'By clicking this action you will be redirected to our Online Internet Banking website.',
    yesButtonText: 'Sign Up',
    yesButtonAction: ({ dispatch }) => dispatch(onHyperlinkPress(webLinks.signUp)),
    noButtonText: 'Cancel',
  },
  {
    name: 'SignUpiOS',
    header: 'Register',
    body: `To sign-up for an Online Internet Banking account visit our website at ${bank.website}`,
    yesButtonText: 'OKAY',
  },
];
