import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { ProductRecord } from '@/model/market';
import type { EconomicEvent } from '@/model/signals';
import { trackMixpanelPage } from '@/services/analytics';
import { navigationRef, pop, push } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  done,
  type Received,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { setRefreshSignalToken } from '@/store/general';
import {
  setAvailableProducts,
  setCheckMetaTokenResult,
  setCurrentActiveAccount,
  setTradeableSymbol,
} from '@/store/session';
import { EventCard } from './calendar/EventCard';
import { rangeOf } from './calendar/filters';
import { CalendarTab } from './shared/CalendarTab';
import { HomeBestPerformingSignal } from './shared/HomeBestPerformingSignal';
import { HomeSignal } from './shared/HomeSignal';
import { HomeTopMovers } from './shared/HomeTopMovers';
import { useHomeSignals } from './shared/useHomeSignals';
import SignalScreen from './SignalScreen';
import TopMoverScreen from './TopMoverScreen';
import TopVolume from './TopVolume';

jest.useFakeTimers();

const SIGNALS = 'trading-signals/list';
const BEST = 'signal-performance/best-performing';
const PERFORMANCE = 'signal-performance/list';
const MOVERS = 'top-movers/list';
const TRENDING = 'top/trending';
const EVENTS = 'trading-tool/economic-event';
const PROMPT = 'Tap untuk melihat signal terbaru';

const gold = {
  product: 'Gold',
  product_name: 'Gold',
  product_symbol: 'XAU',
  symbols: ['XAUUSD', 'XAUUSD.m'],
};
const signal = {
  ...gold,
  symbol: gold.symbols,
  period: '2026-03-05 07:05:00',
  period_id: 4,
  article_id: 9,
  potential: 'BUY',
};
const mover = { symbol: 'XAUUSD.m', product_name: 'Gold', poin_direction: 'up', poin_percent: 1.25 };

let answers: Record<string, Answer | Promise<Answer>>;
let calls: Received[];
const keyOf = ({ address }: Received) => new URL(address).pathname.split('/').slice(-2).join('/');
const queries = (key: string) =>
  calls
    .filter((call) => keyOf(call) === key)
    .map(({ address }) => decodeURIComponent(new URL(address).search));

const open = async (Page: ComponentType, params?: object) => {
  renderRoute('SignalScreen', { SignalScreen: Page }, params);
  await advanceTime(0);
};
const press = async (text: string | RegExp) => {
  fireEvent.press(screen.getAllByText(text)[0]!);
  await advanceTime(0);
};
const announce = () => act(() => void store.dispatch(setRefreshSignalToken()));

beforeEach(async () => {
  jest.clearAllMocks();
  jest.setSystemTime(new Date(2028, 1, 6, 12));
  resetApp();
  await signedIn();
  store.dispatch(setCurrentActiveAccount({ id: '800101', server: 'Demo' }));
  store.dispatch(setCheckMetaTokenResult(true));
  store.dispatch(setAvailableProducts([gold as ProductRecord]));
  store.dispatch(setTradeableSymbol(['XAUUSD.m']));
  answers = { [SIGNALS]: done([signal]), [MOVERS]: done([mover]) };
  calls = serve((_path, call) => answers[keyOf(call)] ?? done([]));
});

describe('on Home', () => {
  const Sections = () => {
    const signals = useHomeSignals();
    return (
      <>
        <HomeSignal signals={signals} />
        <HomeBestPerformingSignal signals={signals} />
        <HomeTopMovers />
      </>
    );
  };

  it('shows six signals, and opens even an expired one on its first tradeable symbol', async () => {
    answers[SIGNALS] = done([{ ...signal, is_expired: true }, ...Array(9).fill(signal)]);
    await open(Sections);
    expect(screen.getAllByText('07:05 WIB')).toHaveLength(6);
    expect(screen.queryByText(/Performa Signal/)).toBeNull();
    await press('Expired');
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      symbolId: 'XAUUSD.m',
      productSymbol: 'XAU',
      period_id: 4,
      isExpiredSignal: true,
      activeTabIndex: 1,
    });
  });

  it('keeps the other sections when the signals fail, and reads them again on request', async () => {
    answers[SIGNALS] = 'unreachable';
    answers[BEST] = done([
      { ...signal, source: 'Signal Centre', avg_profit: -12.5 },
      { ...signal, source: 'Autochartist', avg_profit: 0 },
      { ...signal, source: 'Trading Central' },
    ]);
    await open(Sections);
    const [first, unknown, last] = screen.getAllByTestId('best-signal');
    expect(first).toHaveTextContent(/Autochartist.*\$0$/);
    expect(unknown).toHaveTextContent(/Trading Central.*\d--$/);
    expect(last).toHaveTextContent(/Signal Centre.*-\$12.5$/);
    expect(screen.getByTestId('mover')).toHaveTextContent(/\+1.25%.*--.*Market Tutup/);
    answers[SIGNALS] = done([signal]);
    await press('Coba Lagi');
    expect(screen.getByText('Potensi Buy')).toBeVisible();
  });

  it('stops waiting for a server that never answers', async () => {
    answers = { [SIGNALS]: 'silent', [BEST]: 'silent', [MOVERS]: 'silent' };
    await open(Sections);
    await advanceTime(60_000);
    expect(screen.getAllByText('Coba Lagi')).toHaveLength(3);
  });

  it('reloads once for two announcements, and has its cards back when that fails', async () => {
    await open(Sections);
    announce();
    announce();
    answers[SIGNALS] = [429];
    await press(PROMPT);
    expect(queries(SIGNALS)).toHaveLength(2);
    expect(screen.queryByText(PROMPT)).toBeNull();
    expect(screen.getByText('Potensi Buy')).toBeVisible();
  });
});

describe('the signal screen', () => {
  it('drops the late reply for a source that has been left', async () => {
    await open(SignalScreen);
    let answer!: (late: Answer) => void;
    answers[SIGNALS] = new Promise((resolve) => (answer = resolve));
    await press('Autochartist');
    answers[SIGNALS] = done([{ ...signal, potential: 'SELL' }]);
    await press('Signal Centre');
    answer(done([signal]));
    await advanceTime(0);
    expect(queries(SIGNALS)).toEqual(['?source_id=', '?source_id=2', '?source_id=4']);
    expect(screen.getByText('Potensi Sell')).toBeVisible();
    expect(screen.queryByText('Potensi Buy')).toBeNull();
  });

  it('offers new signals only when they were announced on the list tab', async () => {
    await open(SignalScreen);
    await press(/Performa Signal/);
    announce();
    await press('Semua Signal');
    expect(screen.queryByText(PROMPT)).toBeNull();
    announce();
    answers[SIGNALS] = done([{ ...signal, potential: 'SELL' }]);
    await press(PROMPT);
    expect(screen.getByText('Potensi Sell')).toBeVisible();
  });

  it('sorts the performance, keeps the choices across tabs, and ends its loader after a failure', async () => {
    answers[PERFORMANCE] = done([
      { symbol: 'XAUUSD', total_trade: 3, profit_signal_percentage: 66.7, avg_profit: -1.5 },
    ]);
    await open(SignalScreen, { activeTabIndex: 1, source: 'performaSignal' });
    await advanceTime(500);
    await advanceTime(0);
    expect(screen.getByTestId('performance')).toHaveTextContent('366%-$1.50');
    await press('Autochartist');
    expect(trackMixpanelPage).toHaveBeenLastCalledWith('Signal Performance Signal', {
      'Performance Period': '7 days',
      'Performance Source': 'Autochartist',
      Source: 'Performa Signal Homepage',
    });
    await press('Total Trades');
    await press('Semua Signal');
    await press(/Performa Signal/);
    expect(queries(PERFORMANCE).at(-1)).toBe('?page=1&interval=7&order=total_trade asc&source_id=2');

    const isCovered = () => store.getState().generalReducer.screenLoader.visible;
    answers[PERFORMANCE] = 'unreachable';
    fireEvent.press(screen.getByText('Total Trades'));
    expect(isCovered()).toBe(true);
    await advanceTime(0);
    expect(queries(PERFORMANCE).at(-1)).toContain('total_trade desc');
    expect(isCovered()).toBe(false);
    expect(screen.getByText('Coba Lagi')).toBeVisible();
  });
});

it('reloads the top movers at every press and every half hour', async () => {
  await open(TopMoverScreen);
  await press('Top Bearish');
  await press('Top Bearish');
  await advanceTime(30 * 60_000);
  const query = (type: string) => `?type=${type}&symbol[]=XAUUSD.m&server=Demo&limit=10`;
  expect(queries(MOVERS)).toEqual(['up', 'down', 'down', 'down'].map(query));
});

it('asks for the prices of the trending products, reads them again on return, and opens a tradeable symbol', async () => {
  answers[TRENDING] = done([{ product_code: 'XAUUSD', market_status: 'open', open_position_ratio: {} }]);
  await open(TopVolume);
  await advanceTime(1000);
  expect(calls.at(-1)?.body).toMatchObject({ mode: 'price', symbol: 'XAUUSD.m' });
  act(() => push('News'));
  act(() => pop());
  await advanceTime(0);
  expect(queries(TRENDING)).toHaveLength(2);
  await press('Sell 0%');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    symbolId: 'XAUUSD.m',
    mixpanelPageSource: 'Top Volume',
  });
});

describe('the calendar', () => {
  const Calendar = () => <CalendarTab symbol="XAU" />;
  const pick = async (name: RegExp, date: Date) => {
    await press(name);
    act(() => store.getState().generalReducer.datepickerBottomSheet.stateCallback(date));
  };

  it.each([
    [1, '02-07', '02-07'],
    [2, '02-07', '02-12'],
    [3, '02-06', '02-13'],
    [4, '02-14', '02-20'],
    [5, '02-01', '02-29'],
  ])('on a Sunday of a leap year, period %i runs from %s to %s', (id, from, to) => {
    expect(rangeOf(id)).toEqual({ from: `2028-${from}`, to: `2028-${to}` });
  });

  it('shows an event without a date', () => {
    render(<EventCard event={{ level: 'high', title: 'GDP' } as EconomicEvent} />);
    expect(screen.getAllByText('-').length).toBeGreaterThan(1);
  });

  it('sends the levels in the order of ticking, for the days as they are by then', async () => {
    await open(Calendar);
    jest.setSystemTime(new Date(2028, 1, 7, 1));
    await press('Semua Impact');
    await press('Semua');
    expect(screen.getByTestId('btn_filter')).toBeDisabled();
    await press('Low Impact');
    await press('High Impact');
    fireEvent.press(screen.getByTestId('btn_filter'));
    await advanceTime(0);
    expect(screen.getByText('Low & High')).toBeVisible();
    expect(queries(EVENTS).at(-1)).toBe(
      '?symbol=XAU&start_date=2028-02-07&end_date=2028-02-14&level[]=low&level[]=high&page=1',
    );
  });

  it('never sends a start after the end, not when the sheet is dismissed either', async () => {
    await open(Calendar);
    await press('7 hari ke depan');
    await press('Pilih tanggal sendiri');
    await pick(/Akhir/, new Date(2028, 1, 9));
    fireEvent.press(screen.getByTestId('btn_filter'));
    await press('06 Feb 2028 - 09 Feb 2028');
    await pick(/Awal/, new Date(2028, 1, 20));
    expect(screen.getByText('Tanggal awal harus lebih dahulu dari tanggal akhir')).toBeOnTheScreen();
    expect(screen.getByTestId('btn_filter')).toBeDisabled();
    fireEvent.press(screen.getByLabelText('Tutup'));
    await advanceTime(0);
    expect(queries(EVENTS)).toHaveLength(3);
    expect(queries(EVENTS)[2]).toContain('start_date=2028-02-06&end_date=2028-02-09');
  });
});
