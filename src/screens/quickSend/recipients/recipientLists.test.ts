import type { Beneficiary } from '@/shared/types/transfers';
import { recipientLists } from './recipientLists';

const person = (id: number, beneficiaryNickname: string, beneficiaryName = ''): Beneficiary => ({
  id,
  beneficiaryType: 'retail',
  beneficiaryAccount: `100${id}`,
  beneficiaryName,
  beneficiaryNickname,
  beneficiaryCurrency: 'JMD',
});

const [zoe, bro, ann, kim] = [
  person(1, 'Zoe', 'ZOE CLARKE'),
  person(2, 'bigBro2'),
  person(3, 'Ann'),
  person(4, 'Kim'),
];
const kept = {
  zavBeneficiaries: [zoe, bro, ann, kim],
  frequentTransferZavBeneficiaries: [
    { ...ann, transferFrequency: 1 },
    { ...person(9, 'Deleted'), transferFrequency: 9 },
    { ...kim, transferFrequency: 2 },
    { ...bro, transferFrequency: 3 },
    { ...zoe, id: 77, beneficiaryNickname: 'Before', transferFrequency: 5 },
  ],
  frequentRequestBeneficiaries: [{ ...ann, requestFrequency: 1 }],
};
const all = [ann, bro, kim, zoe];

// biome-ignore format: a table
test.each([
  ['the three most paid, as they are now', {}, { Frequent: [zoe, bro, kim], ZAV: all }],
  ['those asked for money', { quickAction: 'QUICK_REQUEST' }, { Frequent: [ann], ZAV: all }],
  ['only the main list during a search', { isSearching: true }, { ZAV: all }],
  ['a nickname, however its words are parted', { query: 'Big-bro 2' }, { ZAV: [bro] }],
  ['a name', { query: 'clar' }, { ZAV: [zoe] }],
  ['nothing without a match', { query: 'x' }, {}],
] as const)('the lists show %s', (_, view, shown) => {
  const lists = recipientLists(kept, { quickAction: 'QUICK_SEND', query: '', isSearching: false, ...view });
  expect(lists.map(({ key, data }) => [key, data])).toEqual(Object.entries(shown));
});
