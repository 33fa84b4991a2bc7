import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute, type ParamsOf, pop } from '@/services/navigation';
import { advanceTime, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import DetailNews from './DetailNews';
import NewsTab from './NewsTab';

jest.mock('@/ui/html/Html', () => ({ Html: () => null }));

beforeEach(async () => {
  jest.useFakeTimers();
  resetApp();
  await signedIn();
});

test('a search and a filter replace each other', async () => {
  const attributes = {
    article_type_id: { data: [{ name: 'Teknikal' }] },
    filter_list: {
      data: [
        { category_name: 'Forex', symbol_list: ['EURJPY', 'EURUSD'].map((code) => ({ code, name: code })) },
      ],
    },
  };
  const calls = serve((path) => [
    200,
    { status: 1, data: path.endsWith('attributes') ? { attributes } : [] },
  ]);
  renderRoute('News', { News: NewsTab });
  await advanceTime(10);
  for (const text of ['em', 'emas']) fireEvent.changeText(screen.getByPlaceholderText('Cari Berita'), text);
  await advanceTime(500);
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  const { callback, listData = [] } = getCurrentRoute()!.params as ParamsOf<'Filter'>;
  act(() => {
    callback!(listData.flatMap(({ data }) => data ?? []));
    pop();
  });
  await advanceTime(10);
  const queries = calls
    .filter(({ address }) => address.includes('news/list'))
    .map(({ address }) => Object.fromEntries(new URL(address).searchParams));
  expect(queries).toEqual([
    { page: '1' },
    { page: '1', title: 'emas' },
    { page: '1', symbol: 'EURUSD,EURJPY', article_type_name: 'Teknikal' },
  ]);
});

test('one retry brings back the list and the options of its filter', async () => {
  let isOnline = false;
  const attributes = { article_type_id: { data: [{ name: 'Teknikal' }] } };
  serve((path) =>
    isOnline ? [200, { status: 1, data: path.endsWith('attributes') ? { attributes } : [] }] : 'unreachable',
  );
  renderRoute('News', { News: NewsTab });
  await advanceTime(10);
  isOnline = true;
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  await advanceTime(10);
  expect(screen.queryByText('Coba Lagi')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  expect((getCurrentRoute()!.params as ParamsOf<'Filter'>).listData?.[0]?.data).toHaveLength(1);
});

test("a related article shows at once, without the former article's product", async () => {
  const data = { id: 1, title: 'Emas', category_name: 'Komoditi', products: [{ symbol: ['XAUUSD'] }] };
  const related = [
    data,
    { id: 2, title: 'Minyak', category_name: 'Komoditi' },
    { id: 3, title: 'Euro', category_name: 'Forex' },
  ];
  serve((_path, { address }) => (address.endsWith('id=1') ? [200, { status: 1, data, related }] : 'silent'));
  renderRoute('NewsDetail', { NewsDetail: DetailNews }, { id_news: 1 });
  await advanceTime(10);
  expect(screen.getByRole('button', { name: 'Trading Sekarang' })).toBeEnabled();
  fireEvent.press(screen.getByTestId('related'));
  await advanceTime(10);
  expect(screen.getByRole('heading', { name: 'Minyak' })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Trading Sekarang' })).toBeDisabled();
});
