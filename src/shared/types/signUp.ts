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
