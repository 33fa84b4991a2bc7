import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute, navigate, pop } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  renderRoute,
  resetApp,
  serve,
  signedIn,
  stack,
  toast,
} from '@/services/testing';
import EventDetail from './EventDetail';
import { RewardGallery } from './gallery/RewardGallery';
import { rangeOf } from './history/periods';
import DetailProductReward from './redeem/DetailProductReward';
import KonfirmasiPenukaran from './redeem/KonfirmasiPenukaran';
import TukarRewards from './redeem/TukarRewards';

jest.mock('@/ui/html/Html', () => ({ Html: () => null }));

const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
const dataRewards = { sku_id: 7, trackname: 'Koper', address_type: 'domisili' } as const;

beforeEach(async () => {
  jest.useFakeTimers();
  resetApp();
  await signedIn({
    personal_info: { user_id: 1, name: 'Budi', email: 'budi@qiva.test', mobile_phone: '0812' },
  });
});

test.each([
  ['2025-01-10', 2, '2024/11/01', '2025/1/31'],
  ['2024-02-29', 0, '2024/2/01', '2024/2/29'],
  ['2024-03-31', 1, '2024/2/01', '2024/3/31'],
])('on %s the period of %i months back', (today, months, start_date, end_date) =>
  expect(rangeOf(months, today)).toEqual({ start_date, end_date }),
);

const inStock = [{ options: { sku_id: 7, stock_available: 1 } }];

test.each([
  ['exactly enough points', '1000', inStock, 'TukarRewards'],
  ['too few points, as text', '999', inStock, 'RewardDetail'],
  ['unknown points', undefined, inStock, 'RewardDetail'],
  ['no stock', 5000, [{ options: { sku_id: 7, stock_available: 0 } }], 'RewardDetail'],
  ['no variant', 5000, [], 'RewardDetail'],
])('redeeming with %s', async (_case, myRewardPoint, variants, route) => {
  serve(() => [200, { status: 1, data: { name: 'Koper', sale_point: '1000.00', variants } }]);
  renderRoute(
    'RewardDetail',
    { RewardDetail: DetailProductReward },
    { detail: { product_id: 1 }, myRewardPoint },
  );
  await advanceTime(10);
  fireEvent.press(button('Tukar'));
  expect(getCurrentRoute()?.name).toBe(route);
});

test('an incomplete address stays, and its last empty field is named', async () => {
  serve(() => [200, { status: 1, data: [] }]);
  renderRoute('TukarRewards', { TukarRewards }, { dataRewards });
  fireEvent.press(screen.getByRole('radio', { name: 'Kirim Ke Alamat Berbeda' }));
  await advanceTime(10);
  fireEvent.press(button('Kirim'));
  expect([toast(), getCurrentRoute()?.name]).toEqual(['mohon untuk mengisi Kode Pos', 'TukarRewards']);
});

test.each<[string, Answer, string]>([
  ['a success', [200, { status: 1 }], 'SuksesRedeem'],
  ['a refusal inside HTTP 200', [200, { status: 0 }], 'KonfirmasiRewards'],
  ['no reply', 'unreachable', 'reward'],
])('two taps send one redemption, which ends in %s', async (_case, answer, route) => {
  const calls = serve(() => answer);
  renderRoute(
    'KonfirmasiRewards',
    { KonfirmasiRewards: KonfirmasiPenukaran },
    { type: 'digital', dataRewards },
  );
  fireEvent.press(button('Kirim'));
  fireEvent.press(button('Kirim'));
  expect(button('Batalkan')).toBeDisabled();
  await advanceTime(1100);
  expect(calls.filter(({ address }) => address.includes('redeem')).map(({ body }) => body)).toEqual([
    dataRewards,
  ]);
  expect(getCurrentRoute()?.name).toBe(route);
});

test('a gallery of which nothing could be read offers one retry, for everything', async () => {
  serve(() => 'unreachable');
  renderRoute('reward', { reward: () => <RewardGallery returns={0} onChoose={() => {}} /> });
  await advanceTime(10);
  const calls = serve(() => [200, { status: 1, data: [] }]);
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  await advanceTime(10);
  expect(calls).toHaveLength(3);
  expect(screen.getByText('Kategori Hadiah')).toBeTruthy();
});

test('a redemption that succeeds under another page leaves no form behind that could send it again', async () => {
  serve(() => [200, { status: 1 }]);
  renderRoute('reward', { KonfirmasiRewards: KonfirmasiPenukaran });
  act(() => navigate('RewardDetail', { detail: { product_id: 1 } }));
  act(() => navigate('KonfirmasiRewards', { type: 'digital', dataRewards }));
  fireEvent.press(button('Kirim'));
  act(() => navigate('Notification'));
  await advanceTime(1100);
  expect(toast()).toBe('Berhasil Redeem Reward');
  expect(stack()).toEqual(['reward', 'Notification']);
});

test('a redemption that succeeds after a step back still ends on the success page', async () => {
  serve(() => [200, { status: 1 }]);
  renderRoute('TukarRewards', { TukarRewards, KonfirmasiRewards: KonfirmasiPenukaran }, { dataRewards });
  fireEvent.press(button('Kirim'));
  fireEvent.press(button('Kirim'));
  act(() => pop());
  expect(getCurrentRoute()?.name).toBe('TukarRewards');
  await advanceTime(1100);
  expect(getCurrentRoute()?.name).toBe('SuksesRedeem');
});

test('nobody is registered for an event without a token, and the button comes back', async () => {
  const calls = serve(() => [200, { status: 1, data: {} }]);
  renderRoute(
    'eventDetail',
    { eventDetail: EventDetail },
    { detail: { data: { id: 1, event_name: 'Webinar' } } },
  );
  fireEvent.press(button('Register Now'));
  fireEvent.press(button('Register Now'));
  await advanceTime(1100);
  expect(calls.map(({ address }) => new URL(address).pathname)).toEqual([
    '/api/registration/generate-api-token',
  ]);
  expect(toast()).toBe('');
  expect(button('Register Now')).toBeEnabled();
});
