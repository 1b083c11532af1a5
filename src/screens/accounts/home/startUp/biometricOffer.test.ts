import { type BiometricFacts, biometricOffer } from './biometricOffer';

/** Somebody who has logged in by fingerprint four times and was asked nothing else yet. */
const customer: BiometricFacts = {
  sensor: 'ready',
  isBiometricLoginOn: true,
  hasCredentials: true,
  wasAutomatic: false,
  hasAnsweredAutomatic: null,
  isPasswordPromptOn: null,
  biometricLogins: 4,
};

test.each<[string, Partial<BiometricFacts>, string | undefined]>([
  ['who never answered', { isBiometricLoginOn: null }, 'biometricLogin'],
  [
    'whose Android phone knows no finger yet',
    { isBiometricLoginOn: null, sensor: 'notEnrolled' },
    'biometricLogin',
  ],
  ['whose phone has no sensor', { isBiometricLoginOn: null, sensor: 'none' }, undefined],
  ['who declined', { isBiometricLoginOn: false, biometricLogins: 9 }, undefined],
  ['whose answer cannot be read', { isBiometricLoginOn: undefined }, undefined],
  ['who was let in by the app itself', { wasAutomatic: true }, 'automaticLogin'],
  [
    'who wants that to go on',
    { wasAutomatic: true, hasAnsweredAutomatic: true, biometricLogins: 5 },
    'passwordPrompt',
  ],
  ['at the fourth login', {}, undefined],
  ['at the fifth login', { biometricLogins: 5 }, 'passwordPrompt'],
  ['who declined the prompt', { biometricLogins: 5, isPasswordPromptOn: false }, undefined],
])('a customer %s', (_, facts, offer) =>
  expect(biometricOffer({ ...customer, ...facts })).toBe(offer),
);
