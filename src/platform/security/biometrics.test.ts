import { isSensorAvailable, signWithOptions, simplePrompt } from '@sbaiahmed1/react-native-biometrics';
import * as device from '../device';
import { authenticate, sign } from './biometrics';

jest.mock('../device', () => ({ __esModule: true, platformName: 'ios' }));
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  isSensorAvailable: jest.fn(),
  signWithOptions: jest.fn(),
  simplePrompt: jest.fn(),
}));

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

test.each([
  ['ios', true, 'cancelled'],
  ['ios', false, 'refused'],
  ['android', true, 'lost'],
] as const)('no signature on %s, with a usable sensor: %s, means %s', async (platform, available, end) => {
  jest.replaceProperty(device, 'platformName', platform);
  jest.mocked(isSensorAvailable).mockResolvedValue({ available, isDeviceSecure: true });
  jest.mocked(signWithOptions).mockResolvedValue({
    success: false,
    errorCode: 'SIGNATURE_CREATION_FAILED',
  });
  await expect(sign('text')).resolves.toEqual({ end });
});
