/** What the bank knows of a debit card that somebody signs up with. */
export type CardCheck = {
  readonly cardType?: string;
  readonly pinSet?: boolean;
  readonly isVirtual?: boolean;
};

export type AccessCode = { readonly crmId: string; readonly email?: string };

export type NewUser = {
  readonly username: string;
  readonly debitCardNumber: string;
  readonly password: string;
  readonly trn: string;
  readonly verificationCode: string;
  readonly verificationMethod: 'code' | 'pin';
};

/** Why the bank writes to a customer whose card PIN was refused. */
export type PinProblem = {
  readonly attempt: number;
  readonly pinVerificationErrorState: string;
  readonly reason: 'USER-CREATION-ERROR' | 'USER-VERIFICATION-ERROR';
};

/** How somebody says who they are. It is kept in memory only, and never in the store. */
export type Applicant = {
  /** Its last four digits. */
  readonly cardNumber: string;
  /** The tax number, of either kind. */
  readonly trn: string;
  /** The card's, as typed. */
  readonly pin: string;
};

/** From which percentage to which the progress ring runs on one step. */
export type RingValues = { readonly startValue: number; readonly progress: number };

export type ProgressMapping = Readonly<
  Record<
    'selectTokenType' | 'setupSoftToken' | 'requestHardToken' | 'registerHardToken',
    RingValues
  >
>;
