import { ParseError } from '@/shared/errors';
import { endpoints } from './endpoints';

type Name = keyof typeof endpoints;

const rate = { baseCurrency: 'USD', counterCurrency: 'JMD', rateCode: 'CNS', units: 124.7 };
const merchantWith = (...merchantField: unknown[]) => ({ merchantFields: { merchantField } });

test.each<[Name, string, unknown, object]>([
  [
    'getFinacleAccounts',
    'no currency and no name',
    [{ accountNumber: '1' }],
    [{ currency: 'JMD', accountName: '' }],
  ],
  ['getFinacleAccounts', 'odd records', [null, {}, { accountNumber: 7 }], [{ accountNumber: '7' }]],
  [
    'getCreditCardAccounts',
    'no brand',
    [{ serialNumber: '1' }],
    [{ cardType: '', productName: '' }],
  ],
  ['getCapitalMarketAccounts', 'no list', { accounts: null }, { accounts: [] }],
  [
    'getAccountDetails',
    'no transactions',
    { lienBalance: 5 },
    { lienBalance: 5, transactions: [] },
  ],
  [
    'getCreditCardDetails',
    'no transactions',
    { status: 'NORM' },
    { status: 'NORM', transactions: [] },
  ],
  [
    'getInvestmentDetails',
    'a bare holding',
    { bonds: [{}] },
    { bonds: [{ bondName: '' }], stocks: [] },
  ],
  [
    'getDebitCardStatus',
    'numbers for texts',
    { cardStatus: 'NORM', linkedAccounts: [{ accountNumber: 404 }] },
    { linkedAccounts: [{ accountNumber: '404' }] },
  ],
  [
    'getAtms',
    'no kind',
    [{ branchName: 'Liguanea' }],
    [{ branchName: 'Liguanea', branchType: '' }],
  ],
  ['getBillPayees', 'no mappings', [{ payeeId: 1 }], [{ merchantFieldMappings: [], card: null }]],
  [
    'getMerchantDetails',
    'no choices',
    merchantWith({ merchantFieldMappingId: 'A' }),
    merchantWith({ merchantList: { list: [] } }),
  ],
  [
    'getMerchantDetails',
    'a choice without words',
    merchantWith({ merchantFieldMappingId: 'A', merchantList: { list: [{ listId: '100' }] } }),
    merchantWith({ merchantList: { list: [{ listId: '100', description: '100' }] } }),
  ],
  [
    'getRecurringBillPayments',
    'no next payment',
    [{ reqId: 1, trqd: null }],
    [{ reqId: 1, trqd: { payeeNickname: '' } }],
  ],
  [
    'submitMobileTopUp',
    'a number for a code',
    [{ txnCode: 120 }],
    [{ txnCode: '120', status: '' }],
  ],
  [
    'getBeneficiaryDetails',
    'no nickname',
    [{ id: 1 }, { id: '' }],
    [{ id: 1, beneficiaryNickname: '' }],
  ],
  ['getFxRates', 'a rate without a figure', [{ ...rate, units: null }, rate], [rate]],
  ['getFxRates', 'no other currency', [{ ...rate, counterCurrency: null }, rate], [rate]],
  [
    'getUserProfile',
    'no name',
    { currentDateTime: 'now' },
    { firstName: '', currentDateTime: 'now' },
  ],
  ['getUserProfileInfo', 'no tax number', { email: 'a@b.jm' }, { email: 'a@b.jm', trn: '' }],
  ['checkNps', 'no word', {}, { surveyCompleted: true }],
  [
    'getNotifications',
    'no read mark',
    [{ notificationDetail: {} }, {}],
    [{ pushNotificationRead: false }],
  ],
  [
    'getAppFeaturesDetails',
    'a bare topic',
    { liveChat: { chatTopics: [{ displayName: 'Loans' }] } },
    { liveChat: { chatTopics: [{ topics: [] }] } },
  ],
])('%s is of use with %s', (name, _, body, read) => {
  expect(endpoints[name].read(body)).toMatchObject(read);
});

test.each<[Name, string]>([
  ['getFinacleAccounts', 'accountNumber'],
  ['getCreditCardAccounts', 'serialNumber'],
  ['getBeneficiaryDetails', 'id'],
  ['getOtherBeneficiaryDetails', 'beneficiaryId'],
])('%s knows the customer by a number too', (name, key) => {
  expect(endpoints[name].read([{ [key]: '1', crmId: 204 }])).toMatchObject([{ crmId: '204' }]);
});

test.each<[Name, string, unknown]>([
  ['getFinacleAccounts', 'nothing readable in its list', [{ message: 'Try later' }]],
  ['getAccountDetails', 'nothing in it', {}],
  ['getNotifications', 'no list', {}],
  ['submitPayment', 'one result unreadable', [{ status: 'Failed' }, null]],
  ['initiateTransfer', 'no status', { transactionId: 'S1' }],
  ['submitNewBankAccountApplication', 'no word on it', { accountNumber: '1' }],
  ['checkIfTokenAssigned', 'no word on the token', {}],
  [
    'getTermsAndConditions',
    'a section lost',
    { lastUpdated: '1', mainSections: [{ sections: [] }, null] },
  ],
  ['getMerchantDetails', 'a field lost', merchantWith({ merchantFieldMappingId: 'A' }, {})],
])('%s is refused with %s', (name, _, body) => {
  expect(() => endpoints[name].read(body)).toThrow(ParseError);
});
