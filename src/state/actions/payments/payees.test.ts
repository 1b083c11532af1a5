import { TimeoutError } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import { errorMessages } from '@/shared/texts/texts';
import { getErrors } from '../../selectors/errors';
import { createAppStore } from '../../store';
import { tokenCodeQuestions } from '../challenge/tokenCodeQuestions';
import { addPayee, deletePayee, updatePayee } from './payees';

const mockAnswer = jest.fn();
const mockPayees = jest.fn();
jest.mock('../openApi', () => ({
  openApi: async () => ({
    addBillPayee: (payee: unknown) => mockAnswer('adding', payee),
    updatePayee: (payee: unknown) => mockAnswer('updating', payee),
    deletePayee: (payeeId: unknown) => mockAnswer('deleting', payeeId),
    getBillPayees: mockPayees,
  }),
}));

const numbered = (merchantFieldValue: string) => ({
  payeeNickname: 'Visa',
  merchantFieldMappings: [{ cmfId: 1, merchantFieldId: 'NUMBER', merchantFieldValue }],
});
const payee = { merchantId: 'CCCT', ...numbered('4765330000001057') };
const changes = {
  'adding a payee': addPayee(payee),
  'adding a recipient': addPayee({ ...payee, merchantId: 'FTOP' }),
  updating: updatePayee({ ...payee, payeeId: 7 }),
  deleting: deletePayee(7),
};
const { serverError } = errorMessages;

/** As the bank lists them. */
const listed = (bnfId: string, number: string) => ({ payeeId: 7, bnfId, ...numbered(number) });

beforeEach(() => mockPayees.mockReset().mockResolvedValue([listed('CCCT', '1')]));
afterEach(() => {
  jest.restoreAllMocks();
  mockAnswer.mockReset();
});

test.each([
  ['adding a payee', undefined, ['Your payee has been successfully added.']],
  ['adding a recipient', undefined, ['Your recipient has been successfully added.']],
  ['adding a payee', { status: '409' }, ['Invalid merchant details.']],
  ['adding a payee', { status: 502 }, [serverError]],
  ['adding a payee', new TimeoutError(30_000), [serverError]],
  ['adding a payee', { status: '403', rsaAAActionCode: 'DENY' }, []],
  ['adding a recipient', { status: '403' }, [serverError]],
  ['updating', undefined, ['Payee has been updated successfully.']],
  ['updating', { status: 404 }, [serverError]],
  ['deleting', undefined, ['Payee has been deleted successfully.']],
  ['deleting', { status: 503 }, [serverError]],
  ['deleting', {}, [serverError]],
] as const)('%s, refused with %j, tells %j', async (change, refusal, told) => {
  const show = jest.spyOn(PopupSnackbar, 'show');
  if (refusal) mockAnswer.mockRejectedValueOnce(refusal);
  const { dispatch, getState } = createAppStore();

  const { ok } = await dispatch(changes[change]);

  expect(ok).toBe(!refusal);
  expect(change).toContain(mockAnswer.mock.lastCall?.[0]);
  const messages = [...show.mock.calls.map(([text]) => text), getErrors(getState())?.message];
  expect(messages.filter(Boolean)).toEqual(told);
});

test.each([
  ['was made', 1, undefined],
  ['may have been made', 1, new TimeoutError(30_000)],
  ['was refused', 0, { status: '400' }],
])('after a change that %s the payees are loaded %d times', async (_, times, refusal) => {
  if (refusal) mockAnswer.mockRejectedValueOnce(refusal);
  await createAppStore().dispatch(changes['adding a payee']);
  expect(mockPayees).toHaveBeenCalledTimes(times);
});

test.each([
  ['adding a payee', [listed('CCCT', '476533******1057')]],
  ['adding a recipient', [listed('FTOP', '4765330000001057')]],
  ['updating', [listed('CCCT', '476533******1057')]],
  ['deleting', []],
] as const)(
  '%s has worked if the payees show it, though the answer was lost',
  async (change, after) => {
    mockAnswer.mockRejectedValueOnce(new TimeoutError(30_000));
    mockPayees.mockResolvedValue(after);
    expect(await createAppStore().dispatch(changes[change])).toMatchObject({ ok: true });
  },
);

test.each(['adding a payee', 'updating', 'deleting'] as const)(
  "%s isn't told as a failure where the payees can't be loaded again",
  async change => {
    mockPayees.mockRejectedValueOnce({ status: '500' });
    const { dispatch, getState } = createAppStore();
    await dispatch(changes[change]);
    await new Promise(resolve => setTimeout(resolve));
    expect(getState().billPayee.error).toEqual({ status: '500' });
    expect(getState().global.serverError).toBe(false);
  },
);

test('a challenged deletion goes out again for the same payee, once a code was given', async () => {
  jest.spyOn(tokenCodeQuestions, 'ask').mockResolvedValueOnce('123456');
  mockAnswer.mockRejectedValueOnce({ status: '401', rsaAAActionCode: 'CHALLENGE' });

  const { ok } = await createAppStore().dispatch(deletePayee(7));

  expect(ok).toBe(true);
  expect(mockAnswer.mock.calls).toEqual(Array(2).fill(['deleting', 7]));
});
