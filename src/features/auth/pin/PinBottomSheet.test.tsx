import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { sensor } from '@/platform/security/__mocks__/sensor';
import { storePinToLocal } from '@/services/session';
import { advanceTime, type Answer, general, resetApp, serve, signedIn, toast } from '@/services/testing';
import { store } from '@/store';
import { setCurrentSettings } from '@/store/general';
import { openPinDialog, showToast } from '@/store/overlays';
import { PinBottomSheet } from './PinBottomSheet';

jest.mock('@/platform/security/biometrics');
jest.useFakeTimers();

const refused: Answer = [400, { status: 0, errors: { message: { id: 'Ditolak' } } }];
const allowed: Answer = [200, { status: 1, data: { is_valid_biometric: true, redirect_to: 'AUTOFILL_PIN' } }];
const finish = jest.fn();

const answerWith = async (name: string) => {
  render(
    <Provider store={store}>
      <PinBottomSheet />
    </Provider>,
  );
  await advanceTime(0);
  fireEvent.press(screen.getByRole('button', { name }));
  await advanceTime(1000);
};

beforeEach(async () => {
  finish.mockReset();
  resetApp();
  Object.assign(sensor, { type: 'FaceID', answer: 'signed' });
  await signedIn();
  await storePinToLocal('246810');
  serve(() => allowed);
});

const NOT_REGISTERED = 'Registrasi Face ID gagal, silakan registrasi ulang di menu Pengaturan.';
test.each([
  ['is recognised', 'Aktifkan Sekarang', 'signed', allowed, { isOn: true, steps: 1, says: '' }],
  ['is not recognised', 'Aktifkan Sekarang', 'refused', allowed, { steps: 1, says: NOT_REGISTERED }],
  ['is refused', 'Aktifkan Sekarang', 'signed', refused, { steps: 1, says: NOT_REGISTERED }],
  ['cancels', 'Aktifkan Sekarang', 'cancelled', allowed, { steps: 0, says: '' }],
  ['wants it later', 'Nanti Saja', 'signed', allowed, { steps: 1, says: '' }],
] as const)('a user who %s', async (_case, button, answer, reply, { steps, says, ...expected }) => {
  sensor.answer = answer;
  serve(() => reply);
  openPinDialog({ finish });
  await answerWith(button);
  expect(finish).toHaveBeenCalledTimes(steps);
  expect(toast()).toBe(says);
  expect(general().currentSettings.touch_id_auth).toBe('isOn' in expected);
  expect(general().pinBottomSheet.visible).toBe(false);
  expect(general().screenLoader.visible).toBe(false);
});

test('nobody can decline while the server checks the fingerprint', async () => {
  serve((path) => (path.endsWith('biometric-verify') ? 'silent' : allowed));
  openPinDialog({ finish });
  await answerWith('Aktifkan Sekarang');
  expect(general().screenLoader.visible).toBe(true);
});

test('that the fingerprint failed doesn’t cover why the step was refused', async () => {
  sensor.answer = 'refused';
  finish.mockImplementation(async () => {
    showToast('Saldo tidak cukup.', 'error');
    return false;
  });
  openPinDialog({ finish });
  await answerWith('Aktifkan Sekarang');
  expect([toast(), general().pinBottomSheet.visible]).toEqual(['Saldo tidak cukup.', false]);
});

test('after a failure nothing is tried for a minute', async () => {
  const now = Math.floor(Date.now() / 1000);
  store.dispatch(setCurrentSettings({ biometric_countdown: now - 30 }));
  const calls = serve(() => allowed);
  openPinDialog({ type: 'setting' });
  await answerWith('Aktifkan Sekarang');
  expect([toast(), calls.length]).toEqual(['Silahkan ulangi setelah 30 detik lagi', 0]);

  store.dispatch(setCurrentSettings({ biometric_countdown: now - 60 }));
  openPinDialog({ type: 'setting' });
  await answerWith('Aktifkan Sekarang');
  expect(general().currentSettings.touch_id_auth).toBe(true);
});

test('a step that fails leaves the sheet, so that it can be tried again', async () => {
  finish.mockRejectedValueOnce({ status: 400, data: { errors: { message: { id: 'Ditolak' } } } });
  openPinDialog({ finish });
  await answerWith('Nanti Saja');
  expect([toast(), general().pinBottomSheet.visible]).toEqual(['Ditolak', true]);
});
