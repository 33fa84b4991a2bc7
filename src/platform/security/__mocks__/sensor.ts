import type { BiometryType, Signing } from '../biometricTypes';

/** The fake sensor. A test sets its type and the result of the prompt. */
export const sensor = {
  type: undefined as BiometryType | undefined,
  answer: 'signed' as Signing['end'],
};
