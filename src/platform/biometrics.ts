import type { BiometryType, Signing } from './biometricTypes';

/** Where the module is missing, each call fails and the app goes on without. */
const load = () => import('@sbaiahmed1/react-native-biometrics');

/** What the device recognises its user by, if it can. */
export const readSensor = async (): Promise<BiometryType | undefined> => {
  const { available, biometryType } = await (await load()).isSensorAvailable();
  if (!available) return undefined;
  return biometryType === 'FaceID' || biometryType === 'TouchID' ? biometryType : 'Biometrics';
};

/** A new key that never leaves the device, and signs only for a finger or face that the device knows. */
export const createKeyPair = async () => (await load()).createKeys(undefined, 'ec256');

export const sign = async (data: string): Promise<Signing> => {
  const { signWithOptions } = await load();
  const { success, signature, errorCode } = await signWithOptions({
    data,
    promptTitle: 'Please Confirm',
    cancelButtonText: 'Cancel',
    disableDeviceFallback: true,
  });
  if (success && signature) return { end: 'signed', signature };
  if (errorCode?.startsWith('USER_CANCEL')) return { end: 'cancelled' };
  return { end: errorCode && LOST.has(errorCode) ? 'lost' : 'refused' };
};

/** Said of a key that the system has dropped, as it does when a finger or a face is added. */
const LOST = new Set([
  'KEY_NOT_FOUND',
  'KEY_ACCESS_FAILED',
  'SIGNATURE_CREATION_FAILED',
  'BIOMETRY_CURRENT_SET_CHANGED',
]);

/** Whether the user is someone the device knows. */
export const confirm = async () => (await (await load()).simplePrompt('Please confirm')).success;
