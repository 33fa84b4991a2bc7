import { fireEvent, screen } from '@testing-library/react-native';
import { advanceTime, type Answer, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { SymbolNews } from './SymbolNews';

jest.mock('@/ui/html/Html', () => ({ Html: () => null }));

const Tab = () => <SymbolNews params={{ productSymbol: 'XAUUSD' }} toChart={() => {}} />;

const data = [{ id: 1, title: 'x'.repeat(60), highlight_type_name: 'Breaking News' }];

/** Answers the first request with `first`, and all others with a page of news. */
const open = async (first: Answer) => {
  jest.useFakeTimers();
  resetApp();
  await signedIn();
  const calls = serve(() => (calls.length === 1 ? first : [200, { status: 1, data, totalCount: 1 }]));
  renderRoute('symbolDetail', { symbolDetail: Tab });
  await advanceTime(10);
  return calls;
};

it('reads the first page again a second after the connection was lost, without an alert', async () => {
  const calls = await open('unreachable');
  expect(screen.getByLabelText('Memuat')).toBeTruthy();
  expect(store.getState().generalReducer.alertBottomSheet.visible).toBe(false);
  await advanceTime(1000);
  await advanceTime(3000);
  expect(calls).toHaveLength(2);
  expect(screen.getByText(`${'x'.repeat(60)}...`)).toBeTruthy();
  expect(screen.getByText('Berita Terkini')).toBeTruthy();
});

it.each([400, 429])('asks again after a %i only when the user wants it', async (status) => {
  const calls = await open([status, { status: 0 }]);
  await advanceTime(5000);
  expect(calls).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  await advanceTime(10);
  expect(screen.getByText(`${'x'.repeat(60)}...`)).toBeTruthy();
});
