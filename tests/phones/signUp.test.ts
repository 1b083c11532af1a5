/*
 * Signs a customer up with a card, links a soft token through a second app and logs in with the
 * new username. It then exchanges that token for a hard one. The set of installed apps changes
 * midway, which turns the way out of the app from the store to the token app.
 */
import { act } from '@testing-library/react-native';
import { rsaApp } from '@/shared/links/rsaApp';
import { appStore, installedApps } from './installedApps';
import { walk } from './walk';

walk(
  'from a card in the hand to a soft token, which is changed for a hard one',
  async ({ app }) => {
    await app.press('SIGN UP', 'Sign Up for Mobile Banking');
    await app.press("LET'S BEGIN", 'I have read', 'NEXT');
    await app.type('Last 4 Digits of Lumio/Debit Card Number', '5518');
    await app.press('TRN');
    await app.type('Enter your TRN', '104582396');
    await app.press('Next');
    await app.type('Enter your lumio/debit card PIN', '7391');
    await app.press('Next');
    await app.type('Create your Username', 'marlon86');
    await app.press('Next');
    await app.type('Create Password', 'Sunshine1!');
    await app.type('Confirm Password', 'Sunshine1!');
    await app.press('Next', 'Soft Token', 'Next');

    await app.sees('70%');
    await app.press('Download');
    expect(app.handedOver.addresses.at(-1)).toContain(appStore);
    // From here on the phone can open the token app's addresses. Leaving and coming back gives the
    // app the occasion to look again.
    installedApps.add(rsaApp);
    await app.leaveAndComeBack();
    await app.press('Link Token');
    expect(app.handedOver.addresses.at(-1)).toContain('activationCode=');
    await app.cannotPress('FINISH SETUP');
    // Taken before the second press of Link Token, to show that this press and the rest of the
    // setup open no further address.
    const { length } = app.handedOver.addresses;
    await app.press('Link Token', 'FINISH SETUP', 'NEXT', 'LOGIN');
    expect(app.handedOver.addresses).toHaveLength(length);
    await app.logIn('marlon86');

    // No menu leads there.
    const { router } = await import('@/routing/router');
    // Pushed within act, so that the new screen is drawn before the walk looks for its buttons.
    await act(async () => router.push('TokenManagement'));
    await app.press('No Button', 'Next');
    await app.sees('Next Steps', 'Visit Site');
    await app.press('Yes Button', 'Next');
    await app.giveTokenCode();
    await app.press('Hard Token', 'Next', 'Request Token');
    await app.sees('35%');
    await app.press('TOKEN ALREADY COLLECTED');
    await app.type('Enter Token Serial Number', '209339324');
    await app.press('FINISH SETUP');
    await app.sees('Keep your hard token safe!');
    await app.press('NEXT', 'LOGIN');
    await app.sees('Forgot Password?');
  },
);
