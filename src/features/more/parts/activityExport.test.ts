import { saveTable } from '@/platform/files/documents';
import { store } from '@/store';
import { addActivityLog } from '@/store/logSlice';
import { setUser } from '@/store/session';
import { getActivityLogs } from './activityExport';

jest.mock('@/platform/files/documents', () => ({ saveTable: jest.fn() }));

const show = jest.fn();
const toast = () => store.getState().generalReducer.toastController.message;
const note = (ts: Date | string, act: string, usr = 'Sari', num = '') =>
  store.dispatch(addActivityLog({ act, usr, num, ts: String(ts) } as Parameters<typeof addActivityLog>[0]));

beforeAll(() => {
  store.dispatch(setUser({ personal_info: { name: 'Sari' }, demo_accounts: [{ account: '5001' }] }));
  note(new Date(2025, 0, 31, 23, 59), 'login');
  note(new Date(2025, 1, 1, 0, 1), 'trade');
  note(new Date(2025, 1, 1, 9), 'close', 'Budi', '6001');
  // Sari's name before she applied for a live account. When a sign-in is logged, no account is active yet.
  note(new Date(2025, 1, 1, 10), 'login', 'S. Dewi');
  note(new Date(2025, 1, 1, 10, 5), 'order', 'S. Dewi', '5001');
  note('no date', 'close');
  note(new Date(2025, 1, 1, 12), 'logout');
});

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2025, 1, 3, 14, 5, 59, 87) });
  jest.mocked(saveTable).mockResolvedValue(show.mockResolvedValue(undefined));
});

it("saves and shows the user's own records of one day", async () => {
  await expect(getActivityLogs('2025-02-01')).resolves.toBe('opened');
  const [name, table] = jest.mocked(saveTable).mock.lastCall!;
  expect(name).toBe('al-2025-02-03-140508.csv');
  expect(table.match(/"(login|trade|close|order|logout)"/g)).toEqual([
    '"trade"',
    '"login"',
    '"order"',
    '"logout"',
  ]);
  expect(show).toHaveBeenCalled();
  expect(toast()).toBe('Berhasil Mendownload Log Aktivitas');
});

it.each([
  ['the day has no records', '2025-02-02', () => {}, 'Log Aktivitas Tidak Ditemukan'],
  [
    'the file can not be written',
    '2025-02-01',
    () => jest.mocked(saveTable).mockRejectedValue('full'),
    'Error while creating activity log',
  ],
  [
    'nothing can show it',
    '2025-02-01',
    () => show.mockRejectedValue('no viewer'),
    'Error while opening activity log',
  ],
])('tells the user when %s', async (_case, day, prepare, text) => {
  prepare();
  await expect(getActivityLogs(day)).rejects.toBe('failed');
  expect(toast()).toBe(text);
});
