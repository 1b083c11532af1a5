import type { deleteCachedDocuments as Contract } from './cachedDocuments';

/** A browser keeps no copy. */
export const deleteCachedDocuments: typeof Contract = async () => {};
