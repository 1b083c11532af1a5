/*
 * Sends each kind of auto-payment order through a fresh store to a mocked bank that rejects it,
 * and checks that the order answers false and tells the customer exactly one thing. Refusals the
 * bank is sure of end in a snackbar, and the rest in a dialog that sends the customer to the list.
 */
import { weeklyOrder } from '@tests/samples';
import { orderedAutoPayment } from '@/mock/payments/autoPayments';
import { TransportError } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { createAppStore } from '../../store';
import {
  addRecurringBillPayment,
  cancelRecurringBillPayment,
  editRecurringBillPayment,
} from './recurringBillPayments';

const mockAnswer = jest.fn();
// The bank offers no call that loads the list, so the reload after a refusal can't add to the
// calls of mockAnswer.
jest.mock('../openApi', () => ({
  openApi: async () => ({
    addRecurringBillPayment: () => mockAnswer('add'),
    editRecurringBillPayment: () => mockAnswer('edit'),
    cancelRecurringBillPayment: () => mockAnswer('cancel'),
  }),
}));

const series = orderedAutoPayment(9, weeklyOrder, 'Water');
const changes = {
  add: addRecurringBillPayment(weeklyOrder),
  edit: editRecurringBillPayment(9, weeklyOrder, series),
  cancel: cancelRecurringBillPayment(9),
};
const uncertain =
  'Please check your auto-payments to see whether this was carried out before reattempting.';
/**
 * This stands in where an order has no words for the status: a 404 has its own text when editing,
 * but cancelling has no table of refusals and falls back to this.
 */
const general = 'There was an issue submitting your request. Please try again.';

// Without this, spyOn would hand back the spy of the row before, along with the messages it had
// recorded.
afterEach(() => jest.restoreAllMocks());

// biome-ignore format: a table
test.each<[keyof typeof changes, unknown, string]>([
  ['add', { status: 409 }, 'An auto-payment already exists for this payee.'],
  ['add', { status: '401', rsaAAActionCode: 'CHALLENGE' }, general],
  ['add', { status: 401 }, general],
  ['add', { status: 403 }, general],
  ['add', new TransportError(), uncertain],
  ['add', { status: '500' }, uncertain],
  ['edit', { status: '409' }, 'An auto-payment already exists for this payee.'],
  ['edit', { status: 404 }, 'There was an issue submitting your request. Auto-Payment was not found.'],
  ['cancel', { status: 404 }, general],
  ['cancel', {}, uncertain],
])('a refused %s (%j) tells: %s', async (change, error, message) => {
  const bars = jest.spyOn(PopupSnackbar, 'show');
  const dialogs = jest.spyOn(PopupModal, 'show');
  const { dispatch } = createAppStore();
  mockAnswer.mockRejectedValue(error);

  expect(await dispatch(changes[change])).toBe(false);
  expect(mockAnswer.mock.lastCall).toEqual([change]);
  // Texts from both channels go into one list, so a message told twice, or in a bar and a dialog
  // at once, fails as well.
  expect([
    ...bars.mock.calls.map(([text]) => text),
    ...dialogs.mock.calls.map(([dialog]) => typeof dialog === 'object' && dialog.body),
  ]).toEqual([message]);
});
