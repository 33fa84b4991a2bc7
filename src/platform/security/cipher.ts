import forge from 'node-forge/lib/forge';
import 'node-forge/lib/aes';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';
import { randomBytes } from './random';

/** Imported lazily, on the first use of a PIN or a password, to keep it out of the first download. */

const { asn1, cipher, md, pem, pki, util } = forge;

/** AES-256-CBC cipher text in base64, with its IV in hex. */
export interface PinCipherRecord {
  cipher: string;
  iv: string;
}

const HASH_SIZE = 32;
/** How many bytes of each block the padding takes. */
const PADDING = 2 * HASH_SIZE + 2;

const random = (count: number) => String.fromCharCode(...randomBytes(count));

/** RSA-OAEP with SHA-256, in blocks as large as the key takes, joined and written in base64. */
export const rsaEncrypt = (publicKey: string, text: string) => {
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

/** `key` is 64 hex digits. Each call uses a new IV. */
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
  if (!work.finish()) throw new Error('The record was encrypted under another key');
  return work.output.toString();
};
