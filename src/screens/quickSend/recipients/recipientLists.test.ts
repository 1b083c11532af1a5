/*
 * Tests which lists the recipient screen offers and in what order, with one table of views over
 * the same stored beneficiaries. Each row changes the default view of a Quick Send without a
 * query, and comparing entries also checks the headings and that empty lists are gone.
 */
import { beneficiary } from '@tests/samples';
import { recipientLists } from './recipientLists';

const [zoe, bro, ann, kim] = [
  { ...beneficiary(1, 'Zoe'), beneficiaryName: 'ZOE CLARKE' },
  beneficiary(2, 'bigBro2'),
  beneficiary(3, 'Ann'),
  beneficiary(4, 'Kim'),
];
/**
 * Earlier uses hold outdated copies: "Deleted" is no longer in the main list, and Zoe has another
 * id and nickname. By count they run 9, 5, 3, 2, 1. Without "Deleted" the first three are Zoe,
 * bigBro2 and Kim, and Ann is left out.
 */
const kept = {
  zavBeneficiaries: [zoe, bro, ann, kim],
  frequentTransferZavBeneficiaries: [
    { ...ann, transferFrequency: 1 },
    { ...beneficiary(9, 'Deleted'), transferFrequency: 9 },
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
