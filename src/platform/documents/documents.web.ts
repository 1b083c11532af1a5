import { download, pdfAddress } from './browserFiles';
import type { Documents } from './documents';
import { fileName } from './fileName';

let latest = '';

export const documents: Documents = {
  async saveToDownloads({ name: asked, base64 }) {
    const name = fileName(asked);
    const address = pdfAddress(base64);
    URL.revokeObjectURL(latest);
    latest = address;
    download(address, name);
    return { name, address };
  },

  async open({ address }) {
    return window.open(address, '_blank') !== null;
  },
};
