import Share, { type ShareOptions, Social } from 'react-native-share';
import { platformOS } from '../platformOS';
import { fileName, fileNameFor } from './fileName';

export type ShareRequest = {
  /** The file as a data address: "data:application/pdf;base64,…". */
  file: string;
  /** The file's name, without its ending. */
  name: string;
  title?: string;
  subject?: string;
  message?: string;
  type?: string;
  /** 'mail' goes straight to the mail app where Android has one, 'files' asks for a folder on iOS. */
  to?: 'mail' | 'files';
};

const mailApp = 'com.google.android.gm';

/** Hands a file to another app. Rejects when that fails; changing one's mind is no failure. */
export async function share(request: ShareRequest): Promise<'shared' | 'cancelled'> {
  const { file, name, to, ...texts } = request;
  const options = { ...texts, url: file, filename: fileName(name), useInternalStorage: true };
  if (to === 'mail' && (await hasMailApp())) {
    await Share.shareSingle({ ...options, social: Social.Email });
    return 'shared';
  }
  return openSheet({
    ...options,
    // Only the plain sheet of iOS takes the name as it is; the others add the ending.
    ...(platformOS === 'ios' && to !== 'files' && { filename: fileNameFor(name, file) }),
    saveToFiles: to === 'files',
    isNewTask: true,
    showAppsToView: true,
  });
}

async function openSheet(options: ShareOptions): Promise<'shared' | 'cancelled'> {
  try {
    const { success } = await Share.open({ ...options, failOnCancel: false });
    return success ? 'shared' : 'cancelled';
  } catch (error) {
    if (error instanceof Error && error.message === 'CANCELLED') return 'cancelled';
    throw error;
  }
}

async function hasMailApp(): Promise<boolean> {
  if (platformOS !== 'android') return false;
  const { isInstalled } = await Share.isPackageInstalled(mailApp);
  return isInstalled;
}
