import { fireEvent, screen } from '@testing-library/react-native';
import { sensor } from '@/platform/security/__mocks__/sensor';
import { getCurrentRoute, navigate, type ParamsOf } from '@/services/navigation';
import { storePinToLocal } from '@/services/session';
import { userAuthorize } from '@/services/session/signIn/authorize';
import { advanceTime, general, renderRoute, resetApp, signedIn } from '@/services/testing';
import PinVerifySuccess from './PinVerifySuccess';

jest.mock('@/platform/security/biometrics');
jest.mock('@/services/session/signIn/authorize');
jest.useFakeTimers();

const refusal = { status: 400, data: { errors: { message: { id: 'Saldo tidak cukup.' } } } };

const finish = async (params: ParamsOf<'pinVerifySuccess'>) => {
  renderRoute('pinVerifySuccess', { pinVerifySuccess: PinVerifySuccess }, params);
  fireEvent.press(screen.getByRole('button', { name: 'Selesai' }));
  await advanceTime(100);
};

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  sensor.type = undefined;
  await signedIn();
  await storePinToLocal('112233');
});

test.each([
  ['goes on', undefined, ''],
  ['is refused: its page comes after the reason', refusal, 'Saldo tidak cukup.'],
])('the step that waited for the PIN %s', async (_case, failure, says) => {
  const functionCallback = jest.fn(async () => {
    if (failure) throw failure;
  });
  const navigationCallback = () => navigate('WithDraw');
  await finish({ mode: 'FORCE_UPDATE_PIN', functionCallback, navigationCallback });
  expect(functionCallback).toHaveBeenCalledWith({ pin: '112233' });
  expect(general().toastController.message).toBe(says);
  expect(general().screenLoader.visible).toBe(false);
  expect(getCurrentRoute()?.name).toBe('WithDraw');
});

test('a sign-in that fails leaves the user here', async () => {
  jest.mocked(userAuthorize).mockRejectedValueOnce(refusal);
  await finish({ mode: 'REGISTRATION' });
  expect(general().toastController.message).toBe('Saldo tidak cukup.');
  expect(getCurrentRoute()?.name).toBe('pinVerifySuccess');
});

test('where there is a sensor, the question about it comes first', async () => {
  sensor.type = 'TouchID';
  await finish({ mode: 'REGISTRATION' });
  expect(userAuthorize).not.toHaveBeenCalled();
  await general().pinBottomSheet.finish?.();
  expect(userAuthorize).toHaveBeenCalledWith({ mode: 'redirect' });
});
