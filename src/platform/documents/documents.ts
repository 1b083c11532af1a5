import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { platformOS } from '../platformOS';
import { fileName } from './fileName';

export type PdfFile = { name: string; base64: string };
export type SavedDocument = { name: string; address: string };

export type Documents = {
  /** Saves a PDF where the customer finds downloads, in place of one of the same name. */
  saveToDownloads(file: PdfFile): Promise<SavedDocument>;
  /** Shows a saved document in the phone's own viewer; false when there is none. */
  open(saved: SavedDocument): Promise<boolean>;
};

const { android, fs, ios, MediaCollection } = ReactNativeBlobUtil;
const pdf = 'application/pdf';

export const documents: Documents = {
  async saveToDownloads({ name: asked, base64 }) {
    const name = fileName(asked);
    if (hasMediaStore()) {
      return { name, address: await saveToMediaStore(name, base64) };
    }
    const folder = platformOS === 'ios' ? fs.dirs.DocumentDir : fs.dirs.LegacyDownloadDir;
    const address = `${folder}/${name}`;
    await fs.writeFile(address, base64, 'base64');
    return { name, address };
  },

  async open({ address }) {
    try {
      if (platformOS === 'ios') await ios.openDocument(address);
      else await android.actionViewIntent(address, pdf);
      return true;
    } catch {
      return false;
    }
  },
};

// Since Android 10 downloads belong to the media store, and need no permission.
const hasMediaStore = () => platformOS === 'android' && Number(Platform.Version) >= 29;

async function saveToMediaStore(name: string, base64: string): Promise<string> {
  const draft = `${fs.dirs.CacheDir}/${name}`;
  await fs.writeFile(draft, base64, 'base64');
  try {
    // Beside a file of the same name the system would save this one as "name (1)".
    await fs.unlink(`${fs.dirs.LegacyDownloadDir}/${name}`).catch(() => {});
    const entry = { name, parentFolder: '', mimeType: pdf };
    return await MediaCollection.copyToMediaStore(entry, 'Download', draft);
  } finally {
    await fs.unlink(draft).catch(() => {});
  }
}
