import { act, fireEvent, screen } from '@testing-library/react-native';
import { sensor } from '@/platform/security/__mocks__/sensor';
import { advanceTime, general, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setCurrentSettings } from '@/store/general';
import Setting from './Setting';

jest.mock('@/platform/security/biometrics');
jest.mock('@/services/push');
jest.useFakeTimers();

const open = async (type: typeof sensor.type, is_force_set_pin: boolean) => {
  resetApp();
  sensor.type = type;
  await signedIn();
  serve((path) =>
    path.endsWith('client-pin/status')
      ? [200, { status: 1, data: { is_force_set_pin, is_founded_account: true } }]
      : 'silent',
  );
  renderRoute('settings', { settings: Setting });
  await advanceTime(100);
};

test.each([
  ['FaceID', false, ['Ubah PIN', 'Autentikasi Face ID']],
  ['Biometrics', false, ['Ubah PIN', 'Autentikasi Fingerprint']],
  [undefined, false, ['Ubah PIN']],
  ['FaceID', true, []],
] as const)(
  'with the sensor %s and a PIN still to be set (%s) the rows are %j',
  async (type, isForced, rows) => {
    await open(type, isForced);
    expect(screen.queryAllByText(/^(Ubah PIN|Autentikasi)/).map(({ props }) => props.children)).toEqual(rows);
  },
);

test('the biometric switch goes on only once the device is enrolled, and off at once', async () => {
  await open('FaceID', false);
  fireEvent.press(screen.getByRole('switch'));
  expect(general().pinBottomSheet).toMatchObject({ visible: true, type: 'setting' });
  expect(screen.getByRole('switch', { checked: false })).toBeTruthy();

  act(() => void store.dispatch(setCurrentSettings({ touch_id_auth: true })));
  await advanceTime(1000);
  fireEvent.press(screen.getByRole('switch', { checked: true }));
  expect(general().currentSettings.touch_id_auth).toBe(false);
});
