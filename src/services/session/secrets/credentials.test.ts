import { sensor } from '@/platform/security/__mocks__/sensor';
import { ask } from '@/platform/input/dialog';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { credentialExistingChecker, removeUserCredential, setCredentials } from './credentials';

jest.mock('@/platform/security/biometrics');
jest.mock('@/platform/input/dialog');

const FORMER = { username: 'dewi@qiva.test', password: 'Rahasia#12' };
const FRESH = { ...FORMER, password: 'Rahasia#99' };
const status = () => store.getState().authorizationReducer.credentialStatus;

/** The user has saved the former password, and the device has a sensor. */
beforeEach(async () => {
  resetApp();
  await removeUserCredential();
  Object.assign(sensor, { type: 'TouchID', answer: 'signed' });
  jest.mocked(ask).mockReset().mockResolvedValue(true);
  await setCredentials(FORMER);
});

test('keeps a new password when the user agrees and is recognised', async () => {
  await setCredentials(FRESH, true);
  expect(await credentialExistingChecker()).toEqual(FRESH);
  expect(status()).toBe('set');
});

test('"Maybe Later" keeps no password at all, only that the question was skipped', async () => {
  jest.mocked(ask).mockResolvedValue(false);
  await setCredentials(FRESH, true);
  expect(await credentialExistingChecker()).toBeUndefined();
  expect(status()).toBe('skipped');
});

test('a user who is not recognised is told, and nothing fails', async () => {
  sensor.answer = 'refused';
  await setCredentials(FRESH, true);
  expect(await credentialExistingChecker()).toEqual(FORMER);
  expect(store.getState().generalReducer.toastController.message).toBe(
    'Please confirm your Fingerprint / Face ID',
  );
});

test.each([
  ['what it keeps already', FORMER, false, 'TouchID'],
  ['a password for a device without a sensor', FRESH, true, undefined],
])('does not ask about %s', async (_name, credentials, force, type) => {
  Object.assign(sensor, { type });
  jest.mocked(ask).mockClear();
  await setCredentials(credentials, force);
  expect(ask).not.toHaveBeenCalled();
});
