import { connectBank } from '@tests/bank/connectBank';
import { setBankClock } from '@/shared/dates/bankTime';
import { getNextBusinessDate, selectDestinationType } from '../actions/transfers/transfer';
import { createAppStore } from '../store';
import { selectBusinessDays, selectTransferDay } from './transfer';

const bank = connectBank();

// biome-ignore format: a table
test.each([
  ['that day before the banks close', '2026-03-06 10:00:00', true, 6],
  ['that evening', '2026-03-06 23:58:00', true, 9],
  ['after midnight', '2026-03-07 00:01:00', false, 9],
  ['on the next business day', '2026-03-09 00:01:00', true, 9],
  ['later than that', '2026-03-10 10:00:00', null, 10],
])('what the bank told of a Friday, %s', async (_, time, isBusinessDate, day) => {
  bank.answer('GET /api/date/2026-03-06', { body: { isBusinessDate: true, nextBusinessDate: '2026-03-09' } });
  const { dispatch, getState } = createAppStore();
  await dispatch(getNextBusinessDate('2026-03-06'));
  dispatch(selectDestinationType('ACH'));

  setBankClock(time);
  expect(selectBusinessDays(getState())).toMatchObject({ isBusinessDate });
  expect(selectTransferDay(getState()).day).toBe(day);
});
