import { download } from './browserFiles';
import { fileNameFor } from './fileName';
import type { ShareRequest } from './sharing';

/** Browsers that can't share a file save it instead. */
export async function share(request: ShareRequest): Promise<'shared' | 'cancelled'> {
  const { file, title, message, to } = request;
  const name = fileNameFor(request.name, file);
  const content = await (await fetch(file)).blob();
  const sheet = {
    files: [new File([content], name, { type: content.type })],
    title,
    text: message,
  };
  if (to === 'files' || !navigator.canShare?.(sheet)) {
    download(file, name);
    return 'shared';
  }
  try {
    await navigator.share(sheet);
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'cancelled';
    throw error;
  }
}
