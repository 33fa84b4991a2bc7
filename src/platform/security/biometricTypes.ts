export type BiometryType = 'FaceID' | 'TouchID' | 'Biometrics';

/** How a signing request ended. A lost key must be created again. */
export type Signing = { end: 'signed'; signature: string } | { end: 'cancelled' | 'refused' | 'lost' };
