import { simplePrompt } from '@sbaiahmed1/react-native-biometrics';
import { authenticate } from './biometrics';

jest.mock('@sbaiahmed1/react-native-biometrics', () => ({ simplePrompt: jest.fn() }));

test.each(['USER_CANCELED', 'USER_CANCEL', 'BIOMETRIC_LOCKOUT', 'AUTHENTICATION_FAILED'])(
  'a prompt that ends with %s is not confirmed',
  async (code) => {
    jest.mocked(simplePrompt).mockRejectedValue({ code });
    await expect(authenticate()).resolves.toBe(false);
  },
);

test('a prompt that can’t be shown rejects', async () => {
  jest.mocked(simplePrompt).mockRejectedValue({ code: 'ACTIVITY_ERROR' });
  await expect(authenticate()).rejects.toEqual({ code: 'ACTIVITY_ERROR' });
});
