import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { encryptWithPublicKey } from './rsaEncryption';

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const pem = publicKey.export({ type: 'spki', format: 'pem' }).toString();
const oneLine = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');

/** Takes the padding off by hand: 0, 2, random bytes other than 0, 0, the text. */
function decrypt(encrypted: string) {
  const block = privateDecrypt(
    { key: privateKey, padding: constants.RSA_NO_PADDING },
    Buffer.from(encrypted, 'base64'),
  );
  const end = block.indexOf(0, 2);
  return {
    start: [block[0], block[1]],
    randomBytes: end - 2,
    text: block.toString('utf8', end + 1),
  };
}

test.each([
  ['a PEM key', pem],
  ['a key in one line', oneLine],
])('the bank can read what %s encrypted', async (_, key) => {
  const text = 'PIN 1234 é 🙂';
  expect(decrypt(await encryptWithPublicKey(key, text))).toEqual({
    start: [0, 2],
    randomBytes: 256 - 3 - Buffer.byteLength(text),
    text,
  });
});

test('the same text never looks the same, and nothing is drawn from a guessable source', async () => {
  const guessable = jest.spyOn(Math, 'random');
  const secure = jest.spyOn(crypto, 'getRandomValues');

  const first = await encryptWithPublicKey(oneLine, '1234');
  expect(await encryptWithPublicKey(oneLine, '1234')).not.toBe(first);

  expect(secure).toHaveBeenCalled();
  expect(guessable).not.toHaveBeenCalled();
});

test.each([
  ['a missing key', ''],
  ['a key cut short', oneLine.slice(0, 200)],
  ['no key at all', 'not a key'],
])('%s rejects', async (_, key) => {
  await expect(encryptWithPublicKey(key, '1234')).rejects.toThrow();
});
