import { createPublicKey, verify } from 'node:crypto';
import type { Fields } from '@/model/api';
import { sensor } from '@/platform/security/__mocks__/sensor';
import * as device from '@/platform/device';
import { toSignInFailure } from '@/pure/signInFailure';
import { clearInternalSession } from '@/services/storedSession/end';
import { storePinToLocal } from '@/services/storedSession/pin';
import { type Answer, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setCurrentSettings } from '@/store/general';
import { handleBiometricPublicKey, handleBiometricSignature } from './biometricKey';

jest.mock('@/platform/security/biometrics');
jest.mock('@/platform/device', () => ({ __esModule: true, ...jest.requireActual('@/platform/device') }));

const ALLOWED = { is_valid_biometric: true, redirect_to: 'AUTOFILL_PIN' };
const hasSigned = () => store.getState().authorizationReducer.hasBiometricSignature;
const endOf = (step: Promise<unknown>): Promise<unknown> => step.catch((reason) => reason);

/** Checks signatures as the server does, with the key that it was given last. */
const play = (data: object = ALLOWED) => {
  let key = '';
  return serve((path, { body }): Answer => {
    const { public_key, signature, refresh_token } = body as Record<string, string>;
    if (path.endsWith('setup')) {
      key = public_key!;
      return [200, { status: 1 }];
    }
    const holder = createPublicKey({ key: Buffer.from(key, 'base64'), format: 'der', type: 'spki' });
    const isRight = verify('sha256', Buffer.from(refresh_token!), holder, Buffer.from(signature!, 'base64'));
    return isRight ? [200, { status: 1, data }] : [400, { status: 0 }];
  });
};

beforeEach(async () => {
  resetApp();
  Object.assign(sensor, { type: 'FaceID', answer: 'signed' });
  await signedIn();
  await storePinToLocal('246810');
});

test('a recognised user gets the PIN of the device, each time with the same key', async () => {
  const calls = play();
  for (const _time of [1, 2]) {
    await handleBiometricPublicKey();
    expect(await handleBiometricSignature()).toBe('246810');
    store.dispatch(setCurrentSettings({ touch_id_auth: true }));
  }
  const [first, , second] = calls.map(({ body }) => (body as Fields).public_key);
  expect(first).toBe(second);
  expect(calls[1]!.body).toMatchObject({ refresh_token: 'refresh', biometry_type: 'FaceID', type: 'FaceID' });
  expect(hasSigned()).toBe(true);
});

test.each([
  ['the server refuses', { ...ALLOWED, is_valid_biometric: false }],
  ['the server wants another way', { ...ALLOWED, redirect_to: 'LOGIN_PAGE' }],
])('when %s no PIN is given', async (_name, data) => {
  play(data);
  await handleBiometricPublicKey();
  expect(await endOf(handleBiometricSignature())).toMatchObject({ type: 'ERROR_BIOMETRIC', data: { data } });
  expect(hasSigned()).toBe(false);
});

test('a cancelled prompt asks the server nothing', async () => {
  const calls = play();
  sensor.answer = 'cancelled';
  expect(await endOf(handleBiometricSignature())).toEqual({ type: 'CANCELLED' });
  expect(calls).toHaveLength(0);
});

test('a key that the device has dropped ends biometric sign-in until the client turns it on with a new one', async () => {
  const calls = play();
  store.dispatch(setCurrentSettings({ touch_id_auth: true }));
  await handleBiometricPublicKey();
  sensor.answer = 'lost';
  expect(await endOf(handleBiometricSignature())).toEqual({ type: 'ERROR_BIOMETRIC' });
  expect(store.getState().generalReducer.currentSettings.touch_id_auth).toBe(false);
  sensor.answer = 'signed';
  await handleBiometricPublicKey();
  expect(await handleBiometricSignature()).toBe('246810');
  const [first, second] = calls.map(({ body }) => (body as Fields).public_key);
  expect(first).not.toBe(second);
});

test('switching it on takes no key of earlier, which may be lost by then', async () => {
  const calls = play();
  await handleBiometricPublicKey();
  await handleBiometricPublicKey();
  const [first, second] = calls.map(({ body }) => (body as Fields).public_key);
  expect(first).not.toBe(second);
});

test('a key that the server doesn’t take is a failure of its own, and the loader goes', async () => {
  serve(() => [400, { status: 0 }]);
  expect(await endOf(handleBiometricPublicKey())).toMatchObject({
    type: 'ERROR_BIOMETRIC_SEND',
    status: 400,
  });
  expect(store.getState().generalReducer.screenLoader.visible).toBe(false);
});

test.each([
  ['HUAWEI', [true, false, true]],
  ['samsung', [true, true, true]],
])('on a %s phone, attempts in a row reach the sensor: %j', async (brand, reached) => {
  jest.replaceProperty(device, 'deviceBrand', brand);
  await clearInternalSession();
  await signedIn();
  sensor.answer = 'cancelled';
  const ends: boolean[] = [];
  for (const _attempt of reached)
    ends.push(toSignInFailure(await endOf(handleBiometricSignature())).type === 'CANCELLED');
  expect(ends).toEqual(reached);
});
