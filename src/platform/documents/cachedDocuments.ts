import ReactNativeBlobUtil from 'react-native-blob-util';
import { platformOS } from '../platformOS';

/** Where `share` and the viewer leave a copy of what they are given. */
function folders(): string[] {
  const { CacheDir } = ReactNativeBlobUtil.fs.dirs;
  const shared =
    platformOS === 'ios' ? CacheDir.replace(/Library\/Caches$/, 'tmp') : `${CacheDir}/Download`;
  return [CacheDir, shared];
}

/** Deletes what is left of statements and receipts; other apps have a copy of their own by then. */
export async function deleteCachedDocuments(): Promise<void> {
  const { fs } = ReactNativeBlobUtil;
  for (const folder of folders()) {
    const names = await fs.ls(folder).catch(() => []);
    for (const name of names) {
      if (/\.(pdf|png)$/i.test(name)) await fs.unlink(`${folder}/${name}`).catch(() => {});
    }
  }
}
