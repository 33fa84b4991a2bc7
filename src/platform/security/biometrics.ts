import { platformName } from '../device';
import type { BiometryType, Signing } from './biometricTypes';

/** If the native module is missing, each call rejects and the app runs without biometrics. */
const load = () => import('@sbaiahmed1/react-native-biometrics');

/** Undefined when the device has no usable sensor. */
export const getBiometryType = async (): Promise<BiometryType | undefined> => {
  const { available, biometryType } = await (await load()).isSensorAvailable();
  if (!available) return undefined;
  return biometryType === 'FaceID' || biometryType === 'TouchID' ? biometryType : 'Biometrics';
};

/** A new key that never leaves the device, and signs only for the faces and fingers that are enrolled now. */
export const createKeyPair = async () => {
  const { BiometricStrength, createKeys } = await load();
  return createKeys(undefined, 'ec256', BiometricStrength.Strong);
};

export const sign = async (data: string): Promise<Signing> => {
  const { signWithOptions } = await load();
  const { success, signature, errorCode } = await signWithOptions({
    data,
    promptTitle: 'Please Confirm',
    cancelButtonText: 'Cancel',
    disableDeviceFallback: true,
  });
  if (success && signature) return { end: 'signed', signature };
  if (errorCode?.includes('_CANCEL')) return { end: 'cancelled' };
  // An iPhone gives the same code for a cancelled prompt as for a locked sensor, which shows no prompt.
  if (errorCode === 'SIGNATURE_CREATION_FAILED' && platformName === 'ios')
    return { end: (await getBiometryType()) ? 'cancelled' : 'refused' };
  return { end: errorCode && KEY_INVALIDATED.has(errorCode) ? 'lost' : 'refused' };
};

/** The system has invalidated the key, as it does when a finger or a face is enrolled. */
const KEY_INVALIDATED = new Set([
  'KEY_NOT_FOUND',
  'KEY_ACCESS_FAILED',
  'SIGNATURE_CREATION_FAILED',
  'BIOMETRY_CURRENT_SET_CHANGED',
]);

/** False when the user cancels or isn't recognised. Rejects only when the prompt can't be shown. */
export const authenticate = async () => {
  const { simplePrompt } = await load();
  try {
    return (await simplePrompt('Please confirm')).success;
  } catch (error) {
    if (NOT_CONFIRMED.test((error as { code?: string }).code ?? '')) return false;
    throw error;
  }
};

/** The codes with which the library rejects when the user cancels or isn't recognised, on Android and iOS. */
const NOT_CONFIRMED = /CANCEL|FALLBACK|LOCKOUT|TIMEOUT|AUTHENTICATION_FAILED/;
