import { screen } from '@testing-library/react-native';
import { pass, serve, signedIn, standOn, startAnew } from '@/services/testing';
import { SymbolNews } from './SymbolNews';

jest.mock('@/platform/secrets');
jest.mock('@/services/analytics');
jest.mock('@/ui/Html', () => ({ Html: () => null }));

const Tab = () => <SymbolNews params={{ productSymbol: 'XAUUSD' }} toChart={() => {}} />;

test('a failed first page is read again after a second', async () => {
  jest.useFakeTimers();
  startAnew();
  await signedIn();
  const data = [{ id: 1, title: 'x'.repeat(60), highlight_type_name: 'Breaking News' }];
  const calls = serve(() => (calls.length === 1 ? 'unreachable' : [200, { status: 1, data, totalCount: 1 }]));
  standOn('symbolDetail', { symbolDetail: Tab });
  await pass(10);
  expect(screen.getByLabelText('Memuat')).toBeTruthy();
  await pass(1000);
  await pass(3000);
  expect(calls).toHaveLength(2);
  expect(screen.getByText(`${'x'.repeat(60)}...`)).toBeTruthy();
  expect(screen.getByText('Berita Terkini')).toBeTruthy();
});
