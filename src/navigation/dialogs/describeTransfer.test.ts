import { date, dateTimeFormats } from '@/shared/dates/dates';
import { actionTypes } from '@/state/actionTypes';
import { type AppState, rootReducer } from '@/state/rootReducer';
import { describeTransfer } from './describeTransfer';

const started = rootReducer(undefined, { type: '@@INIT' });

const source = { accountType: 'SAVINGS', accountNumber: '500123456', currency: 'JMD' };
const ownAccount = { ...source, accountType: 'CHEQUING', accountNumber: '500999888' };
const otherCustomer = { beneficiaryNickname: 'AUNT MAY', beneficiaryAccount: '700111222' };
const otherBank = { beneficiaryId: 1, beneficiaryName: 'JOHN DOE', accountNumber: '900333444' };

test.each([
  ['INTERNAL_OWN', ownAccount, '', 'To: Chequing (•••9888)', []],
  ['INTERNAL_OTHER', otherCustomer, 'Rent', 'To: Aunt May (•••1222)', ['For: Rent']],
  ['ACH', otherBank, '', 'To: John Doe (•••3444)', ['Fee: JMD 20.00']],
  ['RTGS', otherBank, 'Rent', 'To: John Doe (•••3444)', ['For: Rent', 'Fee: JMD 201.55']],
])('the customer confirms a transfer: %s', (type, destination, remarks, to, rest) => {
  const actions = [
    { type: actionTypes.SOURCE_ACCOUNT_SELECTED, payload: source },
    { type: actionTypes.DESTINATION_ACCOUNT_SELECTED, payload: destination },
    { type: actionTypes.DESTINATION_TYPE_SELECTED, payload: type },
    { type: actionTypes.TRANSFER_CURRENCY_SELECTED, payload: 'JMD' },
    { type: actionTypes.TRANSFER_AMOUNT_SELECTED, payload: 1500 },
    { type: actionTypes.TRANSFER_REMARKS_SELECTED, payload: remarks },
  ];
  const today = date().format(dateTimeFormats.date.full);
  const transfer = describeTransfer(actions.reduce<AppState>(rootReducer, started));
  expect(transfer?.text.split('\n')).toEqual([
    'Send: JMD 1,500.00',
    to,
    'From: Savings (•••3456)',
    `On: ${today}`,
    ...rest,
  ]);
  expect(transfer?.label).toContain('From: Savings, ACCOUNT NUMBER ENDING WITH (3 4 5 6)');
});
