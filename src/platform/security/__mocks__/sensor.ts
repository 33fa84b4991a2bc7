import type { BiometryType, Signing } from '../biometricTypes';

/** The sensor that is played: a test says what it is, if there is any, and how the user fares. */
export const sensor = {
  type: undefined as BiometryType | undefined,
  answer: 'signed' as Signing['end'],
};
