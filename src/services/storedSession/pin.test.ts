import { createDecipheriv } from 'node:crypto';
import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { secrets } from '@/platform/security/secrets';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { getPinFromLocal, handleLocalPublicKey, removePinFromLocal, storePinToLocal } from './pin';

const keyPlace = [KEYS.LOCALPUBLICKEY, SHARED_PREFERENCES.localPublicKey] as const;
const storedPin = async () =>
  JSON.parse((await secrets.get(KEYS.PINCHIPER, SHARED_PREFERENCES.pinChiper)) ?? 'null');

beforeEach(async () => {
  resetApp();
  await removePinFromLocal();
  await secrets.remove(...keyPlace);
});

test('the device keeps the PIN under a key of its own, and anew each time', async () => {
  await Promise.all([handleLocalPublicKey(), storePinToLocal('246810')]);
  const first = await storedPin();
  expect(await storePinToLocal('246810')).toBe(true);
  const second = await storedPin();
  expect(first.iv).not.toBe(second.iv);
  expect(first.cipher).not.toBe(second.cipher);
  expect(await getPinFromLocal()).toBe('246810');
  expect(store.getState().authorizationReducer.hasStoredPin).toBe(true);
});

test('a key of an earlier build stays valid, and records keep their form', async () => {
  const key = 'a1'.repeat(32);
  await secrets.set(keyPlace[0], key, keyPlace[1]);
  await handleLocalPublicKey();
  await storePinToLocal('135790');
  const { cipher, iv } = await storedPin();
  const reader = createDecipheriv('aes-256-cbc', Buffer.from(key, 'hex'), Buffer.from(iv, 'hex'));
  expect(reader.update(cipher, 'base64', 'utf8') + reader.final('utf8')).toBe('135790');
});

test('without a PIN on the device the user is told to sign in with it', async () => {
  await storePinToLocal('246810');
  await removePinFromLocal();
  await expect(getPinFromLocal()).rejects.toEqual({ isShown: true });
  expect(store.getState().generalReducer.toastController.message).toBe(
    'Silahkan login dengan pin terlebih dahulu',
  );
  expect(store.getState().authorizationReducer.hasStoredPin).toBe(false);
});

test('a storage that gives no answer holds up neither this PIN for long nor the next', async () => {
  jest.useFakeTimers();
  jest.spyOn(secrets, 'get').mockReturnValueOnce(new Promise(() => {}));
  const isStored = storePinToLocal('246810');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await isStored).toBe(false);
  expect(await storePinToLocal('246810')).toBe(true);
});
