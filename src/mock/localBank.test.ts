import { caller } from '@tests/bank/caller';
import { sessionEvents } from '@/shared/events/sessionEvents';
import { createLocalBank } from './localBank';

test('refusals take their time too, and only what the customer asks for keeps the session alive', async () => {
  jest.useFakeTimers();
  const bank = createLocalBank(caller());
  const told = jest.fn();
  sessionEvents.listen(told);
  const refused = jest.fn();

  bank.login({ username: 'loginDisabled', password: '' }).catch(refused);
  await jest.advanceTimersByTimeAsync(50);
  expect(refused).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(refused).toHaveBeenCalledWith({ status: '451' });
  expect(told).not.toHaveBeenCalled();

  const offers = bank.getOffers();
  await jest.advanceTimersByTimeAsync(200);
  await offers;
  expect(told).toHaveBeenCalledWith({ kind: 'used' });
});
