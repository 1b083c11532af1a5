import type { randomBytes as RandomBytes, uuid as Uuid } from './random';

export const randomBytes: typeof RandomBytes = count =>
  crypto.getRandomValues(new Uint8Array(count));

// `crypto.randomUUID` is missing where the page is served without encryption, as in a demonstration.
export const uuid: typeof Uuid = () =>
  Array.from(randomBytes(16), (byte, index) => {
    if (index === 6) return (byte & 0x0f) | 0x40;
    if (index === 8) return (byte & 0x3f) | 0x80;
    return byte;
  })
    .map(byte => byte.toString(16).padStart(2, '0'))
    .join('')
    .replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
