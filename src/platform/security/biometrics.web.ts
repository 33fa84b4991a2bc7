import type { BiometryType, Signing } from './biometricTypes';

/** A browser has no biometrics. */
export const getBiometryType = async (): Promise<BiometryType | undefined> => undefined;
export const createKeyPair = async (): Promise<{ publicKey: string }> => {
  throw new Error('There is no sensor');
};
export const sign = async (_data: string): Promise<Signing> => ({ end: 'refused' });
export const authenticate = async () => false;
