import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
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
    if (Platform.OS === 'android' && Platform.Version >= 29) {
      return { name, address: await saveToMediaStore(name, base64) };
    }
    const folder = Platform.OS === 'ios' ? fs.dirs.DocumentDir : fs.dirs.LegacyDownloadDir;
    const address = `${folder}/${name}`;
    await fs.writeFile(address, base64, 'base64');
    return { name, address };
  },

  async open({ address }) {
    try {
      if (Platform.OS === 'ios') await ios.openDocument(address);
      else await android.actionViewIntent(address, pdf);
      return true;
    } catch {
      return false;
    }
  },
};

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
