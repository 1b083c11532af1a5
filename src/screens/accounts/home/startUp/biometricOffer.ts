/** What the phone's sensor and the customer's earlier answers say. Stored ones are null before. */
export type BiometricFacts = {
  readonly sensor: 'ready' | 'notEnrolled' | 'none';
  readonly isBiometricLoginOn: unknown;
  /** The password of this login is still at hand, to be kept for the sensor. */
  readonly hasCredentials: boolean;
  /** This login began by itself, with the customer's fingerprint or face. */
  readonly wasAutomatic: boolean;
  readonly hasAnsweredAutomatic: unknown;
  readonly isPasswordPromptOn: unknown;
  /** How often the customer has logged in without a password. */
  readonly biometricLogins: unknown;
};

type Offer = 'biometricLogin' | 'automaticLogin' | 'passwordPrompt';

const loginsBeforePrompt = 5;

/** The one question that a customer may be asked when the app opens. */
export function biometricOffer(facts: BiometricFacts): Offer | undefined {
  if (facts.isBiometricLoginOn === null) {
    return facts.sensor !== 'none' && facts.hasCredentials ? 'biometricLogin' : undefined;
  }
  if (facts.sensor !== 'ready' || facts.isBiometricLoginOn !== true) return undefined;
  if (facts.wasAutomatic && facts.hasAnsweredAutomatic === null) return 'automaticLogin';

  const { isPasswordPromptOn, biometricLogins } = facts;
  const isRegular = typeof biometricLogins === 'number' && biometricLogins >= loginsBeforePrompt;
  return isPasswordPromptOn === null && isRegular ? 'passwordPrompt' : undefined;
}
