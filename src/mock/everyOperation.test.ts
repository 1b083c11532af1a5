import { caller } from '@tests/bank/caller';
import type { BankApi } from '@/networkRequests/BankApi';
import { endpoints } from '@/networkRequests/endpoints';
import { bankOperations } from './bankOperations';
import { openBooks } from './books';

const chequing = '404118265';
const order = {
  accountNumber: chequing,
  amount: 500,
  endDate: null,
  frequency: 'monthly',
  noOfInstances: 3,
  payeeId: 1390466,
  serno: null,
  startDate: '2024-05-20',
  txnCurrency: 'JMD',
};
const device = {
  deviceModel: 'Pixel',
  deviceOs: 'android',
  deviceName: 'My phone',
  firebaseRegistrationToken: 'token',
  hardwareId: 'id',
};
const transfer = {
  fromAccountNumber: chequing,
  destination: '064521907',
  destinationType: 'INTERNAL_OWN',
  amount: 1000,
  transferCurrency: 'JMD',
  remarks: '',
  effectiveDate: '',
} as const;
const line = { accountNumber: chequing, payeeId: 1390466, amount: 1200, payeeNickname: 'JPS' };
const topUp = { ...line, payeeId: 1388201, payeeNickname: 'Keisha', txnCurrency: 'JMD' };
const newPayee = {
  merchantId: 'JPSC',
  payeeNickname: 'Shop',
  merchantFieldMappings: [
    { merchantFieldId: 'JPSC_CUST_PRMS_MFM', merchantFieldValue: '204518000001' },
  ],
};
const newBeneficiary = {
  beneficiaryType: 'retail',
  beneficiaryAccount: '064000001',
  beneficiaryName: 'JODIAN REID',
  beneficiaryNickname: 'Jodi',
} as const;

/** One call of every operation; the compiler misses those that are forgotten. */
const calls: { readonly [Name in keyof BankApi]: Parameters<BankApi[Name]> } = {
  checkForUpdates: [],
  getToggledFeatures: [],
  getAppFeaturesDetails: [],
  reportDiscrepancy: [
    { conflictType: 'crmid', spanId: '', crmId: '', conflictId: '', endpoint: '' },
  ],
  login: [{ username: 'marlon', password: 'secret' }],
  extendSession: [],
  getTermsAndConditions: [],
  getTokenInfo: [],
  tokenResync: ['123456'],
  tokenResyncNext: ['token', '123456'],
  setRsaPin: [],
  unAssignRsaToken: ['000412385967'],
  rsaTokenSwitchUnassign: ['000412385967'],
  setupRsaProfile: [],
  checkIfTokenAssigned: [],
  checkIfHardTokenRequested: [],
  requestHardToken: [],
  assignHardToken: ['000412385967'],
  assignSoftToken: [],
  verifyCard: ['5518', '104582396'],
  verifyUser: ['5518', '104582396', 'encrypted'],
  notifyUser: [
    '5518',
    '104582396',
    { attempt: 1, pinVerificationErrorState: 'INVALID_PIN', reason: 'USER-CREATION-ERROR' },
  ],
  generateAccessCode: ['5518', '104582396'],
  checkUsername: ['marlon86'],
  createUsername: [
    {
      username: 'marlon86',
      debitCardNumber: '5518',
      password: 'secret',
      trn: '104582396',
      verificationCode: '1234',
      verificationMethod: 'pin',
    },
  ],
  getAccounts: [],
  getFinacleAccounts: [],
  getCreditCardAccounts: [],
  getCapitalMarketAccounts: [],
  getInvestmentDetails: ['102845', 'JMD'],
  getAccountDetails: [chequing],
  getCreditCardDetails: ['2104835'],
  getLoanAccount: ['704112358'],
  getDepositAccount: ['364905771'],
  getAccountAliases: [],
  createAccountAlias: [{ accountNumber: chequing, accountType: 'CHEQUING', alias: 'Bills' }],
  updateAccountAlias: ['064887342', 'Travel'],
  deleteAccountAlias: ['064887342'],
  getBankAccountStatements: [chequing, '2022-05-18', '2024-05-18'],
  getBankAccountStatementDetails: [chequing, 204518700, '2024-04-30'],
  getCreditCardStatements: ['2104835'],
  toggleCreditCardStatus: ['2104835', 'block'],
  reportLostOrStolen: ['2104835', 'On the bus', 'LOST'],
  getLumioCardStatus: [],
  updateLumioCardStatus: ['BLOCKED'],
  getDebitCardStatus: [],
  changeDebitCardStatus: ['block'],
  initiateTransfer: [transfer],
  getNextBusinessDate: ['2024-05-17'],
  sendQuickRequestPushNotification: [
    { amount: 500, beneficiaryAccountNumber: '', remark: '', senderAccountNumber: chequing },
  ],
  getBeneficiaryDetails: [],
  addBeneficiary: [newBeneficiary],
  editBeneficiary: [
    {
      id: 520417,
      beneficiaryType: 'retail',
      beneficiaryAccount: '064330815',
      beneficiaryName: 'KEISHA MORGAN',
      beneficiaryNickname: 'Kei',
      beneficiaryCurrency: 'JMD',
    },
  ],
  deleteBeneficiary: [520417],
  getOtherBeneficiaryDetails: [],
  editOtherBankBeneficiary: [
    {
      beneficiaryId: 730112,
      accountNumber: '50217734',
      accountType: 'chequing',
      beneficiaryName: 'NICOLE GRANT',
      beneficiaryNickname: 'Nicky',
      bankRefNo: 'JM21500011',
    },
  ],
  deleteOtherBankBeneficiary: [730112],
  getParticipatingOtherBanks: [],
  getBillPayees: [],
  addBillPayee: [newPayee],
  updatePayee: [
    { payeeId: 1390466, merchantFieldMappings: [], merchantId: 'JPSC', payeeNickname: 'Light' },
  ],
  deletePayee: [1390466],
  getMerchants: [],
  getMerchantDetails: ['JPSC'],
  submitPayment: [[line]],
  submitMobileTopUp: [[{ ...topUp, listValues: [] }]],
  getBillPaymentHistory: ['2024-02-18', '2024-05-18'],
  getRecurringBillPayments: [],
  addRecurringBillPayment: [order],
  editRecurringBillPayment: [12582075, order],
  cancelRecurringBillPayment: [12582075],
  getNotifications: [],
  setNotificationAsOpened: [200],
  setNotificationAsRead: [200],
  setNotificationAsReceived: [600],
  getOffers: [],
  registerDevice: [device],
  deregisterDevice: ['token'],
  enableDevice: ['token'],
  disableDevice: ['token'],
  getPushNotificationRegistrationStatus: ['token'],
  getRegisteredDevices: [],
  getPushNotificationSubscriptionStatus: [],
  savePushNotificationSubscriber: [true],
  subscribeToPushNotifications: [],
  unsubscribeFromPushNotifications: [],
  getUserProfile: [],
  getUserProfileInfo: [],
  updateUserProfile: [{ email: 'new@example.com' }],
  getAtms: [],
  getFxRates: [],
  getFaq: [],
  getLiveChatContext: [],
  getLiveChatEstimatedWaitTime: [{ attributeName: 'BankAccount.Balance' }],
  checkNps: [],
  submitNps: [{ score: 9 }],
  getNewAccountOpeningFlowData: [],
  submitNewBankAccountApplication: [
    {
      accountType: 'meadow-plan',
      branch: 'HILLTOP BRANCH',
      purposeOfAccount: 'SAVINGS',
      sourceOfFunds: 'INCOME',
      sourceOfIncome: 'SALARY',
      countryOfBirth: 'JAMAICA',
      estimatedMonthlyDeposit: 5000,
      addAccountToDebitCard: true,
      currency: 'JMD',
      taxResidentOfJamaica: true,
      taxResidentOfForeignCountry: false,
      specifiedUSPerson: false,
      agreedToTermsAndConditions: true,
      acceptedCreditBureauConsent: true,
    },
  ],
};

const refusals: Readonly<Record<string, unknown>> = {
  tokenResync: '401',
  rsaTokenSwitchUnassign: '401',
  submitNewBankAccountApplication: 400,
};

const operations = Object.entries(calls);

test.each(operations)('%s answers in the form that the app reads', async (name, values) => {
  const rows: Readonly<Record<string, { readonly read: (body: unknown) => unknown }>> = endpoints;
  const bank = bankOperations(openBooks(), caller());
  const answer: Promise<unknown> = Reflect.apply(Reflect.get(bank, name), bank, values);

  if (name in refusals) {
    await expect(answer).rejects.toMatchObject({ status: refusals[name] });
  } else {
    const body = JSON.stringify((await answer) ?? {});
    expect(() => rows[name]?.read(JSON.parse(body))).not.toThrow();
  }
});
