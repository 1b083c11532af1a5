/*
 * Runs the mock bank through its BankApi methods and checks the answers against each other and
 * against known sums. The first group compares records that are kept apart but must agree, the
 * second makes changes and reads them back, and the third sends the special values that make the
 * bank refuse or ask for a token code. Two last tests cover the session timer and the statement
 * PDF. The helpers share one `bank` variable, set anew before each test, so the expected sums
 * start from the opening balances, such as 74,000.00 on the chequing account.
 */
import { answered, caller } from '@tests/bank/caller';
import { isValidPhoneNumber } from 'libphonenumber-js';
import type { BankApi } from '@/networkRequests/BankApi';
import { isCutOffTimePeriod } from '@/shared/dates/cutOffWindow';
import { isChallenge } from '@/shared/errors';
import { sessionTimeoutEvents } from '@/shared/overlays';
import { findCreditCardInPayeeList } from '@/shared/products/payees';
import { appAuthToken } from '@/shared/session/appToken';
import { readTokenClaims } from '@/shared/session/tokenClaims';
import { fromBase64 } from '@/shared/texts/base64';
import { bankOperations } from './bankOperations';
import { openBooks } from './books';
import { appFeaturesDetails } from './configuration/appFeaturesDetails';

const chequing = '404118265';
const savings = '064521907';
const usdSavings = '064887342';
const visaGold = { serialNumber: '2104835', cardNumber: '476521******8814' };

let bank: BankApi;

// Fresh books keep the tests independent of their order. This works although the opening records
// are shared constants, because the books replace records and don't change them in place.
beforeEach(() => {
  bank = bankOperations(openBooks(), caller());
});

const logIn = (username: string, password = 'secret') => bank.login({ username, password });
/**
 * Asks the bank again on each call, so a test sees the balance after its latest change. An unknown
 * number gives undefined, which then fails the matchers.
 */
const accountOf = async (accountNumber: string) =>
  (await bank.getFinacleAccounts()).find(account => account.accountNumber === accountNumber);
/**
 * `given` is spread last and so overrides any default. The amount counts in `transferCurrency`,
 * which need not be the currency of either account.
 */
const transfer = (amount: number, given = {}) =>
  bank.initiateTransfer({
    fromAccountNumber: chequing,
    destination: savings,
    destinationType: 'INTERNAL_OWN',
    amount,
    transferCurrency: 'JMD',
    remarks: '',
    effectiveDate: '',
    ...given,
  });
/**
 * One payment goes in as a list of one, but the answer is a list too and can hold more results
 * than payments, as the magic amounts show.
 */
const pay = (amount: number, given = {}) =>
  bank.submitPayment([
    { accountNumber: chequing, payeeId: 1390466, payeeNickname: 'JPS', amount, ...given },
  ]);

describe('what must agree', () => {
  test.each(['marlon', 'noRsa'])(
    'the session of %s belongs to the owner of the accounts',
    async name => {
      await logIn(name);
      const { sessionToken = '' } = (await appAuthToken.getSessionToken()) ?? {};
      const payload = sessionToken.split('.')[1] ?? '';
      const claims = readTokenClaims(sessionToken);

      // The payload is decoded a second time with Node's own Buffer, so that a mistake in
      // `readTokenClaims` can't confirm itself. The length must be a multiple of four, as padded
      // base64 requires.
      expect(JSON.parse(Buffer.from(payload, 'base64').toString())).toEqual(claims);
      expect(payload.length % 4).toBe(0);
      expect(claims?.role === 'RSA_USER_ROLE').toBe(name === 'marlon');
      const owned = [
        ...(await bank.getFinacleAccounts()),
        ...(await bank.getCreditCardAccounts()),
        ...(await bank.getBeneficiaryDetails()),
        ...(await bank.getOtherBeneficiaryDetails()),
      ];
      // A set drops duplicates, so equality with a set of one proves that no record in the four
      // lists has another owner than the session.
      expect(new Set(owned.map(record => record.crmId))).toEqual(new Set([claims?.crmId]));
    },
  );

  test('the debit card pays from the JMD accounts, and the USD savings account has the nickname', async () => {
    const { linkedAccounts } = await bank.getDebitCardStatus();
    const linked = await Promise.all(linkedAccounts.map(it => accountOf(it.accountNumber)));
    // The order counts: an array in `toMatchObject` must match in length and position, and
    // `Promise.all` keeps the order of the linked accounts, savings first.
    expect(linked).toMatchObject([
      { accountType: 'SAVINGS', currency: 'JMD' },
      { accountType: 'CHEQUING', currency: 'JMD' },
    ]);

    const [alias] = await bank.getAccountAliases();
    expect(await accountOf(alias?.accountNumber ?? '')).toMatchObject({
      accountType: 'SAVINGS',
      currency: 'USD',
    });
  });

  test('the profile screen can read the contacts', async () => {
    const info = await bank.getUserProfileInfo();
    expect(isValidPhoneNumber(info.homePhone)).toBe(true);
    expect(info).toHaveProperty('cellPhoneContactId');
    expect(info).toHaveProperty('homePhoneContactId');
  });

  test('auto-payments name payees that exist', async () => {
    const nicknames = (await bank.getBillPayees()).map(payee => payee.payeeNickname);
    for (const { trqd } of await bank.getRecurringBillPayments()) {
      expect(nicknames).toContain(trqd.payeeNickname);
    }
  });

  test.each(['2024-05-17', '2024-05-18', '2024-05-19'])(
    'on %s every transfer is open',
    async today => {
      // The clock must be faked before the call, since the bank works out its time when asked. The
      // three dates are a Friday, a Saturday and a Sunday. Sunday is weekday 7, so 7 - 5 = 2 days
      // are taken off, and all three end at ten on Friday the 17th, whatever the hour here.
      jest.useFakeTimers({ now: new Date(`${today}T23:15:00`) });
      const { currentDateTime } = await bank.getUserProfile();
      jest.useRealTimers();

      expect(currentDateTime).toBe('2024-05-17 10:00:00.000');
      for (const type of ['INTERNAL_OWN', 'ACH', 'RTGS'] as const) {
        const isClosed = isCutOffTimePeriod(currentDateTime, appFeaturesDetails.transfers, type);
        expect(isClosed).toBe(false);
      }
    },
  );
});

describe('what the customer changes stays', () => {
  test('a transfer moves money, at the rate of the day and with its fee', async () => {
    // Chequing pays 24,000, then 1,247 for USD 10 at 124.70, then 100 with a fee of 12.25: 74,000
    // - 24,000 - 1,247 - 112.25 = 48,640.75.
    await transfer(24000);
    await transfer(1247, { destination: usdSavings });
    await transfer(100, { destination: 730112, destinationType: 'ACH' });

    expect(await accountOf(chequing)).toMatchObject({ availableBalance: '48640.75' });
    expect(await accountOf(savings)).toMatchObject({ accountBalance: '24100.00' });
    expect(await accountOf(usdSavings)).toMatchObject({ accountBalance: '27.64' });
    const { availableBalance, transactions } = await bank.getAccountDetails(chequing);
    expect(availableBalance).toBe(48640.75);
    // The newest entry comes first, and the fee is part of its amount, not an entry of its own.
    expect(transactions[0]).toMatchObject({
      transactionType: 'D',
      transactionAmount: 112.25,
      transactionDesc: 'ZAV ONLINE TRF-TO NICOLE GRANT',
    });
  });

  test('a paid bill lowers the balance and heads the history', async () => {
    const [result] = await pay(1200);
    expect(result).toMatchObject({ status: 'Success', amount: 1200, payeeNickname: 'JPS' });
    expect(await accountOf(chequing)).toMatchObject({ availableBalance: '72800.00' });

    // The Swedish locale writes a date as year-month-day in local time, where `toISOString` would
    // give the day in UTC.
    const today = new Date().toLocaleDateString('sv');
    const [latest] = await bank.getBillPaymentHistory(today, today);
    expect(latest).toMatchObject({ finacleTxnId: result?.finacleTxnId, amountPaid: 1200 });
  });

  test('a credit card that pays has less to spend, and one that is paid has more', async () => {
    // A card that pays is named by its masked number and its serial number together. The 5,000
    // comes off what it can still spend: 2,720,000 becomes 2,715,000.
    await pay(5000, { accountNumber: visaGold.cardNumber, serno: visaGold.serialNumber });
    expect(await bank.getCreditCardDetails(visaGold.serialNumber)).toMatchObject({
      availableBalance: 2715000,
      transactions: expect.arrayContaining([expect.objectContaining({ transactionAmount: 5000 })]),
    });

    await bank.addBillPayee({
      merchantId: 'CCCT',
      payeeNickname: 'My Gold',
      merchantFieldMappings: [
        { merchantFieldId: 'CCCT_CARD_NO_MFM', merchantFieldValue: '4765211234568814' },
      ],
    });
    // The payee was added with the full card number, while the account shows only a masked one.
    // They can be matched by the first six and last four digits, 476521 and 8814.
    const payee = findCreditCardInPayeeList(await bank.getBillPayees(), visaGold);
    await pay(5000, { payeeId: payee?.payeeId, payeeNickname: 'My Gold' });
    expect(await bank.getCreditCardDetails(visaGold.serialNumber)).toMatchObject({
      availableBalance: 2720000,
    });
  });

  const available = async (accountNumber: string) =>
    Number((await accountOf(accountNumber))?.availableBalance);
  const fromDollars = { fromAccountNumber: usdSavings, destination: chequing };

  // Each pair of rows is one deal, stated once in dollars and once in Jamaican dollars, and must
  // end in the same balances. The customer buys at 124.70 (1,247 / 10) and sells at 119.70 (1,197
  // / 10), so swapping the two rates would fail here.
  test.each([
    ['buying USD 10', 10, { destination: usdSavings, transferCurrency: 'USD' }, 72753, 27.64],
    ['spending JMD 1,247', 1247, { destination: usdSavings }, 72753, 27.64],
    ['selling USD 10', 10, { ...fromDollars, transferCurrency: 'USD' }, 75197, 7.64],
    ['getting JMD 1,197', 1197, fromDollars, 75197, 7.64],
  ])('%s moves what the screen showed', async (_, amount, given, inJmd, inUsd) => {
    await transfer(amount, given);
    expect([await available(chequing), await available(usdSavings)]).toEqual([inJmd, inUsd]);
  });

  test('a top-up from dollars costs what its screen showed', async () => {
    const line = { accountNumber: usdSavings, payeeId: 1388201, payeeNickname: 'Keisha' };
    // The amount is in JMD but the account is in USD: the 1,717 must take exactly 10 dollars, from
    // 17.64 down to 7.64.
    await bank.submitMobileTopUp([{ ...line, amount: 1717, txnCurrency: 'JMD', listValues: [] }]);
    expect(await available(usdSavings)).toBe(7.64);
  });

  test.each([
    ['JMD', visaGold, 5000],
    ['USD', { cardNumber: '541877******3026' }, 40.1],
  ])('paying a card in %s credits that card alone', async (_, { cardNumber }, credit) => {
    // Taken before the payment. It stays a true picture of the old state because the books replace
    // a card's record when its balance changes.
    const before = await bank.getCreditCardAccounts();
    const payee = findCreditCardInPayeeList(await bank.getBillPayees(), { cardNumber });
    await pay(5000, { payeeId: payee?.payeeId, payeeNickname: payee?.payeeNickname });

    // Comparing the whole list also catches a credit that lands on a second card. The dollar card
    // gets 5,000 / 124.70, rounded to 40.10.
    expect(await bank.getCreditCardAccounts()).toEqual(
      before.map(card =>
        card.cardNumber === cardNumber
          ? { ...card, availableBalance: card.availableBalance + credit }
          : card,
      ),
    );
  });

  test("renaming or deleting a card's payee leaves the other alone", async () => {
    const cardPayees = async () => (await bank.getBillPayees()).filter(it => it.bnfId === 'CCCT');
    // The defaults satisfy the type checker if the list is empty. The comparisons below still need
    // two card payees, with the renamed one keeping its place in front.
    const [{ payeeId = 0, merchantFieldMappings = [] } = {}, other] = await cardPayees();

    await bank.updatePayee({
      payeeId,
      merchantId: 'CCCT',
      payeeNickname: 'Travel',
      merchantFieldMappings,
    });
    expect(await cardPayees()).toMatchObject([{ payeeNickname: 'Travel' }, other]);
    await bank.deletePayee(payeeId);
    expect(await cardPayees()).toEqual([other]);
  });

  test('what is owed on a card is below zero, and shrinks as it is paid', async () => {
    const balance = async () =>
      (await bank.getCreditCardDetails(visaGold.serialNumber)).currentBalance;
    expect(await balance()).toBe(-680000);
    // Only the id changes here and the nickname stays 'JPS', so the credit has to follow the id.
    // The debt goes from -680,000 to -675,000.
    await pay(5000, { payeeId: 1393081 });
    expect(await balance()).toBe(-675000);
  });

  test('nicknames, blocked cards and contact details', async () => {
    await bank.createAccountAlias({
      accountNumber: chequing,
      accountType: 'CHEQUING',
      alias: 'Bills',
    });
    // The alias has to exist before it is renamed, and it is found by the account number, not by
    // its old name.
    await bank.updateAccountAlias(chequing, 'House');
    expect(await bank.getAccountAliases()).toContainEqual(
      expect.objectContaining({ alias: 'House' }),
    );

    await bank.toggleCreditCardStatus(visaGold.serialNumber, 'block');
    expect(await bank.getCreditCardDetails(visaGold.serialNumber)).toMatchObject({ status: 'I' });
    await bank.changeDebitCardStatus('block');
    expect(await bank.getDebitCardStatus()).toMatchObject({ cardStatus: 'PERC' });

    // The cell phone arrives in parts and is read back as one number with a plus sign. A null area
    // code for the home phone clears that number.
    await bank.updateUserProfile({
      email: 'new@example.com',
      cellPhoneCountryCode: '1',
      cellPhoneAreaCode: '876',
      cellPhoneNumber: '3824417',
      homePhoneAreaCode: null,
    });
    expect(await bank.getUserProfileInfo()).toMatchObject({
      email: 'new@example.com',
      cellPhone: '+18763824417',
      homePhone: '',
    });
  });

  test('beneficiaries of both kinds', async () => {
    const added = { beneficiaryAccount: '77001234', beneficiaryName: 'JODIAN REID' };
    await bank.addBeneficiary({ ...added, beneficiaryType: 'retail', beneficiaryNickname: 'Jodi' });
    // The same account and nickname go into both lists, so a nickname used in one doesn't block
    // the other. The branch is the bank's reference without its leading two letters.
    await bank.addBeneficiary({
      ...added,
      beneficiaryType: 'otherbank',
      beneficiaryNickname: 'Jodi',
      beneficiaryAccountType: 'chequing',
      bankRefNo: 'JM34200025',
    });
    await bank.deleteBeneficiary(520417);

    const own = await bank.getBeneficiaryDetails();
    expect(own.map(it => it.beneficiaryNickname)).toContain('Jodi');
    expect(own.map(it => it.id)).not.toContain(520417);
    expect(await bank.getOtherBeneficiaryDetails()).toContainEqual(
      expect.objectContaining({ beneficiaryNickname: 'Jodi', branchId: '34200025' }),
    );
  });

  // Both rows come to three payments from May 20: May, June and July. With a count, the end is the
  // day of the third payment. With a last day, the count is worked out, as August 20 falls after
  // August 1, and the end stays the day that was given.
  test.each([
    ['a number of payments', { endDate: null, noOfInstances: 3 }, 3, 'July 20, 2024'],
    ['a last day', { endDate: '2024-08-01', noOfInstances: null }, 3, 'August 01, 2024'],
  ])('an auto-payment until %s', async (_, end, totalNoOfInstances, endDate) => {
    const order = {
      accountNumber: chequing,
      amount: 500,
      frequency: 'monthly',
      payeeId: 1392245,
      serno: null,
      startDate: '2024-05-20',
      txnCurrency: 'JMD',
      ...end,
    };
    // The order has no nickname, so the one expected below must come from the payee's id.
    // Cancelling the other series leaves four.
    await bank.editRecurringBillPayment(12581775, order);
    await bank.cancelRecurringBillPayment(12582075);

    const series = await bank.getRecurringBillPayments();
    expect(series).toHaveLength(4);
    expect(series.find(it => it.reqId === 12581775)).toMatchObject({
      totalNoOfInstances,
      endDate,
      pmtFreq: 'M',
      trqd: { payeeNickname: "Mama's Light Bill", date: 'May 20, 2024' },
    });
  });

  test('read messages and registered devices', async () => {
    await bank.setNotificationAsRead(200);
    expect((await bank.getNotifications()).find(it => it.id === 200)?.pushNotificationRead).toBe(
      true,
    );

    const device = { deviceModel: '', deviceOs: '', deviceName: '', hardwareId: '' };
    const isRegistered = async () =>
      (await bank.getPushNotificationRegistrationStatus('phone')).isDeviceRegisteredToCrmId;
    expect(await isRegistered()).toBe(false);
    await bank.registerDevice({ ...device, firebaseRegistrationToken: 'phone' });
    expect(await isRegistered()).toBe(true);
  });
});

describe('magic inputs', () => {
  const newPayee = (payeeNickname: string) =>
    bank.addBillPayee({ merchantId: 'JPSC', payeeNickname, merchantFieldMappings: [] });
  const newBeneficiary = (beneficiaryNickname: string, beneficiaryAccount = '064000001') =>
    bank.addBeneficiary({
      beneficiaryType: 'retail',
      beneficiaryAccount,
      beneficiaryName: '',
      beneficiaryNickname,
    });
  const newUser = (username: string) =>
    bank.createUsername({
      username,
      debitCardNumber: '',
      password: '',
      trn: '',
      verificationCode: '',
      verificationMethod: 'pin',
    });

  // The calls are wrapped in functions because the table is built before `beforeEach` has set
  // `bank`. Some amounts spell the status they cause: 5.02 gives 502 and 4.03 gives 403. Statuses
  // are text in some refusals and numbers in others, and the matcher tells them apart.
  test.each<[string, () => Promise<unknown>, object]>([
    ['a wrong username', () => logIn('invalidUser'), { status: '403' }],
    ['a locked profile', () => logIn('marlon', 'accountLocked'), { status: 453 }],
    ['a disabled login', () => logIn('loginDisabled'), { status: '451' }],
    ['an expired password', () => logIn('marlon', 'passwordExpired'), { status: '419' }],
    ['a transfer above the limit', () => transfer(40), { transferStatusCode: '400' }],
    ['a transfer into a fault', () => transfer(5.02), { status: '502' }],
    ['a payment that is not allowed', () => pay(4.03), { status: 403 }],
    ['a taken payee nickname', () => newPayee('duplicate'), { status: '409' }],
    ['an account that is none', () => newBeneficiary('Jodi', '000000000'), { status: '400' }],
    ['a taken beneficiary nickname', () => newBeneficiary('duplicate'), { status: '409' }],
    ['a card number with 500 in it', () => bank.generateAccessCode('5004', ''), { status: '500' }],
    ['a card that has a profile', () => bank.verifyCard('4091', ''), { status: '409 CONFLICT' }],
    ['a wrong card PIN', () => newUser('invalidPin'), { error: 'INVALID_PIN' }],
    ['a token that is assigned', () => bank.assignHardToken('4091'), { status: '409' }],
  ])('%s is refused', async (_, call, refusal) => {
    await expect(call()).rejects.toMatchObject(refusal);
  });

  test('a third wrong password locks the profile', async () => {
    // The count of wrong passwords lives in the books, so the three attempts must run in turn on
    // the same bank. The third gets 453, the status of a locked profile.
    const attempt = () => logIn('marlon', 'invalidPassword');
    await expect(attempt()).rejects.toMatchObject({ status: '401', attempts: '1' });
    await expect(attempt()).rejects.toMatchObject({ status: '401', attempts: '2' });
    await expect(attempt()).rejects.toMatchObject({ status: 453 });
  });

  test('payments fail, wait and half succeed to order', async () => {
    const statuses = async (amount: number) => (await pay(amount)).map(result => result.status);
    expect(await statuses(0.1)).toEqual(['Success', 'Failed', 'Pending']);
    expect(await statuses(0.11)).toEqual(['Failed', 'Success']);
    expect(await statuses(0.2)).toEqual(['Pending']);
    // No magic amount moved money, not even where a result says 'Success'.
    expect(await accountOf(chequing)).toMatchObject({ availableBalance: '74000.00' });
  });

  test.each<[string, () => Promise<unknown>]>([
    ['a login', () => logIn('initChal')],
    ['a transfer', () => transfer(0.13)],
    ['a payment after a wrong code', () => pay(0.16)],
    ['a payee', () => newPayee('subChal-ncr')],
    ['a beneficiary', () => newBeneficiary('subChal-tnf')],
    ['a change of token', () => bank.rsaTokenSwitchUnassign('')],
  ])('%s waits for a token code', async (_, call) => {
    // Turns the refusal into a value, so that the answer can be built from it. If the call went
    // through instead, its result is no challenge and the test stops with a clear error.
    const challenge = await call().catch((refusal: unknown) => refusal);
    if (!isChallenge(challenge)) throw new Error('There was no challenge');

    // Asking again without a code brings the same challenge, since being challenged leaves no mark
    // in the books.
    await expect(call()).rejects.toEqual(challenge);

    // The new caller carries the answer in its headers. The functions in the table read `bank`
    // when they run, so the same call now goes to this bank.
    bank = bankOperations(openBooks(), caller({ challenge: answered(challenge) }));
    await expect(call()).resolves.not.toThrow();
  });

  test.each(['initChal-deny', 'notFound-deny'])('%s denies', async key => {
    await expect(logIn(key)).rejects.toMatchObject({ status: '403' });
  });
});

test('a login starts the timer of the session, except for a check of the password', async () => {
  const lifetimes: unknown[] = [];
  // Listening starts before both logins, so the empty list proves that the password check sent no
  // event. The later match also requires exactly one event.
  sessionTimeoutEvents.listen(event => lifetimes.push(event));
  await bank.login({ username: 'marlon', password: 'secret' }, true);
  expect(lifetimes).toEqual([]);
  await logIn('marlon');
  expect(lifetimes).toMatchObject([{ lifetime: 300_000 }]);
});

test('a statement is a PDF whose objects stand where its table says', async () => {
  const [latest] = await bank.getBankAccountStatements(chequing, '', '');
  const { file = '' } = await bank.getBankAccountStatementDetails(chequing, latest?.id ?? 0, '');
  const pdf = fromBase64(file);

  expect(pdf).toMatch(/^%PDF-1\.4\n/);
  expect(pdf).toContain('MARLON BENNETT');
  // The number after `startxref` is where the table of objects begins. Positions in a PDF count
  // bytes, so the decoded text must hold one character per byte for `slice` to land right.
  const table = Number(/startxref\n(\d+)/.exec(pdf)?.[1]);
  const offsets = [...pdf.slice(table).matchAll(/^(\d{10}) 00000 n/gm)].map(it => Number(it[1]));
  // An object opens with its number, as in `1 0 obj`, so the text up to the first space at each
  // offset must be 1 to 6 in turn. The table's free entry ends in `f` and is not matched above.
  expect(offsets.map(offset => pdf.slice(offset).split(' ', 1)[0])).toEqual([
    '1',
    '2',
    '3',
    '4',
    '5',
    '6',
  ]);
});
