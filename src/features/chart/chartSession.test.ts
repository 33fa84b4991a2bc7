import type { ChartEvent } from '@/model/chartMessages';
import { readDirectoryFile, writeDirectoryFile } from '@/platform/files/documents';
import { advanceTime, type Answer, type Received, serve } from '@/services/testing';
import { store } from '@/store';
import { setThemeCharting } from '@/store/overlays';
import { setCurrentActiveAccount, setUser } from '@/store/session';
import { type ChartSession, createChartSession } from './chartSession';
import { createSavedDrawings } from './saved/drawings';
import { timeFrameSelector, writeOverhaulSettings } from './saved/preferences';
import { createPage, startTrader, SYMBOL } from './testing';

jest.mock('@/platform/files/documents');
jest.useFakeTimers();

const RSI = { bottomIndicator: ['RSI'], upperIndicator: [] };
const stored = (value: string): Answer => [200, { status: 1, data: { value } }];

let file: string | null;
let readAnswer: Answer | Promise<Answer>;
let saveAnswer: Answer;
let calls: Received[];
let page: ReturnType<typeof createPage>;
let session: ChartSession;

const saves = () =>
  calls
    .filter(({ address }) => address.endsWith('-save'))
    .map(({ body }) => (body as { value: string }).value);
const report = (payloadDrawing: unknown[]): ChartEvent => ({
  event: 'receive_drawing_indicator',
  payload: { payloadDrawing, payloadIndicator: RSI },
});

const enter = async () => {
  const leave = session.enter();
  await advanceTime(0);
  session.onEvent({ event: 'chart_ready' });
  await advanceTime(1100);
  return async () => {
    leave();
    await advanceTime(0);
  };
};

beforeEach(async () => {
  jest.clearAllTimers();
  await startTrader();
  [file, readAnswer, saveAnswer] = [null, [400], [200, { status: 1 }]];
  jest.mocked(readDirectoryFile).mockImplementation(async () => file);
  jest.mocked(writeDirectoryFile).mockImplementation(async (_name, text) => void (file = text));
  calls = serve((path) =>
    path.endsWith('-save')
      ? saveAnswer
      : path.endsWith('-drawing')
        ? readAnswer
        : [200, { status: 1, data: [] }],
  );
  page = createPage();
  session = createChartSession(SYMBOL);
  session.setFrame(page);
});

it('loads the page with the stored choices, and tells it of later ones by message', async () => {
  setThemeCharting({ account: '700201', theme: 1 });
  writeOverhaulSettings('timeFrame', ['4H']);
  await enter();
  session.onBarChange(8);
  expect(session.state.get().request).toEqual({
    query: `symbol=${SYMBOL}&res=4H&showheader=1&showtoolbar=1&label=EUR%2FUSD&mode=v2&isAllowToLoad=1&is_debug=0&metaserver=mt4&charttype=1&theme=Light`,
    token: 'access',
    metaserver: 'mt4',
  });
  await advanceTime(500);
  expect(page.take()).toEqual(['get_all_indicator', 'change_bar', 'list_order', 'show_all_sltp']);
});

it('restores drawings and indicators before it draws the orders, and ignores the empty page until then', async () => {
  [file, readAnswer] = [JSON.stringify({ 4201: RSI }), stored('["line"]')];
  const leave = await enter();
  expect(page.last('load_chart_v2')).toMatchObject({ payload: { drawing: '["line"]', indicator: RSI } });
  session.onEvent(report([]));
  await advanceTime(2000);
  expect(page.take()).toEqual(['get_all_indicator', 'load_chart_v2']);

  session.onEvent({ event: 'finish_load_chart' });
  expect(page.take()).toEqual(['list_order']);
  await leave();
  expect(saves()).toEqual([]);
});

it('draws the orders and saves drawings on a page that never tells that it has restored the old ones', async () => {
  readAnswer = stored('["line"]');
  await enter();
  await advanceTime(3100);
  expect(page.take()).toEqual(expect.arrayContaining(['load_chart_v2', 'list_order']));
  session.onEvent(report(['line', 'new']));
  await advanceTime(3000);
  expect(saves()).toEqual(['["line","new"]']);
});

it("draws the orders while the drawings' server is slow, and restores what it sends later", async () => {
  let answer = () => {};
  readAnswer = new Promise((resolve) => (answer = () => resolve(stored('["line"]'))));
  await enter();
  await advanceTime(600);
  expect(page.take()).toEqual(['get_all_indicator', 'list_order', 'show_all_sltp']);
  session.onEvent(report([]));
  answer();
  await advanceTime(100);
  expect(page.last('load_chart_v2')).toMatchObject({ payload: { drawing: '["line"]' } });
});

it('fails at once without a connection, and loads when there is one', async () => {
  const network = jest.requireMock('@react-native-community/netinfo');
  network.fetch.mockResolvedValueOnce({ isConnected: false });
  readAnswer = 'unreachable';
  session.enter();
  await advanceTime(0);
  expect(session.state.get()).toMatchObject({ page: 'failed', loads: 0 });
  readAnswer = stored('["line"]');
  const [tell] = network.addEventListener.mock.lastCall;
  for (const isConnected of [false, true]) tell({ isConnected });
  await advanceTime(0);
  expect(session.state.get()).toMatchObject({ page: 'loading', loads: 1 });
  session.onEvent({ event: 'chart_ready' });
  await advanceTime(1100);
  expect(page.last('load_chart_v2')).toMatchObject({ payload: { drawing: '["line"]' } });
});

it('takes stored texts that are no JSON for empty', async () => {
  [file, readAnswer] = ['{oops', stored('[oops')];
  await enter();
  expect(page.take()).toEqual(['get_all_indicator']);
});

it('saves changed drawings on leaving, and again until a save has been answered', async () => {
  let leave = await enter();
  session.onEvent(report(['line']));
  saveAnswer = 'unreachable';
  await leave();
  saveAnswer = [200, { status: 1 }];
  for (let visit = 0; visit < 2; visit++) {
    leave = await enter();
    await leave();
  }
  expect(saves()).toEqual(['["line"]', '["line"]']);
});

it('saves the drawings once they have rested, without waiting for the user to leave', async () => {
  await enter();
  session.onEvent(report(['line']));
  await advanceTime(2000);
  session.onEvent(report(['moved']));
  await advanceTime(3000);
  expect(saves()).toEqual(['["moved"]']);
});

it("saves nothing over drawings that it couldn't read", async () => {
  readAnswer = 'unreachable';
  const leave = await enter();
  session.onEvent(report(['line']));
  await leave();
  expect(saves()).toEqual([]);
});

describe('beneath another chart of the symbol', () => {
  const drawAbove = async () => {
    const above = createSavedDrawings(SYMBOL);
    await above.getChartData();
    above.change(['newer']);
    await above.sendDrawingData();
  };
  const returnAndRestore = async () => {
    session.onFocusChange(true);
    await advanceTime(0);
    expect(session.state.get()).toMatchObject({ page: 'loading', loads: 2 });
    session.onEvent({ event: 'chart_ready' });
    await advanceTime(1100);
  };

  it('shows what was drawn there, and never saves its older drawings over it', async () => {
    const leave = await enter();
    session.onEvent(report(['older']));
    saveAnswer = 'unreachable';
    await advanceTime(3000);
    saveAnswer = [200, { status: 1 }];
    await drawAbove();
    session.onFocusChange(false);
    await returnAndRestore();
    expect(page.last('load_chart_v2')).toMatchObject({ payload: { drawing: '["newer"]' } });
    await leave();
    expect(saves()).toEqual(['["older"]', '["newer"]']);
  });

  it('shows them too when its tab is entered again', async () => {
    const leave = await enter();
    await leave();
    await drawAbove();
    await enter();
    expect(page.last('load_chart_v2')).toMatchObject({ payload: { drawing: '["newer"]' } });
  });

  it('takes over its indicators, and stays loaded when nothing has changed', async () => {
    await enter();
    session.onFocusChange(true);
    await advanceTime(0);
    expect(session.state.get().page).toBe('ready');
    file = JSON.stringify({ 4201: RSI });
    await returnAndRestore();
    expect(page.last('load_chart_v2')).toMatchObject({ payload: { indicator: RSI } });
  });
});

it('files indicators under the account that the chart was opened for, beside those of others', async () => {
  file = '{"9":["other"]}';
  await enter();
  store.dispatch(setCurrentActiveAccount({ id: '700202', live_id: 9, usergroup: 'live' }));
  session.onEvent({ event: 'receive_indicator', payload: RSI });
  await advanceTime(0);
  expect(JSON.parse(file)).toEqual({ 9: ['other'], 4201: RSI });
});

it("counts the user's drawings as shapes, and not the page's order tools", async () => {
  await enter();
  const draw = (tool: string, id: string) => {
    session.onEvent({ event: 'create_drawing', data: tool });
    session.onEvent({ event: 'create_drawing_id', data: id });
    return session.state.get().hasShapes;
  };
  expect([draw('LineToolOrder', 'a'), draw('segment', 'b')]).toEqual([false, true]);
  session.onEvent({ event: 'remove_drawing_id', data: 'b' });
  expect(session.state.get().hasShapes).toBe(false);
});

it('keeps preferences apart for users and live accounts, and together for demo accounts', () => {
  const become = (user_id: number, account: object) => {
    store.dispatch(setUser({ personal_info: { user_id }, demo_accounts: [{ demo_id: 1 }] as never }));
    store.dispatch(setCurrentActiveAccount(account));
    return timeFrameSelector(store.getState());
  };
  const demo = (id: string) => ({ id, usergroup: 'demo', is_demo_account: true });
  become(1, demo('a'));
  writeOverhaulSettings('timeFrame', ['1D']);
  expect(become(1, { id: 'c', live_id: 5, usergroup: 'live', is_demo_account: false })).toBe('30');
  writeOverhaulSettings('timeFrame', ['5']);
  expect([become(2, demo('a')), become(1, demo('b'))]).toEqual(['30', '1D']);
});
