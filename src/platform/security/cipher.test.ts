import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { rsaEncrypt } from './cipher';

const record = JSON.stringify({ password: 'Rahasia#é', user_agent: 'x'.repeat(400) });

test.each([1024, 2048, 3072])('the holder of a key of %i bits reads the whole record', (modulusLength) => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength });
  const pem = publicKey.export({ type: 'spki', format: 'pem' }).toString();
  const blocks = Buffer.from(rsaEncrypt(pem, record), 'base64');
  const size = modulusLength / 8;
  const clear = Array.from({ length: blocks.length / size }, (_, index) =>
    privateDecrypt(
      { key: privateKey, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' },
      blocks.subarray(index * size, (index + 1) * size),
    ),
  );
  expect(Buffer.concat(clear).toString()).toBe(record);
});
