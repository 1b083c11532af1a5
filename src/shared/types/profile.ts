export type UserProfile = {
  readonly firstName: string;
  readonly lastName: string;
  /** The bank's clock, as "2021-03-30 10:00:00.000". */
  readonly currentDateTime: string;
  readonly apptentive?: string;
};

/** What the bank doesn't hold is an empty text. */
export type CustomerInfo = {
  readonly email: string;
  readonly cellPhone: string;
  readonly homePhone: string;
  readonly trn: string;
  readonly dob: string;
  readonly gender: string;
  readonly address: string;
  readonly emailContactId?: string;
  readonly cellPhoneContactId?: string;
  readonly homePhoneContactId?: string;
};

/** A field without a value is left out; a home number that was removed has a null area code. */
export type UserProfileChanges = {
  readonly emailContactId?: string;
  readonly email?: string;
  readonly cellPhoneContactId?: string;
  readonly cellPhoneCountryCode?: string;
  readonly cellPhoneAreaCode?: string;
  readonly cellPhoneNumber?: string;
  readonly homePhoneContactId?: string;
  readonly homePhoneCountryCode?: string;
  readonly homePhoneAreaCode?: string | null;
  readonly homePhoneNumber?: string;
};
