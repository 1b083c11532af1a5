import { openApplication } from 'expo-intent-launcher';
import { Linking } from 'react-native';

jest.mock('expo-intent-launcher', () => ({ openApplication: jest.fn() }));

const { opening } = jest.requireActual<typeof import('./opening')>('./opening?phone');
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

const wallet = {
  androidPackage: 'zav.wallet',
  iosScheme: 'zavwallet://',
  storeAddress: { android: 'https://store.test/wallet', ios: '' },
};

test('an installed app opens, without its store page', async () => {
  expect(await opening.otherApp(wallet)).toBe(true);
  expect(openApplication).toHaveBeenCalledWith('zav.wallet');
  expect(openURL).not.toHaveBeenCalled();
});

test('the store page opens for an app that is missing', async () => {
  jest.mocked(openApplication).mockImplementationOnce(() => {
    throw new Error('not installed');
  });
  expect(await opening.otherApp(wallet)).toBe(true);
  expect(openURL).toHaveBeenCalledWith('https://store.test/wallet');
});

test('nothing rejects when nothing can open an address', async () => {
  openURL.mockRejectedValueOnce(new Error('no app'));
  expect(await opening.address('https://zav.test')).toBe(false);
});

test('a prepared mail keeps its text whole', async () => {
  await opening.composeMail({ to: 'help@zav.test', subject: 'Q&A', body: 'Id: 1\nName: Ann' });
  expect(openURL).toHaveBeenCalledWith(
    'mailto:help@zav.test?subject=Q%26A&body=Id%3A%201%0AName%3A%20Ann',
  );
});
