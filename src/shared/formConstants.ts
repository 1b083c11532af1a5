/** The names of the entry forms: a screen and whoever resets its form from elsewhere agree on these. */
export const formConstants = {
  addpayee: 'addpayee',
  addMobileTopUpRecipient: 'addMobileTopUpRecipient',
  addRecurringBillPayment: 'addRecurringBillPayment',
  beneficiary: 'beneficiary',
  createUsername: 'createUsername',
  createPassword: 'createPassword',
  editPayee: 'editPayee',
  editMobileTopUpRecipient: 'editMobileTopUpRecipient',
  editRecurringBillPayment: 'editRecurringBillPayment',
  linkRSAToken: 'linkRSAToken',
  liveChat: 'liveChat',
  login: 'login',
  newAccountDetailsOfAccount: 'newAccountDetailsOfAccount',
  newAccountMoreAboutYou: 'newAccountMoreAboutYou',
  pinVerification: 'pinVerification',
  profileManagement: 'profileManagement',
  remarks: 'remarks',
  userVerification: 'userVerification',
} as const;

export type FormName = keyof typeof formConstants;
