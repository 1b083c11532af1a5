/*
 * Checks the lists that are read, changed and written back as a whole: offers already read, and
 * beneficiaries with a count of their use. Several tests start an update before the last one has
 * finished, because overlapping updates could overwrite each other. Storage is emptied before each
 * test, so every count and list starts from nothing.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { destinationType } from '../constants';
import { countUnreadOffers, formatOffers, getReadOffers, markAsRead } from '../products/offers';
import type { Offer } from '../types/offers';
import type { Beneficiary } from '../types/transfers';
import { updateRequestFrequency, updateTransferFrequency } from './frequentBeneficiaries';
import { storeDataToAsyncStorage } from './storage';

beforeEach(() => AsyncStorage.clear());

/**
 * Only the id and the date matter to these tests; the other fields just complete the type.
 */
const offer = (id: number, createDate: string): Offer => ({
  id,
  createDate,
  type: 'PREPLUS',
  token: 'A1B2',
  expiryDate: '2030-01-01',
  accepted: 'N',
  age: 40,
  customerId: '1',
  disbursementTranId: '',
  email: '',
  firstName: 'JANE',
  lastName: 'BROWN',
  operativeAccount: '1234',
  repaymentDayOfMonth: 1,
  schemeCode: '',
  trn: '',
  terms: {
    amount: 100000,
    feeAmount: 0,
    insurancePremium: 0,
    insuranceRequired: false,
    interestRate: 0.07,
    minLoanAmount: 0,
    repaymentAmount: 0,
    repaymentPeriod: 12,
    repaymentStartDate: '',
  },
});

test('offers are listed newest first, with those that were read', async () => {
  await markAsRead(2);
  const offers = await formatOffers({
    loans: [offer(1, '2020-05-20'), offer(2, '2021-05-20'), offer(3, '')],
    creditCards: [offer(4, '2021-05-20')],
  });
  // Offers 2 and 4 share a date and keep the order they came in, loans before credit cards. The
  // empty date of offer 3 sorts last.
  expect(offers.map(({ id, offerType, read }) => [id, offerType, read])).toEqual([
    [2, 'loans', true],
    [4, 'creditCards', false],
    [1, 'loans', false],
    [3, 'loans', false],
  ]);
  expect(countUnreadOffers(offers)).toBe(3);
});

test('offers opened at the same time are all remembered, and forgotten once they are gone', async () => {
  // If all three read the empty list at once, the last write would leave a single id.
  await Promise.all([markAsRead(1), markAsRead(2), markAsRead(3)]);
  expect(await getReadOffers()).toEqual([1, 2, 3]);

  const opened = markAsRead(4);
  // Only 2 and 4 are still on offer, so 1 and 3 are forgotten, while 4 must survive although its
  // own update was not awaited.
  await formatOffers({ loans: [offer(2, '2020-05-20'), offer(4, '2020-05-20')] });
  await opened;
  await markAsRead(5);
  expect(await getReadOffers()).toEqual([2, 4, 5]);
});

test('an offer read before is done at once, a failed write never', async () => {
  const onDone = jest.fn();
  await markAsRead(1, onDone);
  await markAsRead(1, onDone);
  expect(onDone).toHaveBeenCalledTimes(2);

  // Set only now, because the rejection is used up by the next write, which has to be that of
  // offer 2.
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await markAsRead(2, onDone);
  expect(onDone).toHaveBeenCalledTimes(2);
});

const jane = {
  id: 7,
  beneficiaryAccount: '1234',
  beneficiaryNickname: 'Jane',
  beneficiaryName: 'JANE BROWN',
  beneficiaryType: 'retail',
  beneficiaryCurrency: 'JMD',
} satisfies Beneficiary;

test('transfers are counted with the latest details', async () => {
  const renamed = { ...jane, beneficiaryNickname: 'Janie' };
  // Not awaited: the second update must still find a count of 1 to reach 2. The new nickname
  // replaces the old one and doesn't make a second entry.
  updateTransferFrequency(destinationType.INTERNAL_OTHER, jane);
  const list = await updateTransferFrequency(destinationType.INTERNAL_OTHER, renamed);
  expect(list).toEqual([{ ...renamed, transferFrequency: 2 }]);
  expect(await updateTransferFrequency(destinationType.INTERNAL_OWN, jane)).toBeUndefined();
});

test('a damaged list starts anew', async () => {
  // This is readable but no array, so readStoredList gives an empty list and the count starts at
  // 1.
  await storeDataToAsyncStorage('frequentRequestBeneficiaries', 'nonsense');
  expect(await updateRequestFrequency(jane)).toEqual([{ ...jane, requestFrequency: 1 }]);
});
