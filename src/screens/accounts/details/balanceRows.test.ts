/*
 * Checks the rows through the real root reducer and getValue, so that a success payload is
 * followed from its action to the text on the card. One test covers figures that are missing, the
 * other the colours and signs of a credit card's balances.
 */
import { card, savings } from '@tests/samples';
import { getValue } from '@/components/accountCard/CardListItem';
import { color } from '@/shared/theme/theme';
import { actionTypes } from '@/state/actionTypes';
import { rootReducer } from '@/state/rootReducer';
import { balanceRows } from './balanceRows';

/**
 * With an undefined state the reducer starts from its initial one, so this single action alone has
 * shaped the details.
 */
const detailsAfter = (type: string, payload: object) =>
  rootReducer(undefined, { type, payload }).accountTransactions;
const shown = (...of: Parameters<typeof balanceRows>) =>
  balanceRows(...of).map(row => `${row.label}: ${getValue(row).text}`);

test('figures that are not known yet are no zeros', () => {
  expect(shown(savings, undefined)).toEqual(['Available: –', 'Lien: –', 'Uncleared: –']);
  const details = detailsAfter(actionTypes.GET_ACCOUNT_DETAILS_SUCCESS, {
    availableBalance: 1250.5,
    lienBalance: 0,
  });
  expect(shown(savings, details)).toEqual([
    'Available: JMD 1,250.50',
    'Lien: JMD 0.00',
    'Uncleared: –',
  ]);
});

// Nothing available turns red. A current balance of 1200 shows as +1,200.00 in green, while -50
// shows as a bare 50.00 without a colour.
test.each([
  [0, 1200, color.special.red, 'USD +1,200.00', color.special.darkGreen],
  [5, -50, undefined, 'USD 50.00', undefined],
])('a card with %d available and %d current', (availableBalance, currentBalance, ...expected) => {
  const details = detailsAfter(actionTypes.GET_CREDIT_CARD_DETAILS_SUCCESS, {
    availableBalance,
    currentBalance,
    statementDate: '2022-01-31',
  });
  const rows = balanceRows(card, details);
  const row = (label: string) => rows.find(it => it.label === label) ?? { label, value: null };
  expect(getValue(row('Statement Date')).text).toBe('Jan 31, 2022');
  expect([
    row('Available Balance').valueColor,
    getValue(row('Current Balance')).text,
    row('Current Balance').valueColor,
  ]).toEqual(expected);
});
