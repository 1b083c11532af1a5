/*
 * Checks the grouping by initial, with the nicknames given out of order, in mixed case, empty and
 * starting with a digit.
 */
import { beneficiary } from '@tests/samples';
import { groupByFirstLetterInNickName } from './groupByFirstLetterInNickName';

/**
 * All share one name, so the empty nickname must land under M.
 */
const called = (nickname: string, id: number) => ({
  ...beneficiary(id, nickname),
  beneficiaryName: 'MARY SMITH',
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
