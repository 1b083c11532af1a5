/*
 * Checks the real API client against two references. The table of wires has a row for each method
 * of `BankApi`, and its Record type makes a method without one a type error. The first test sends
 * each row through the client and compares the request with the row. The second makes the same
 * call on the local bank, plays its outcome back as an HTTP reply and expects the client to hand
 * on that same outcome. The last pins the rounding of amounts. All three work on one connected
 * bank, reading its last call or setting its answers.
 */
import { createLocalBank } from '@/mock/localBank';
import { createApiClient } from '@/networkRequests/apiClient';
import type { BankApi } from '@/networkRequests/BankApi';
import { type NetworkLogEntry, networkLogSubject } from '@/networkRequests/networkLog';
import * as ipAddress from '@/platform/network/ipAddress';
import * as analytics from '@/shared/analytics/analytics';
import { answered, caller } from '../bank/caller';
import { connectBank } from '../bank/connectBank';
import { sessionToken } from '../bank/sessionToken';
import { weeklyOrder as order } from '../samples';

/**
 * One row of the table. The words of the manner have a fixed order, as the test joins them and
 * compares plain strings: name, seconds, "device", "challenge", "session-id". So "Transfer_ACH 66s
 * device challenge session-id" carries everything, and "GetOffers"-like single names mean 30
 * seconds and none of the three headers. Leaving out the body states that the request has none,
 * which differs from an empty object as in `extendSession`.
 */
type Wire = [
  ask: (api: BankApi) => Promise<unknown>,
  /** Method and path. */
  call: string,
  /** Its name in analytics, its time-out unless 30 s, and what it carries. */
  manner: string,
  body?: object,
];

/**
 * Creating an alias sends this whole object. The update sends the number and the alias without the
 * account type, and the deletion the number alone.
 */
const alias = { accountType: 'SAVINGS', accountNumber: '12', alias: 'Rainy Day' };
/**
 * The two calls treat this differently: adding drops the currency from the body, while editing
 * keeps it and moves the id into the path. The const assertion keeps "retail" a literal, which the
 * type of the request may demand.
 */
const beneficiary = {
  beneficiaryType: 'retail',
  beneficiaryAccount: '12',
  beneficiaryName: 'Ann Lee',
  beneficiaryNickname: 'Sis',
  beneficiaryCurrency: 'JMD',
} as const;
/**
 * Named as the app holds it, not as it is sent. The edit turns `accountNumber` into
 * `beneficiaryAccount` and `accountType` into `beneficiaryAccountType`, adds the type "otherbank"
 * and the currency JMD, and puts the 8 into the path.
 */
const otherBeneficiary = {
  beneficiaryId: 8,
  accountNumber: '12',
  accountType: 'saving',
  beneficiaryName: 'Ann Lee',
  beneficiaryNickname: 'Sis',
  bankRefNo: 'R1',
};
/**
 * Lacks its `destinationType`, which the row adds. "ACH" there decides both the path,
 * /api/transfer/ach, and the analytics name, Transfer_ACH, and the destination 8 goes out as
 * `beneficiaryId`.
 */
const transfer = {
  fromAccountNumber: '12',
  destination: 8,
  amount: 12.5,
  transferCurrency: 'JMD',
  remarks: 'Rent',
  effectiveDate: '30-Mar-2021',
};
/**
 * The fields of `transfer` that go out under their own names. The currency is not among them, so a
 * body that carried it for this kind of transfer would fail.
 */
const sent = { fromAccountNumber: '12', amount: 12.5, remarks: 'Rent' };
/**
 * Goes out unchanged, so it is both the argument and the expected body.
 */
const quickRequest = {
  amount: 5,
  beneficiaryAccountNumber: '12',
  remark: 'Lunch',
  senderAccountNumber: '13',
};
/**
 * Adding sends it as it is. The update needs to say which payee is meant and carries `payeeId` 3
 * in the body, not in the path.
 */
const payee = { merchantFieldMappings: [], merchantId: 'JPSC', payeeNickname: 'Light' };
/**
 * A single payment, which the client must wrap in a `paymentDetails` list. Its 12.5 has no
 * fraction of a cent, so the rounding tested at the end of the file leaves it alone.
 */
const line = { accountNumber: '12', payeeId: 3, amount: 12.5, payeeNickname: 'Light' };
/**
 * Top-ups share path, time-out and wrapping with bills. What tells the two rows apart is the
 * analytics name and these two extra fields, which must survive on the way.
 */
const topUp = { ...line, txnCurrency: 'JMD', listValues: [] };
/**
 * Here "android" is part of what the caller passes in. In the rows for login and the surveys the
 * client adds the system by itself.
 */
const device = {
  deviceModel: 'S10',
  deviceOs: 'android',
  deviceName: 'Mine',
  firebaseRegistrationToken: 't',
  hardwareId: 'h',
};
/**
 * Passed through whole, so renaming or dropping any of these fields in the client shows up as a
 * different body.
 */
const application = {
  accountType: 'everyday-deposit',
  branch: 'DUKE STREET BRANCH',
  purposeOfAccount: 'SAVINGS',
  sourceOfFunds: 'INCOME',
  sourceOfIncome: 'WAGES',
  countryOfBirth: 'JAMAICA',
  estimatedMonthlyDeposit: 100,
  addAccountToDebitCard: true,
  currency: 'JMD',
  taxResidentOfJamaica: true,
  taxResidentOfForeignCountry: false,
  specifiedUSPerson: false,
  agreedToTermsAndConditions: true,
  acceptedCreditBureauConsent: true,
};
/**
 * The client must nest this under `notificationDetails` beside the card digits and the trn, and
 * not merge it with them.
 */
const problem = {
  attempt: 1,
  pinVerificationErrorState: 'INVALID_PIN',
  reason: 'USER-CREATION-ERROR',
} as const;
/**
 * Accepts any text, so a new version of the app does not break the survey rows, while a missing or
 * non-text version still does.
 */
const version = expect.any(String);

// biome-ignore format: full lines are easier to compare
const wires: Readonly<Record<keyof BankApi, Wire>> = {
  checkForUpdates: [api => api.checkForUpdates(), 'GET /api/appUpdates', 'GetAppUpdates'],
  getToggledFeatures: [api => api.getToggledFeatures(), 'GET /api/featureToggle', 'GetToggledFeatures'],
  getAppFeaturesDetails: [api => api.getAppFeaturesDetails(), 'GET /api/appFeatures/details', 'GetAppFeaturesDetails'],
  reportDiscrepancy: [
    api => api.reportDiscrepancy({ conflictType: 'crmid', spanId: 'a', crmId: 'b', conflictId: 'c', endpoint: '/api/login' }),
    'POST /api/report-discrepancy',
    'DiscrepancyReport',
    { type: 'crmid', spanId: 'a', crmId: 'b', conflictId: 'c', endpoint: '/api/login' },
  ],

  login: [
    api => api.login({ username: 'ann', password: 'secret' }),
    'POST /api/login',
    'Login 45s device challenge',
    { username: 'ann', password: 'secret', ip: '10.0.0.7', deviceOs: 'android' },
  ],
  extendSession: [api => api.extendSession(), 'POST /api/session', 'ExtendSession', {}],
  getTermsAndConditions: [api => api.getTermsAndConditions(), 'GET /api/termsAndConditions', 'GetTermsAndConditions'],
  getTokenInfo: [api => api.getTokenInfo(), 'GET /api/rsa/user/token/info', 'GetTokenInfo'],
  tokenResync: [api => api.tokenResync('123'), 'POST /api/rsa/user/token/resync', 'ResyncToken', { tokenCode: '123' }],
  tokenResyncNext: [
    api => api.tokenResyncNext('a', '456'),
    'POST /api/rsa/user/token/resync/next',
    'ResyncNextToken',
    { authenticationToken: 'a', tokenCode: '456' },
  ],
  setRsaPin: [api => api.setRsaPin(), 'GET /api/rsa/token/setpin', 'SetRsaPin device'],
  unAssignRsaToken: [api => api.unAssignRsaToken('7'), 'POST /api/rsa/user/token/unassign', 'UnAssignRsaToken device', { serialNumber: '7' }],
  rsaTokenSwitchUnassign: [
    api => api.rsaTokenSwitchUnassign('7'),
    'POST /api/rsa/user/token/switch/unassign',
    'RsaTokenSwitchUnassign device challenge',
    { serialNumber: '7' },
  ],
  setupRsaProfile: [api => api.setupRsaProfile(), 'GET /api/rsa/user/setup', 'RSAUserSetup device'],
  checkIfTokenAssigned: [api => api.checkIfTokenAssigned(), 'GET /api/rsa/user/token/info', 'CheckIfTokenAssigned'],
  checkIfHardTokenRequested: [api => api.checkIfHardTokenRequested(), 'GET /api/rsa/user/token/has-requested', 'checkIfHardTokenRequested device'],
  requestHardToken: [api => api.requestHardToken(), 'GET /api/rsa/user/assign/request-token', 'RequestHardToken'],
  assignHardToken: [api => api.assignHardToken('7'), 'POST /api/rsa/user/assign/hard', 'AssignHardToken', { serialNumber: '7' }],
  assignSoftToken: [api => api.assignSoftToken(), 'POST /api/rsa/user/assign/soft', 'AssignSoftToken device', { deviceType: 'Android' }],

  verifyCard: [api => api.verifyCard('1234', '99'), 'POST /api/user/verify-card', 'VerifyCard', { debitSubString: '1234', trn: '99' }],
  verifyUser: [
    api => api.verifyUser('1234', '99', 'encrypted'),
    'POST /api/user/verify',
    'VerifyUser 130s',
    { debitSubString: '1234', trn: '99', pin: 'encrypted' },
  ],
  notifyUser: [
    api => api.notifyUser('1234', '99', problem),
    'POST /api/user/notify',
    'NotifyUser',
    { debitSubString: '1234', trn: '99', notificationDetails: problem },
  ],
  generateAccessCode: [
    api => api.generateAccessCode('1234', '99'),
    'POST /api/accesscode/generate',
    'GenerateAccessCode',
    { debitCardNumber: '1234', trn: '99', ipAddress: '10.0.0.7' },
  ],
  checkUsername: [api => api.checkUsername('ann'), 'POST /api/user/check', 'CheckUsername', { username: 'ann' }],
  createUsername: [
    api =>
      api.createUsername({
        username: 'ann',
        debitCardNumber: '1234',
        password: 'secret',
        trn: '99',
        verificationCode: 'encrypted',
        verificationMethod: 'pin',
      }),
    'POST /api/user/create',
    'CreateUsername 130s',
    {
      customerId: 'ann',
      debitCardNumber: '1234',
      ipAddress: '10.0.0.7',
      password: 'secret',
      trn: '99',
      verificationCode: 'encrypted',
      verificationMethod: 'pin',
    },
  ],

  getAccounts: [api => api.getAccounts(), 'GET /api/accounts', 'AccountListing'],
  getFinacleAccounts: [api => api.getFinacleAccounts(), 'GET /api/accounts/finacle', 'FinacleAccountsListing'],
  getCreditCardAccounts: [api => api.getCreditCardAccounts(), 'GET /api/accounts/creditCards', 'CreditCardAccountListing'],
  getCapitalMarketAccounts: [api => api.getCapitalMarketAccounts(), 'GET /api/capital-markets-accounts?currency=JMD', 'InvestmentsAccountsListing'],
  getInvestmentDetails: [api => api.getInvestmentDetails('098317', 'USD'), 'GET /api/capital-markets-accounts/098317?currency=USD', 'InvestmentDetails'],
  getAccountDetails: [api => api.getAccountDetails('1/2'), 'GET /api/accounts/1%2F2/details?transactionCount=50', 'AccountDetails'],
  getCreditCardDetails: [api => api.getCreditCardDetails('7'), 'GET /api/accounts/cc/7/50/details', 'CreditCardDetails'],
  getLoanAccount: [api => api.getLoanAccount('12'), 'GET /api/accounts/loan/12/details', 'LoanDetails'],
  getDepositAccount: [api => api.getDepositAccount('12'), 'GET /api/accounts/deposit/12/details', 'TermDepositDetails'],
  getAccountAliases: [api => api.getAccountAliases(), 'GET /api/accountAlias', 'GetAccountAliases'],
  createAccountAlias: [api => api.createAccountAlias(alias), 'POST /api/accountAlias', 'CreateAccountAlias 130s', alias],
  updateAccountAlias: [
    api => api.updateAccountAlias('12', 'Rainy Day'),
    'PUT /api/accountAlias',
    'UpdateAccountAlias 45s',
    { accountNumber: '12', alias: 'Rainy Day' },
  ],
  deleteAccountAlias: [api => api.deleteAccountAlias('12'), 'DELETE /api/accountAlias', 'DeleteAccountAlias', { accountNumber: '12' }],
  getBankAccountStatements: [
    api => api.getBankAccountStatements('1&2', '2019-03-30', '2021-03-30'),
    'GET /api/user/accounts/statements?accountNumber=1%262&startDate=2019-03-30&endDate=2021-03-30',
    'GetBankAccountStatements',
  ],
  getBankAccountStatementDetails: [
    api => api.getBankAccountStatementDetails('12', 5, '2022-01-31'),
    'GET /api/user/accounts/statement?accountNumber=12&id=5&date=2022-01-31',
    'GetBankAccountStatementDetails',
  ],
  getCreditCardStatements: [api => api.getCreditCardStatements('7'), 'GET /api/user/accounts/statements/0/7', 'GetCreditCardSStatements'],

  toggleCreditCardStatus: [
    api => api.toggleCreditCardStatus('7', 'block'),
    'POST /api/cc/changeStatus/7/block',
    'BlockOrUnblockCreditCard device challenge',
  ],
  reportLostOrStolen: [
    api => api.reportLostOrStolen('7', 'On the bus', 'STOLEN'),
    'POST /api/cc/report',
    'ReportSTOLENCreditCard device',
    { reference: 'CardSerno', serialNumber: '7', reason: 'On the bus', reportType: 'STOLEN' },
  ],
  getLumioCardStatus: [api => api.getLumioCardStatus(), 'GET /api/accounts/status', 'GetLumioCardStatus'],
  updateLumioCardStatus: [
    api => api.updateLumioCardStatus('BLOCKED'),
    'POST /api/accounts/status',
    'UpdateLumioCardStatus device challenge',
    { status: 'BLOCKED' },
  ],
  getDebitCardStatus: [api => api.getDebitCardStatus(), 'GET /api/debitCard/status', 'GetDebitCardStatus'],
  changeDebitCardStatus: [
    api => api.changeDebitCardStatus('unblock'),
    'POST /api/debitCard/changeStatus',
    'ChangeDebitCardStatus device challenge',
    { status: 'unblock' },
  ],

  initiateTransfer: [
    api => api.initiateTransfer({ ...transfer, destinationType: 'ACH' }),
    'POST /api/transfer/ach',
    'Transfer_ACH 66s device challenge session-id',
    { ...sent, beneficiaryId: 8, effectiveDate: '30-Mar-2021' },
  ],
  getNextBusinessDate: [api => api.getNextBusinessDate('2021-03-30'), 'GET /api/date/2021-03-30', 'GetNextBusinessDate'],
  sendQuickRequestPushNotification: [
    api => api.sendQuickRequestPushNotification(quickRequest),
    'POST /api/notifications/quick-request',
    'SendQuickRequestPushNotification',
    quickRequest,
  ],
  getBeneficiaryDetails: [api => api.getBeneficiaryDetails(), 'GET /api/transfers/beneficiaries/', 'GetBeneficiaries'],
  addBeneficiary: [
    api => api.addBeneficiary(beneficiary),
    'POST /api/transfers/beneficiaries/new',
    'AddBeneficiaries device challenge',
    { beneficiaryType: 'retail', beneficiaryAccount: '12', beneficiaryName: 'Ann Lee', beneficiaryNickname: 'Sis' },
  ],
  editBeneficiary: [
    api => api.editBeneficiary({ ...beneficiary, id: 8 }),
    'PUT /api/transfers/beneficiaries/8',
    'EditBeneficiary 45s device challenge',
    beneficiary,
  ],
  deleteBeneficiary: [api => api.deleteBeneficiary(8), 'DELETE /api/transfers/beneficiaries/8', 'DeleteBeneficiary device challenge'],
  getOtherBeneficiaryDetails: [api => api.getOtherBeneficiaryDetails(), 'GET /api/transfers/beneficiaries/otherbank', 'GetOtherBeneficiaries'],
  editOtherBankBeneficiary: [
    api => api.editOtherBankBeneficiary(otherBeneficiary),
    'PUT /api/transfers/beneficiaries/8',
    'EditOtherBankBeneficiary 45s device challenge',
    {
      beneficiaryType: 'otherbank',
      beneficiaryAccount: '12',
      beneficiaryName: 'Ann Lee',
      beneficiaryNickname: 'Sis',
      beneficiaryAccountType: 'saving',
      beneficiaryCurrency: 'JMD',
      bankRefNo: 'R1',
    },
  ],
  deleteOtherBankBeneficiary: [
    api => api.deleteOtherBankBeneficiary(8),
    'DELETE /api/transfers/beneficiaries/8',
    'DeleteOtherBankBeneficiary device challenge',
  ],
  getParticipatingOtherBanks: [
    api => api.getParticipatingOtherBanks(),
    'GET /api/transfers/beneficiaries/otherBank/participatingBanks',
    'GetParticipatingOtherBanks',
  ],

  getBillPayees: [api => api.getBillPayees(), 'GET /api/payments/payees', 'GetBillPayees'],
  addBillPayee: [api => api.addBillPayee(payee), 'POST /api/payments/payees', 'AddBillPayee device challenge', payee],
  updatePayee: [
    api => api.updatePayee({ ...payee, payeeId: 3 }),
    'PUT /api/payments/payees',
    'UpdateBillPayee device challenge',
    { ...payee, payeeId: 3 },
  ],
  deletePayee: [api => api.deletePayee(3), 'DELETE /api/payments/payees', 'DeleteBillPayee device challenge', { payeeId: 3 }],
  getMerchants: [api => api.getMerchants(), 'GET /api/payments/merchants', 'GetMerchants device'],
  getMerchantDetails: [api => api.getMerchantDetails('DTOP'), 'GET /api/payments/merchantDetails/DTOP', 'GetMerchantDetails'],
  submitPayment: [api => api.submitPayment([line]), 'POST /api/payment', 'SubmitBillPayment 75s device challenge', { paymentDetails: [line] }],
  submitMobileTopUp: [api => api.submitMobileTopUp([topUp]), 'POST /api/payment', 'SubmitTopUp 75s device challenge', { paymentDetails: [topUp] }],
  getBillPaymentHistory: [
    api => api.getBillPaymentHistory('2021-01-01', '2021-03-30'),
    'GET /api/payments/history?fromDate=2021-01-01&endDate=2021-03-30',
    'GetBillPaymentHistory',
  ],
  getRecurringBillPayments: [api => api.getRecurringBillPayments(), 'GET /api/payments/recurring/active', 'GetRecurringBillPayments 130s'],
  addRecurringBillPayment: [
    api => api.addRecurringBillPayment(order),
    'POST /api/payments/recurring',
    'AddRecurringBillPayment 300s device challenge',
    order,
  ],
  editRecurringBillPayment: [
    api => api.editRecurringBillPayment(9, order),
    'PUT /api/payments/recurring/9',
    'EditRecurringBillPayment 300s device challenge',
    order,
  ],
  cancelRecurringBillPayment: [
    api => api.cancelRecurringBillPayment(9),
    'DELETE /api/payments/recurring/cancel/9',
    'CancelRecurringBillPayment 300s device challenge',
  ],

  getNotifications: [api => api.getNotifications(), 'GET /api/notifications/targeted/1', 'GetPushNotifications'],
  setNotificationAsOpened: [
    api => api.setNotificationAsOpened('7/../../login?x=1'),
    'GET /api/notifications/report/opened/7%2F..%2F..%2Flogin%3Fx%3D1',
    'SetNotificationAsOpened',
  ],
  setNotificationAsRead: [api => api.setNotificationAsRead(7), 'GET /api/notifications/report/read/7', 'SetNotificationAsRead'],
  setNotificationAsReceived: [api => api.setNotificationAsReceived(7), 'GET /api/notifications/report/received/7', 'SetNotificationAsReceived'],
  getOffers: [api => api.getOffers(), 'GET /api/offers', 'GetNotifications'],
  registerDevice: [api => api.registerDevice(device), 'POST /api/notifications/subscriber-device-registration', 'RegisterDevice', device],
  deregisterDevice: [
    api => api.deregisterDevice('t'),
    'POST /api/notifications/push-notification-device/deregister',
    'DeregisterPushNotificationDevice',
    { firebaseRegistrationToken: 't' },
  ],
  enableDevice: [
    api => api.enableDevice('t'),
    'POST /api/notifications/push-notification-device/enable',
    'EnablePushNotificationDevice',
    { firebaseRegistrationToken: 't' },
  ],
  disableDevice: [
    api => api.disableDevice('t'),
    'POST /api/notifications/push-notification-device/disable',
    'DisablePushNotificationDevice',
    { firebaseRegistrationToken: 't' },
  ],
  getPushNotificationRegistrationStatus: [
    api => api.getPushNotificationRegistrationStatus('t'),
    'POST /api/notifications/push-notification-device/registered-status',
    'GetPushNotificationRegistrationStatus',
    { firebaseRegistrationToken: 't' },
  ],
  getRegisteredDevices: [
    api => api.getRegisteredDevices(),
    'GET /api/notifications/push-notification-devices',
    'GetRegisteredPushNotificationDevices',
  ],
  getPushNotificationSubscriptionStatus: [
    api => api.getPushNotificationSubscriptionStatus(),
    'GET /api/notifications/push-notifications/subscription-status',
    'GetPushNotificationSubscriptionStatus',
  ],
  savePushNotificationSubscriber: [
    api => api.savePushNotificationSubscriber(false),
    'GET /api/notifications/push-notifications/save-subscriber?active=false',
    'SavePushNotificationSubscriber',
  ],
  subscribeToPushNotifications: [
    api => api.subscribeToPushNotifications(),
    'GET /api/notifications/push-notifications/subscribe',
    'SubscribeToPushNotifications',
  ],
  unsubscribeFromPushNotifications: [
    api => api.unsubscribeFromPushNotifications(),
    'GET /api/notifications/push-notifications/unsubscribe',
    'UnsubscribeFromPushNotifications',
  ],

  getUserProfile: [api => api.getUserProfile(), 'GET /api/user/profile', 'GetUserProfile'],
  getUserProfileInfo: [api => api.getUserProfileInfo(), 'GET /api/user/getCustomerInfo', 'UserProfileInfo'],
  updateUserProfile: [
    api => api.updateUserProfile({ email: 'a@b.c', homePhoneAreaCode: null }),
    'POST /api/user/updateInfo',
    'UpdateUserProfile device challenge',
    { email: 'a@b.c', homePhoneAreaCode: null },
  ],
  getAtms: [api => api.getAtms(), 'GET /api/abmLocations', 'FetchAtmLocations'],
  getFxRates: [api => api.getFxRates('USD', 'JMD'), 'GET /api/fxrates/USD/JMD', 'FetchFxRates'],
  getFaq: [api => api.getFaq(), 'GET /api/faq', 'GetFaqs'],
  getLiveChatContext: [api => api.getLiveChatContext(), 'GET /api/liveChat/context', 'GetLiveChatContext'],
  getLiveChatEstimatedWaitTime: [
    api => api.getLiveChatEstimatedWaitTime({ attributeName: 'BankAccount.Balance' }),
    'POST /api/liveChat/estimatedWaitTime',
    'EstimatedWaitTime',
    { attributes: { BankAccount: ['Balance'] } },
  ],
  checkNps: [api => api.checkNps(), 'POST /api/nps/check', 'CheckNps', { os: 'android', version }],
  submitNps: [api => api.submitNps({ score: 9, reason: '' }), 'POST /api/nps/submitSurvey', 'SubmitNps', { score: 9, os: 'android', version }],
  getNewAccountOpeningFlowData: [api => api.getNewAccountOpeningFlowData(), 'GET /api/newAccount/flowData', 'GetAccountOpeningFlowData'],
  submitNewBankAccountApplication: [
    api => api.submitNewBankAccountApplication(application),
    'POST /api/newAccount/existing/submitApplication',
    'SubmitNewBankAccountApplication 75s device challenge',
    application,
  ],
};

/**
 * Shared by the whole file. The tests look at the latest call with `at(-1)` and so do not depend
 * on how many came before.
 */
const bank = connectBank();

// Login, `generateAccessCode` and `createUsername` put the address of the phone into their bodies.
// A fixed one makes these comparable and spares a real lookup. Login names the field `ip`, the
// other two `ipAddress`.
jest.spyOn(ipAddress, 'getIpAddress').mockResolvedValue('10.0.0.7');

// Gives every method a test of its own, named after it, so a failure points at the row.
test.each(Object.entries(wires))(
  '%s goes out as the bank wants it',
  async (_, [ask, call, manner, body]) => {
    const logged: NetworkLogEntry[] = [];
    // Has to listen before the call starts, since the time-out is known from the log entry and not
    // from the request the bank records.
    const stopListening = networkLogSubject.listen(entry => logged.push(entry));
    // Spied on without a replacement, so the real function still runs.
    const logEvent = jest.spyOn(analytics, 'logEvent');
    // A passcode is on offer to every call, as is the session below. A row without the word
    // "challenge" therefore states that the method does not send one, and not merely that none was
    // at hand.
    const challenge = answered({ detail: 'OTP+PIN required' });
    const api = createApiClient(caller({ session: { sessionToken: 'a.b.c' }, challenge }));

    // The answer is of no interest here, and the bank may well refuse. Swallowing the failure lets
    // the test go on to what was sent, and awaiting it makes sure that request, log entry and
    // event are all there.
    await ask(api).catch(() => undefined);
    // Otherwise the listener would outlive its test and go on collecting the entries of later
    // rows.
    stopListening();

    const asked = bank.calls.at(-1);
    // If no event was logged, the name becomes an empty string, and the comparison of the manner
    // fails with a readable difference instead of a thrown error.
    const [event = ''] = logEvent.mock.lastCall ?? [];
    // The log counts in milliseconds: 45000 becomes 45. A missing entry becomes 0 and then shows
    // up as "0s", which no row expects.
    const seconds = (logged[0]?.timeoutPeriod ?? 0) / 1000;
    // Builds the manner in the order the rows use. Two characters are cut from each end of the
    // event, so "R_Login_S" leaves "Login"; the cut goes by length and does not compare the
    // letters. With 45 seconds and the first two headers present, the parts join to "Login 45s
    // device challenge". Parts that do not apply are false or undefined and are filtered out
    // before the join.
    const seen = [
      event.slice('R_'.length, -'_S'.length),
      seconds !== 30 && `${seconds}s`,
      asked?.headers['x-rsa-aa-device-info'] && 'device',
      asked?.headers['x-rsa-passcode'] && 'challenge',
      asked?.headers['session-id'] && 'session-id',
    ];
    // The path includes the query and is compared in its escaped form. That matters for ids with
    // special characters: "1/2" must go out as 1%2F2, and a notification id with slashes and a
    // question mark must stay one segment.
    expect(`${asked?.method} ${asked?.path}`).toBe(call);
    expect(seen.filter(Boolean).join(' ')).toBe(manner);
    // Null stands for "no body" on both sides, so it makes no difference whether the bank recorded
    // undefined or null. An empty object is still something else.
    expect(asked?.body ?? null).toEqual(body ?? null);
  },
);

/** What the local bank refuses whoever asks. */
const refused = ['tokenResync', 'rsaTokenSwitchUnassign', 'submitNewBankAccountApplication'];

test.each(Object.entries(wires))('%s is understood like the local bank', async (name, [ask]) => {
  // Whatever delays the local bank sets are run through at once instead of being waited for.
  jest.useFakeTimers();
  // Turns success and failure alike into a plain value, so both can be compared in the same way.
  // The key tells which it was, and a rejection that comes while the timers run is already
  // handled.
  const outcomeOf = (asking: Promise<unknown>) =>
    asking.then(
      answer => ({ answer }),
      failure => ({ failure }),
    );
  // Must not be awaited yet: with the clock faked, an answer that hangs on a timer comes only once
  // the next line runs it.
  const local = outcomeOf(ask(createLocalBank(caller())));
  await jest.runAllTimersAsync();
  // The client's half of the test runs on the real clock again, where its own timers move by
  // themselves.
  jest.useRealTimers();
  const expected = await local;
  // Keeps the comparison honest. Without it, a method that began to fail in the local bank would
  // simply be compared as a failure and pass. A newly refused method has to be added to the list
  // above.
  expect('failure' in expected).toBe(refused.includes(name));

  // Plays the local outcome back over the wire: a failure as status 400 with the failure as its
  // body, an answer as 200. Every reply carries a session token in its header, whichever method
  // asked.
  bank.answerEverything({
    status: 'failure' in expected ? 400 : 200,
    headers: { authorization: sessionToken({}) },
    body: 'failure' in expected ? expected.failure : expected.answer,
  });
  // Compares the whole outcome with its key, so a client that turned a refusal into an answer, or
  // the reverse, would fail even with the same content.
  expect(await outcomeOf(ask(createApiClient(caller())))).toEqual(expected);
});

test('a converted amount goes out in whole cents', async () => {
  const api = createApiClient(caller());
  // 1000 divided by 124.7 is 8.01924…, an amount no one can pay.
  const amount = 1000 / 124.7;
  const line = { accountNumber: '1', payeeId: 2, payeeNickname: 'Visa', amount };
  bank.answerEverything({ body: [] });

  await api.submitPayment([line]);
  // Rounded up from 8.019 to 8.02, where cutting off would give 8.01. The rest of the line must
  // arrive unchanged.
  expect(bank.calls.at(-1)?.body).toEqual({ paymentDetails: [{ ...line, amount: 8.02 }] });
});
