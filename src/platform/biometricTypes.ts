export type BiometryType = 'FaceID' | 'TouchID' | 'Biometrics';

/** How a request to sign ended. A lost key has to be made anew. */
export type Signing = { end: 'signed'; signature: string } | { end: 'cancelled' | 'refused' | 'lost' };
