import { findMerchants } from './findMerchants';

const merchants = [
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

test.each([
  ['All Categories', '', ['CWJL', 'FLXE', 'JPSC']],
  ['All Categories', 'jps', ['JPSC']],
  ['All Categories', 'cable PHONE', ['CWJL']],
  ['Telephone', '', ['CWJL', 'FLXE']],
  ['Telephone', 'power', []],
])('in %s, "%s" finds %j', (category, search, found) => {
  expect(findMerchants(merchants, category, search).map(it => it.merchantId)).toEqual(found);
});
