import forge from 'node-forge/lib/forge';
import 'node-forge/lib/aes';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';
import { randomBytes } from './random';

/** Imported where a PIN or a password is first used: the sign-in page must not wait for all of this. */

const { asn1, cipher, md, pem, pki, util } = forge;

/** An enciphered text: AES-256-CBC in base64, with its vector in hexadecimal digits. */
export interface PinCipherRecord {
  cipher: string;
  iv: string;
}

const HASH_SIZE = 32;
/** What the padding takes of each block. */
const PADDING = 2 * HASH_SIZE + 2;

const random = (count: number) => String.fromCharCode(...randomBytes(count));

/**
 * Only the holder of the private key can read it: RSA-OAEP with SHA-256, in blocks as large as the key takes,
 * joined and written in base64.
 */
export const encipherFor = (publicKey: string, text: string) => {
  const [{ body } = { body: '' }] = pem.decode(publicKey);
  const key = pki.publicKeyFromAsn1(asn1.fromDer(body)) as forge.pki.rsa.PublicKey;
  const size = Math.ceil(key.n.bitLength() / 8) - PADDING;
  const bytes = util.encodeUtf8(text);
  let blocks = '';
  for (let at = 0; at < bytes.length; at += size) {
    const scheme = { md: md.sha256.create(), mgf1: { md: md.sha256.create() }, seed: random(HASH_SIZE) };
    blocks += key.encrypt(bytes.slice(at, at + size), 'RSA-OAEP', scheme);
  }
  return util.encode64(blocks);
};

/** `key` has 64 hexadecimal digits. Each call takes a fresh vector. */
export const encryptData = (text: string, key: string): PinCipherRecord => {
  const iv = random(16);
  const work = cipher.createCipher('AES-CBC', util.hexToBytes(key));
  work.start({ iv });
  work.update(util.createBuffer(text, 'utf8'));
  work.finish();
  return { cipher: util.encode64(work.output.getBytes()), iv: util.bytesToHex(iv) };
};

export const decryptData = (record: PinCipherRecord, key: string) => {
  const work = cipher.createDecipher('AES-CBC', util.hexToBytes(key));
  work.start({ iv: util.hexToBytes(record.iv) });
  work.update(util.createBuffer(util.decode64(record.cipher)));
  if (!work.finish()) throw new Error('The record was enciphered under another key');
  return work.output.toString();
};
