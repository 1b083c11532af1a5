/** How a browser describes itself; the phones have no such text. */
export const getUserAgent = (): string | undefined => globalThis.navigator?.userAgent;
