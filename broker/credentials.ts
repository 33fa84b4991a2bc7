import { constants, generateKeyPair, privateDecrypt } from 'node:crypto';
import { promisify } from 'node:util';
import type { Fields } from '@/model/api';

const BITS = 2048;

const createKeys = () =>
  promisify(generateKeyPair)('rsa', {
    modulusLength: BITS,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });

let keys: ReturnType<typeof createKeys> | undefined;

export const publicKey = async () => (await (keys ??= createKeys())).publicKey;

/** Records encrypted with the former key become unreadable. */
export const renewKey = () => {
  keys = createKeys();
};

/**
 * The fields of an encrypted record: JSON in as many RSA-OAEP (SHA-256) blocks as it takes, joined and
 * written in base64. Undefined for a record that this key can't read.
 */
export const decipher = async (text: unknown): Promise<Fields | undefined> => {
  const key = (await (keys ??= createKeys())).privateKey;
  const blocks = Buffer.from(typeof text === 'string' ? text : '', 'base64');
  const clear: Buffer[] = [];
  try {
    for (let at = 0; at < blocks.length; at += BITS / 8) {
      const block = blocks.subarray(at, at + BITS / 8);
      const padding = constants.RSA_PKCS1_OAEP_PADDING;
      clear.push(privateDecrypt({ key, padding, oaepHash: 'sha256' }, block));
    }
    return JSON.parse(Buffer.concat(clear).toString());
  } catch {
    return undefined;
  }
};
