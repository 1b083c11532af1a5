import Share from 'react-native-share';

jest.mock('react-native-share', () => ({
  __esModule: true,
  Social: { Email: 'email' },
  default: {
    open: jest.fn(async () => ({ success: true })),
    shareSingle: jest.fn(),
    isPackageInstalled: jest.fn(async () => ({ isInstalled: true })),
  },
}));

const { share } = jest.requireActual<typeof import('./sharing')>('./sharing?phone');
const phone = jest.mocked(Share);
const receipt = { file: 'data:image/png;base64,AA==', name: 'Receipt' };

test('closing the sheet is no failure', async () => {
  phone.open.mockResolvedValueOnce({ success: false, message: '' });
  expect(await share(receipt)).toBe('cancelled');
  phone.open.mockRejectedValueOnce(new Error('CANCELLED'));
  expect(await share({ ...receipt, to: 'files' })).toBe('cancelled');
});

test('a sheet that cannot open is one', async () => {
  phone.open.mockRejectedValueOnce(new Error('not_available'));
  await expect(share(receipt)).rejects.toThrow('not_available');
});

test('a mail goes straight to the mail app, or through the sheet where there is none', async () => {
  await share({ ...receipt, to: 'mail' });
  expect(phone.open).not.toHaveBeenCalled();

  phone.isPackageInstalled.mockResolvedValueOnce({ isInstalled: false, message: '' });
  await share({ ...receipt, to: 'mail' });
  expect(phone.shareSingle).toHaveBeenCalledTimes(1);
  expect(phone.open).toHaveBeenCalledTimes(1);
});
