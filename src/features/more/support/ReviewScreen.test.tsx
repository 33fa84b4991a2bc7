import { act, fireEvent, screen } from '@testing-library/react-native';
import { requestStoreReview } from '@/platform/linking/storeReview';
import { getCurrentRoute, navigate } from '@/services/navigation';
import { advanceTime, type Answer, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import ReviewScreen from './ReviewScreen';

jest.mock('@/platform/linking/storeReview', () => ({ requestStoreReview: jest.fn(async () => {}) }));
jest.useFakeTimers();

const rate = async (stars: number, answer: Answer) => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
  const calls = serve(() => answer);
  renderRoute('Dashboard', { ReviewScreen });
  act(() => navigate('ReviewScreen'));
  fireEvent.press(screen.getByLabelText(`${stars} bintang`));
  await advanceTime(0);
  return calls;
};

test('four stars go to the store, not to the server', async () => {
  const calls = await rate(4, 'silent');
  expect(requestStoreReview).toHaveBeenCalledTimes(1);
  expect(calls).toEqual([]);
  expect(getCurrentRoute()?.name).not.toBe('ReviewScreen');
});

test.each<[Answer, boolean]>([
  [[200, { status: 1 }], true],
  [[200, { status: 0 }], false],
  ['unreachable', false],
])('three stars are sent once, and after %j the client is thanked: %s', async (answer, isThanked) => {
  const calls = await rate(3, answer);
  const button = screen.getByRole('button', { name: 'KIRIM' });
  fireEvent.press(button);
  fireEvent.press(button);
  await advanceTime(1100);
  expect(calls.map(({ body }) => body)).toMatchObject([{ rating_score: 3, message: '-' }]);
  expect(!!screen.queryByText('Terima kasih atas tanggapan Anda')).toBe(isThanked);
  expect(requestStoreReview).not.toHaveBeenCalled();
});
