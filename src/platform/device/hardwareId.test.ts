import type { KeyValueStorage } from '../storage/keyValueStorage';
import { secureStorage } from '../storage/secureStorage';
import { hardwareIdIn } from './hardwareId';

test('a device keeps its id, however often and early it is asked', async () => {
  const getHardwareId = hardwareIdIn(secureStorage);
  const [first, second] = await Promise.all([getHardwareId(), getHardwareId()]);

  expect(second).toBe(first);
  expect(await hardwareIdIn(secureStorage)()).toBe(first);
});

test('an id that cannot be read for a moment is not replaced', async () => {
  const answers = [undefined, 'the known id'];
  const storage: KeyValueStorage = {
    get: async () => answers.shift(),
    set: jest.fn(),
    remove: jest.fn(),
  };
  const getHardwareId = hardwareIdIn(storage);

  await expect(getHardwareId()).rejects.toThrow();
  expect(await getHardwareId()).toBe('the known id');
  expect(storage.set).not.toHaveBeenCalled();
});
