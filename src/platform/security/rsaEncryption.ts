import { randomBytes } from './random';

// What the bank's server decrypts: PKCS#1 version 1.5.
const padding = 'RSAES-PKCS1-V1_5';

/** Gives Base64. The key is a PEM text or its one-line Base64; a bad or missing key rejects. */
export async function encryptWithPublicKey(publicKey: string, text: string): Promise<string> {
  const { forge } = await import('./forge');
  // On a phone the library finds no secure random source and would fall back to `Math.random`.
  forge.random.getBytes = count => String.fromCharCode(...randomBytes(count));
  const der = forge.util.decode64(publicKey.replace(/-----[A-Z ]+-----/g, ''));
  const key = forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(der));
  return forge.util.encode64(key.encrypt(forge.util.encodeUtf8(text), padding));
}
