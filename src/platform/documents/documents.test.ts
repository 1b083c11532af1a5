import { Platform } from 'react-native';

const mockDisk = new Map<string, string>();

// A phone's disk whose media store numbers a second file of the same name, as Android does.
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { CacheDir: '/cache', LegacyDownloadDir: '/Download', DocumentDir: '/documents' },
    async writeFile(path: string, content: string) {
      const { Version } = require('react-native').Platform;
      // Since Android 10 only the media store may write there.
      if (path.startsWith('/Download') && Version >= 29) throw new Error('EACCES');
      mockDisk.set(path, content);
    },
    unlink: async (path: string) => {
      if (!mockDisk.delete(path)) throw new Error('ENOENT');
    },
  },
  android: { actionViewIntent: jest.fn().mockRejectedValue(new Error('ENOAPP')) },
  MediaCollection: {
    copyToMediaStore: async ({ name }: { name: string }, _: string, source: string) => {
      const free = mockDisk.has(`/Download/${name}`) ? `${name} (1)` : name;
      const content = mockDisk.get(source);
      if (!content) throw new Error('ENOENT');
      mockDisk.set(`/Download/${free}`, content);
      return `content://downloads/${free}`;
    },
  },
}));

const { documents } = jest.requireActual<typeof import('./documents')>('./documents?phone');
const name = 'Visa_Statement_January_31_2022.pdf';

test.each([35, 29, 28])(
  'Android %i: a second download replaces the first and leaves no copy',
  async version => {
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    mockDisk.clear();
    await documents.saveToDownloads({ name, base64: 'first' });
    await documents.saveToDownloads({ name, base64: 'second' });
    expect([...mockDisk]).toEqual([[`/Download/${name}`, 'second']]);
  },
);

test('a phone without a viewer opens nothing and says so', async () => {
  expect(await documents.open({ name, address: 'content://downloads/1' })).toBe(false);
});
