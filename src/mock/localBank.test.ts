import { createAppStore } from '@/state/store';
import { createLocalBank } from './localBank';

test('refusals take their time too, and only what the customer asks for keeps the session alive', async () => {
  jest.useFakeTimers();
  const store = createAppStore();
  const bank = createLocalBank(store);
  const isActive = () => store.getState().global.requestMade === true;
  const refused = jest.fn();

  bank.login({ username: 'loginDisabled', password: '' }).catch(refused);
  await jest.advanceTimersByTimeAsync(50);
  expect(refused).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(refused).toHaveBeenCalledWith({ status: '451' });
  expect(isActive()).toBe(false);

  const offers = bank.getOffers();
  await jest.advanceTimersByTimeAsync(200);
  await offers;
  expect(isActive()).toBe(true);
});
