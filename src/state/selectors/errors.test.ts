import { landlord, rate } from '@tests/samples';
import { sceneNames } from '@/routing/sceneNames';
import { errorMessages } from '@/shared/texts/texts';
import type { Action } from '../action';
import { actionTypes } from '../actionTypes';
import { type AppState, rootReducer } from '../rootReducer';
import { emailErrorAppend, getErrors } from './errors';

const started = rootReducer(undefined, { type: '@@INIT' });
const after = (state: AppState, ...actions: readonly Action[]) =>
  actions.reduce<AppState>(rootReducer, state);

const offline = { type: actionTypes.NETWORK_CONNECTIVITY_CHANGE, payload: false };
const online = { type: actionTypes.NETWORK_CONNECTIVITY_CHANGE, payload: true };

test('causes are told one at a time, the most pressing first, until each is gone', () => {
  let state = after(
    started,
    { type: actionTypes.BILL_PAYMENT_FAILURE, payload: {} },
    { type: actionTypes.Payees.UPDATE.SUCCESS },
    { type: actionTypes.REPORT_LOST_OR_STOLEN_SUCCESS },
    { type: actionTypes.ADD_BENEFICIARY_SUCCESS },
    { type: actionTypes.LOGIN_DISABLED },
    { type: actionTypes.RequestHardToken.FAILURE, payload: 'No token' },
    { type: actionTypes.AccessCode.FAILURE, payload: `No card${emailErrorAppend}` },
    { type: actionTypes.SERVER_ERROR },
    offline,
  );

  const told: (string | undefined)[] = [];
  for (let error = getErrors(state); error; error = getErrors(state)) {
    told.push(error.action ? `${error.message} [${error.action}]` : error.message);
    state = after(state, error.dismiss ?? online);
  }
  expect(told).toEqual([
    errorMessages.noInternet,
    errorMessages.serverError,
    `No card${emailErrorAppend} [callCustomerCare]`,
    'No token',
    `${errorMessages.accountDisabled} [resetPassword]`,
    'Your beneficiary has been successfully added.',
    'Card Reported',
    'Payee has been updated successfully.',
    'Unable to process. You may have exceeded your payment limit or there was an error submitting your request.',
  ]);
});

const rates = [rate('USD', 'CNB', 150), rate('USD', 'CAB', 145), rate('USD', 'CNS', 160)];

type Draft = {
  readonly source?: [currency: string, balance: string];
  /** An account in this currency, or somebody at another bank. */
  readonly destination?: string | typeof landlord;
  readonly type?: string;
  readonly amount?: number;
  readonly currency?: string;
  readonly rates?: readonly object[];
  readonly scene?: string;
};

function fault(draft: Draft) {
  const {
    source,
    destination = 'JMD',
    type = 'INTERNAL_OWN',
    amount = 0,
    currency = 'JMD',
  } = draft;
  const state = after(
    started,
    { type: actionTypes.SET_TRANSACTION_TYPE, payload: 'Transfer' },
    { type: actionTypes.GET_FXRATES_SUCCESS, payload: { rates: draft.rates ?? rates } },
    {
      type: actionTypes.SOURCE_ACCOUNT_SELECTED,
      payload: source && { currency: source[0], availableBalance: source[1] },
    },
    {
      type: actionTypes.DESTINATION_ACCOUNT_SELECTED,
      payload: typeof destination === 'string' ? { currency: destination } : destination,
    },
    { type: actionTypes.DESTINATION_TYPE_SELECTED, payload: type },
    { type: actionTypes.TRANSFER_CURRENCY_SELECTED, payload: currency },
    { type: actionTypes.TRANSFER_AMOUNT_SELECTED, payload: amount },
  );
  return getErrors(state, draft.scene ?? sceneNames.TRANSACTION_DETAILS)?.message;
}

const mismatch = expect.stringContaining('currencies must match');
const unknownCurrency = expect.stringContaining('currency is unknown');
const otherBank = expect.stringContaining('For other bank transfers');
const overBalance = expect.stringContaining('exceeds available balance');

const home: Draft['source'] = ['JMD', '1000.00'];
const foreign: Draft['source'] = ['USD', '100'];

test.each<[string, Draft, unknown]>([
  ['the whole balance', { source: home, amount: 1000 }, undefined],
  ['one cent more', { source: home, amount: 1000.01 }, overBalance],
  ['one cent more, seen elsewhere', { source: home, amount: 1000.01, scene: 'Login' }, undefined],
  ['an unreadable balance', { source: ['JMD', 'n/a'], amount: 5 }, undefined],
  ['RTGS: its fee does not fit', { source: home, type: 'RTGS', amount: 1000 }, overBalance],
  [
    'RTGS: its fee just fits',
    { source: ['JMD', '1201.55'], type: 'RTGS', amount: 1000 },
    undefined,
  ],
  ['dollars are sold at 160', { source: home, amount: 6.25, currency: 'USD' }, undefined],
  ['dollars that cost more', { source: home, amount: 6.26, currency: 'USD' }, overBalance],
  ['dollars are bought at 150', { source: foreign, amount: 15_000 }, undefined],
  ['more than the dollars bring', { source: foreign, amount: 15_002 }, overBalance],
  ['no rate, no check', { source: foreign, amount: 15_002, rates: [] }, undefined],
  [
    'a fee paid from dollars',
    { source: foreign, type: 'ACH', amount: 99.9, currency: 'USD' },
    overBalance,
  ],
  ['two foreign currencies', { source: foreign, destination: 'GBP', amount: 500 }, mismatch],
  ['dollars to another bank', { source: foreign, destination: landlord }, otherBank],
  ['an unknown currency', { source: home, destination: '' }, unknownCurrency],
  ['no source yet', { destination: 'GBP' }, undefined],
])('transfer: %s', (_, draft, expected) => expect(fault(draft)).toEqual(expected));
