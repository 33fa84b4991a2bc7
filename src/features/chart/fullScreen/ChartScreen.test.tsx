import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import type { ChartEvent } from '@/model/chartMessages';
import { lockPortrait } from '@/platform/display/orientation';
import { getCurrentRoute, push, replace } from '@/services/navigation';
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
import { setCurrentSettings } from '@/store/general';
import { setCheckMetaTokenResult, setCurrentActiveAccount } from '@/store/session';
import { createSavedDrawings } from '../saved/drawings';
import ChartScreen from './ChartScreen';

jest.mock('@/platform/display/orientation', () => ({
  lockPortrait: jest.fn(),
  lockLandscape: jest.fn(),
  allowTurning: () => {},
}));
jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.2' }));
const mockPost = jest.fn();
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  const WebView = ({ ref, ...props }: { ref: unknown }) => {
    useImperativeHandle(ref, () => ({ postMessage: mockPost }));
    return createElement('WebView', props);
  };
  return { WebView };
});
jest.useFakeTimers();

/** By the end of the path. Gateway calls have the key "price", or "order" for every other mode. */
let answers: Record<string, Answer | undefined>;
let calls: Received[];
const keyOf = ({ address, body }: Received) => {
  const mode = (body as { mode?: string } | undefined)?.mode;
  if (mode) return mode === 'price' ? mode : 'order';
  return new URL(address).pathname.split('/').at(-1)!;
};
const sent = (key: string) => calls.filter((call) => keyOf(call) === key).map(({ body }) => body);

const setDisplay = (width: number, height: number) => {
  const size = { width, height, scale: 1, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
};
const open = async () => {
  renderRoute('Dashboard', { chartScreen: ChartScreen });
  act(() => push('chartScreen', { symbolId: 'EURUSD' }));
  await advanceTime(0);
};
const frame = () => screen.getByLabelText('Grafik');
const say = async (event: ChartEvent) => {
  fireEvent(frame(), 'message', {
    nativeEvent: { url: frame().props.source.uri, data: JSON.stringify(event) },
  });
  await advanceTime(0);
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  jest.clearAllMocks();
  setDisplay(360, 640);
  resetApp();
  await signedIn();
  store.dispatch(
    setCurrentActiveAccount({ id: '800101', server: 'QIVA-Demo', is_demo_account: true, lot: 0.1 }),
  );
  store.dispatch(setCheckMetaTokenResult(true));
  store.dispatch(setCurrentSettings({ one_click_trading: true }));
  answers = {
    'personalize-drawing': done({ value: '[{"id":"a"}]' }),
    price: done([{ symbol: 'EURUSD', bid: '1.08500', ask: '1.08512' }]),
    order: done({ error: '0', detail: [{ ticket: 7 }] }),
  };
  calls = serve((_path, call) => answers[keyOf(call)] ?? done({}));
});

it('restores the saved drawings and saves every change', async () => {
  await open();
  expect(frame().props.source.headers).toEqual({ token: 'access', metaserver: 'QIVA-Demo' });
  fireEvent(frame(), 'load');
  await say({ event: 'undo_redo_state_changed' });
  expect(mockPost.mock.calls.flat()).toEqual([
    JSON.stringify({ event: 'load_chart', payload: '[{"id":"a"}]' }),
    'request_chart',
  ]);
  await say({ event: 'chart_retrieved', payload: [], timestamp: 5 });
  expect(sent('personalize-drawing-save')).toEqual([
    { account_mode: 'DEMO', account: '800101', symbol: 'EURUSD', value: '[]', timestamp: 5 },
  ]);
});

it('takes over what the chart underneath reports while it loads, and goes on saving', async () => {
  const underneath = createSavedDrawings('EURUSD');
  await underneath.getChartData();
  await open();
  underneath.change([{ id: 'late' }]);
  fireEvent(frame(), 'load');
  expect(mockPost).toHaveBeenCalledWith(JSON.stringify({ event: 'load_chart', payload: '[{"id":"late"}]' }));
  await say({ event: 'chart_retrieved', payload: [], timestamp: 5 });
  expect(sent('personalize-drawing-save')).toMatchObject([{ value: '[]' }]);
});

it('saves nothing over drawings that it could not read', async () => {
  answers['personalize-drawing'] = 'unreachable';
  await open();
  await say({ event: 'chart_retrieved', payload: [{ id: 'b' }], timestamp: 5 });
  expect(sent('personalize-drawing-save')).toEqual([]);
});

it('sends one order for two taps, and opens its result', async () => {
  await open();
  fireEvent.changeText(screen.getByLabelText('Lot'), '.5');
  press('Buy');
  press('Sell');
  await advanceTime(100);
  expect(sent('order')).toEqual([expect.objectContaining({ 'data[0][lot]': 0.5 })]);
  expect(getCurrentRoute()).toMatchObject({ name: 'SuksesOpenOrder', params: { mode: 'buy' } });
  expect(store.getState().generalReducer.openOrder).toMatchObject({ ticket: 7, cmd: 'buy' });
});

it.each<Answer>(['unreachable', done([]), [400, { errors: 'Server sibuk' }]])(
  'tells once of a quote that is %j, and sends nothing',
  async (answer) => {
    answers.price = answer;
    await open();
    press('Sell');
    await advanceTime(100);
    expect(sent('order')).toEqual([]);
    expect(store.getState().generalReducer).toMatchObject({
      toastController: { message: expect.stringMatching(/Order tidak dikirim/) },
      alertBottomSheet: { visible: false },
    });
    expect(screen.getByRole('button', { name: 'Sell' })).toBeEnabled();
  },
);

it('stays in landscape for another product, and turns back before it leaves', async () => {
  setDisplay(640, 360);
  await open();
  act(() => replace('chartScreen', { symbolId: 'XAUUSD' }));
  await advanceTime(0);
  expect(lockPortrait).not.toHaveBeenCalled();

  press('Kembali');
  expect(lockPortrait).toHaveBeenCalled();
  expect(getCurrentRoute()?.name).toBe('chartScreen');
  await advanceTime(500);
  expect(getCurrentRoute()?.name).toBe('Dashboard');
});
