import type { Beneficiary } from '@/shared/types/transfers';
import { groupByFirstLetterInNickName } from './groupByFirstLetterInNickName';

const called = (beneficiaryNickname: string, id: number): Beneficiary => ({
  id,
  beneficiaryNickname,
  beneficiaryName: 'MARY SMITH',
  beneficiaryAccount: '064118290',
  beneficiaryCurrency: 'JMD',
  beneficiaryType: 'retail',
});

test('beneficiaries stand under their initials, by name where they have no nickname', () => {
  const groups = groupByFirstLetterInNickName(['zed', 'Amy', '', 'al', '7 Mile'].map(called));
  expect(groups.map(({ key, data }) => [key, ...data.map(it => it.beneficiaryNickname)])).toEqual([
    ['7', '7 Mile'],
    ['A', 'al', 'Amy'],
    ['M', ''],
    ['Z', 'zed'],
  ]);
});
