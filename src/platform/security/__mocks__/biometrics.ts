import { generateKeyPairSync, type KeyObject, sign as signWith } from 'node:crypto';
import type { Signing } from '../biometricTypes';
import { sensor } from './sensor';

let key: KeyObject;

export const getBiometryType = async () => sensor.type;

export const createKeyPair = async () => {
  const pair = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  key = pair.privateKey;
  return { publicKey: pair.publicKey.export({ type: 'spki', format: 'der' }).toString('base64') };
};

export const sign = async (data: string): Promise<Signing> =>
  sensor.answer === 'signed'
    ? { end: 'signed', signature: signWith('sha256', Buffer.from(data), key).toString('base64') }
    : { end: sensor.answer };

export const authenticate = async () => sensor.answer === 'signed';
