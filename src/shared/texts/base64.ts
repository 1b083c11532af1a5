/** Base64 text of the UTF-8 form of a text, with the standard alphabet and padding. */
export function toBase64(text: string): string {
  const bytes = encodeURIComponent(text).replace(/%([0-9A-F]{2})/g, (_, hex) =>
    String.fromCharCode(Number.parseInt(hex, 16)),
  );
  return btoa(bytes);
}

/** The text behind Base64 or base64url, padded or not. Throws when it is neither, or no UTF-8. */
export function fromBase64(base64: string): string {
  const standard = base64.replace(/-/g, '+').replace(/_/g, '/').replace(/=+$/, '');
  const bytes = atob(standard.padEnd(Math.ceil(standard.length / 4) * 4, '='));
  const escaped = Array.from(bytes, byte => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return decodeURIComponent(escaped.join(''));
}

/** A record as a header can carry it: its JSON text in Base64. */
export const encode = (value: object | null): string => toBase64(JSON.stringify(value));
