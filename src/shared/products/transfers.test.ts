/*
 * Checks that two destinations match only when id and account number both agree.
 */
import { beneficiary, landlord } from '@tests/samples';
import { isSameDestination } from './transfers';

/**
 * Takes the landlord's id, so only the account number tells the two apart.
 */
const may = beneficiary(landlord.beneficiaryId, 'May');

test.each([
  ['the same one under a new nickname', { ...may, beneficiaryNickname: 'Auntie' }, true],
  ['the same id at another bank', landlord, false],
  ['another beneficiary with that account', { ...may, id: 1 }, false],
  ['nobody', null, false],
])('a beneficiary and %s', (_, other, isSame) =>
  expect(isSameDestination(other, may)).toBe(isSame),
);
