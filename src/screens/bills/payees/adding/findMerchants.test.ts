/*
 * Runs `findMerchants` on merchants that have passed through the real reducer, so names and order
 * are those the store would hold.
 */
import { actionTypes } from '@/state/actionTypes';
import { getMerchants } from '@/state/slices/payments/getMerchants';
import { findMerchants } from './findMerchants';

const payload = [
  ['JPSC', 'POWER COMPANY', 'Electricity'],
  ['CWJL', 'CABLE & PHONE  ', 'Telephone'],
  ['FLXE', 'FLOW BUSINESS', 'Telephone'],
].map(([merchantId = '', merchantName = '', categoryName = '']) => ({
  merchantId,
  merchantName,
  categoryName,
  categoryId: '',
  channelId: '',
}));
/**
 * The payload starts with JPSC, yet the results expect it last: `findMerchants` only filters, so
 * the order comes from the reducer.
 */
const { merchants } = getMerchants(undefined, {
  type: actionTypes.Payees.GetMerchants.SUCCESS,
  payload,
});

// 'jps' can match only through the code, and 'power' finds nothing under Telephone because its
// merchant belongs to Electricity.
test.each([
  ['All Categories', '', ['CWJL', 'FLXE', 'JPSC']],
  ['All Categories', 'jps', ['JPSC']],
  ['All Categories', 'cable PHONE', ['CWJL']],
  ['Telephone', '', ['CWJL', 'FLXE']],
  ['Telephone', 'power', []],
])('in %s, "%s" finds %j', (category, search, found) => {
  expect(findMerchants(merchants, category, search).map(it => it.merchantId)).toEqual(found);
});
