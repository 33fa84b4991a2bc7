export type BiometryType = 'FaceID' | 'TouchID' | 'Biometrics';

/** What the device recognises its user by. Nothing when it can't, as in a browser. Never fails. */
export const getSensor = async (): Promise<BiometryType | undefined> => undefined;

/** Tells the server the key by which this device will sign. Rejects with "ERROR_BIOMETRIC_SEND". */
export const handleBiometricPublicKey = async (): Promise<void> => {
  throw { type: 'ERROR_BIOMETRIC_SEND' };
};

/**
 * Asks for the fingerprint or face and gives the PIN that the device keeps. Rejects with "CANCELLED" when the user
 * thought better of it, with "ERROR_BIOMETRIC" otherwise.
 */
export const handleBiometricSignature = async (): Promise<string> => {
  throw { type: 'ERROR_BIOMETRIC' };
};
