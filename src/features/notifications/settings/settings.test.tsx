import { act, fireEvent, screen } from '@testing-library/react-native';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { hasNotificationPermission } from '@/platform/push/notifications';
import { advanceTime, renderRoute, resetApp, serve, signedIn, toast } from '@/services/testing';
import { store } from '@/store';
import { setNotifPermissionAllowed } from '@/store/general';
import PushnotifScreen from './PushnotifScreen';
import SettingsPushNotif from './SettingsPushNotif';

jest.mock('@/platform/push/notifications');
jest.mock('@/platform/foreground', () => ({
  isInForeground: jest.fn(() => true),
  onForegroundChange: jest.fn(() => () => {}),
}));
jest.mock('@/platform/linking/appSettings', () => ({ openAppSettings: async () => true }));
jest.useFakeTimers();

const product = (code: string) => ({ code, name: code, active: 1 });
const TYPES = [1, 2, 3, 4].map((id) => ({
  notification_type_id: id,
  notification_type_label: `Jenis ${id}`,
  is_push_notification: 1,
  total_symbol_active: 3,
  details: [
    { name: 'Komoditi', symbols: [product('XAUUSD')] },
    { name: 'Forex', symbols: [product('EURGBP'), product('USDJPY')] },
  ],
}));

const open = async (name: 'pushNotifscreen' | 'SettingPushNotif', { isSaved = true, types = TYPES } = {}) => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
  store.dispatch(setNotifPermissionAllowed(true));
  jest.mocked(hasNotificationPermission).mockResolvedValue(true);
  const calls = serve((_path, { method }) =>
    method === 'POST' && !isSaved ? 'unreachable' : [200, { status: 1, data: types }],
  );
  renderRoute(name, { pushNotifscreen: PushnotifScreen, SettingPushNotif: SettingsPushNotif });
  await advanceTime(0);
  return () => calls.filter(({ method }) => method === 'POST').map(({ body }) => body);
};

const press = async (role: 'switch' | 'button', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await advanceTime(1000);
};
const comeBack = async () => {
  for (const isBack of [false, true]) {
    jest.mocked(isInForeground).mockReturnValue(isBack);
    act(() => jest.mocked(onForegroundChange).mock.calls.forEach(([listener]) => listener()));
  }
  await advanceTime(0);
};
const offs = (...ids: number[]) => ids.map((id) => ({ notification_type_id: id, is_push_notification: 0 }));
const SIGNALS = 'Trading Signal QIVA';

test('off and on again in one visit reaches the server', async () => {
  const saves = await open('pushNotifscreen');
  await press('switch', SIGNALS);
  await press('button', 'Ya');
  expect(screen.queryByText('3 Produk')).toBeNull();
  await press('switch', SIGNALS);
  expect(saves()).toEqual([
    ...offs(1, 2, 3, 4),
    { notification_type_id: 1, is_push_notification: 1, symbols: 'USDJPY,EURGBP,XAUUSD' },
  ]);
  expect(screen.getByRole('switch', { name: SIGNALS })).toBeChecked();
});

test('a failed switch-off stops, and draws the saved state', async () => {
  const saves = await open('pushNotifscreen', { isSaved: false });
  await press('switch', SIGNALS);
  await press('button', 'Ya');
  expect(saves()).toEqual(offs(1));
  expect(screen.getByRole('switch', { name: SIGNALS })).toBeChecked();
});

test.each([
  [3, offs(1, 2, 3, 4)],
  [0, []],
])('without the permission nothing is sent, and with it all (%d products)', async (count, withdrawn) => {
  const types = TYPES.map((type) => ({ ...type, total_symbol_active: count }));
  const saves = await open('pushNotifscreen', { types });
  jest.mocked(hasNotificationPermission).mockResolvedValue(false);
  await comeBack();
  expect(screen.getByRole('button', { name: 'Aktifkan Sekarang' })).toBeVisible();
  expect(saves()).toEqual(withdrawn);
  jest.mocked(hasNotificationPermission).mockResolvedValue(true);
  await comeBack();
  const all = { notification_type_id: 1, is_push_notification: 1, symbols: 'USDJPY,EURGBP,XAUUSD' };
  expect(saves()).toEqual([...withdrawn, all]);
});

test('a browser that keeps the permission blocked says where to give it', async () => {
  await open('pushNotifscreen');
  jest.mocked(hasNotificationPermission).mockResolvedValue(false);
  await comeBack();
  await press('button', 'Aktifkan Sekarang');
  expect(toast()).toContain('pengaturan browser');
});

test('a test push can be repeated after 31 seconds', async () => {
  await open('pushNotifscreen');
  fireEvent.press(screen.getByRole('button', { name: 'Tes Notifikasi' }));
  await advanceTime(0);
  await advanceTime(30_000);
  expect(screen.getByText('0 detik')).toBeVisible();
  await advanceTime(1000);
  expect(screen.getByRole('button', { name: 'Tes Notifikasi' })).toBeEnabled();
});

test('the promotion switch leaves the signals alone', async () => {
  const saves = await open('SettingPushNotif');
  await press('switch', 'Promo & Event');
  expect(saves()).toEqual(offs(2, 3, 4));
});

test.each(['Promo & Event', 'Jenis 2,'])(
  '%s returns to its saved value when the save fails',
  async (name) => {
    await open('SettingPushNotif', { isSaved: false });
    await press('switch', name);
    expect(screen.getByRole('switch', { name })).toBeChecked();
  },
);

test.each([
  ['pushNotifscreen', SIGNALS, true],
  ['SettingPushNotif', 'Promo & Event', false],
  ['SettingPushNotif', 'Jenis 2,', false],
] as const)('on %s, %s shows what the server has after a lost reply', async (page, name, isOn) => {
  // The signals are off, and of the promotions only the first is on.
  const types = TYPES.map((type, index) => ({
    ...type,
    total_symbol_active: 0,
    is_push_notification: Number(index === 1),
  }));
  await open(page, { types });
  serve((_path, { method }) => {
    if (method !== 'POST') return [200, { status: 1, data: types.map((type) => ({ ...type })) }];
    types.forEach((type) => Object.assign(type, { total_symbol_active: 3, is_push_notification: 0 }));
    return 'unreachable';
  });
  await press('switch', name);
  expect(screen.getByRole('switch', { name, checked: isOn })).toBeVisible();
});

test('a promotion that is saved while the list is read for its neighbour shows its new value', async () => {
  await open('SettingPushNotif');
  const types = TYPES.map((type) => ({ ...type }));
  serve(async (_path, { method, body }) => {
    if (method !== 'POST') return [200, { status: 1, data: types.map((type) => ({ ...type })) }];
    const { notification_type_id: id } = body as { notification_type_id: number };
    if (id === 2) return 'unreachable';
    await new Promise((resolve) => setTimeout(resolve, 3000));
    types[id - 1]!.is_push_notification = 0;
    return [200, { status: 1 }];
  });
  await press('switch', 'Jenis 3,');
  await press('switch', 'Jenis 2,');
  await advanceTime(2000);
  expect(screen.getByRole('switch', { name: 'Jenis 3,' })).not.toBeChecked();
});
