import type { BillPayee } from '../types/payments';
import { filterOutTopUpRecipients, removeTopUpRecipients } from './payees';

const merchantOf = { bob: 'DTOP', Water: 'NWCJ', Alice: 'FTOP', digicel: 'DIGI', carl: 'DTOP' };

const payees = Object.entries(merchantOf).map(
  ([payeeNickname, bnfId], payeeId): BillPayee => ({
    payeeId,
    payeeNickname,
    bnfId,
    merchantFieldMappings: [],
    card: true,
  }),
);

const nicknames = (list: readonly BillPayee[]) => list.map(payee => payee.payeeNickname);

test('recipients and payees of bills are told apart, each in the order of their nicknames', () => {
  expect(nicknames(filterOutTopUpRecipients(payees))).toEqual(['Alice', 'bob', 'carl']);
  expect(nicknames(removeTopUpRecipients(payees))).toEqual(['digicel', 'Water']);
});
