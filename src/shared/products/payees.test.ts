/*
 * Splits one mixed list with both filters and checks that each part comes back sorted by nickname.
 */
import { payee } from '@tests/samples';
import type { BillPayee } from '../types/payments';
import { filterOutTopUpRecipients, removeTopUpRecipients } from './payees';

/**
 * The mixed capitals show that sorting ignores case: by character code, "Water" would come before
 * "digicel".
 */
const merchantOf = { bob: 'DTOP', Water: 'NWCJ', Alice: 'FTOP', digicel: 'DIGI', carl: 'DTOP' };

const payees = Object.entries(merchantOf).map(([nickname, bnfId], payeeId) => ({
  ...payee(payeeId, nickname),
  bnfId,
}));

const nicknames = (list: readonly BillPayee[]) => list.map(it => it.payeeNickname);

test('recipients and payees of bills are told apart, each in the order of their nicknames', () => {
  expect(nicknames(filterOutTopUpRecipients(payees))).toEqual(['Alice', 'bob', 'carl']);
  expect(nicknames(removeTopUpRecipients(payees))).toEqual(['digicel', 'Water']);
});
