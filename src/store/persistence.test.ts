import { configureStore } from '@reduxjs/toolkit';
import { onBackground } from '@/platform/background';
import { storage } from '@/platform/files/storage';
import { onStorageTaken } from '@/platform/tabs';
import { setThemeChart } from './chart';
import { openVideoAgreeBottomSheet, setCurrentSettings, toggleRefreshCourse } from './general';
import { addActivityLog } from './logSlice';
import { persistStore } from './persistence';
import { rootReducer } from './root';
import { setCurrentActiveAccount, setInLoginSession, setTradeableSymbol, setUser } from './session';

jest.mock('@/platform/background', () => ({ onBackground: jest.fn() }));
jest.mock('@/platform/tabs', () => ({ ownsStorage: () => true, onStorageTaken: jest.fn() }));
const leave = () => jest.mocked(onBackground).mock.calls.forEach(([callback]) => callback());

const create = () =>
  configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

const start = async () => {
  const store = create();
  await persistStore(store);
  return store;
};

const set = jest.spyOn(storage, 'set');
const writesOf = (entry: string) => set.mock.calls.filter(([key]) => key === entry).length;

beforeEach(() => {
  jest.mocked(onBackground).mockClear();
  jest.useFakeTimers();
});
afterEach(async () => {
  jest.useRealTimers();
  await Promise.all(
    ['authorizationReducer', 'generalReducer', 'chartReducer', 'activityLogReducer'].map(storage.remove),
  );
  set.mockClear();
});

it('brings back what is kept, and nothing else', async () => {
  const before = await start();
  before.dispatch(setUser({ personal_info: { name: 'Sari' } }));
  before.dispatch(setInLoginSession(true));
  before.dispatch(setTradeableSymbol(['EURUSD']));
  before.dispatch(setCurrentSettings({ one_click_trading: true }));
  before.dispatch(toggleRefreshCourse());
  before.dispatch(setThemeChart({ account: '700201', theme: 1 }));
  before.dispatch(openVideoAgreeBottomSheet({ understandCallback: () => {} }));
  leave();

  const { authorizationReducer, generalReducer, chartReducer } = (await start()).getState();
  expect(authorizationReducer.user).toEqual({ personal_info: { name: 'Sari' } });
  expect(authorizationReducer).toMatchObject({ inLoginSession: false, tradeableSymbol: [] });
  expect(generalReducer.currentSettings.one_click_trading).toBe(true);
  expect(generalReducer.refreshCourse).toBe(false);
  expect(generalReducer.videoAgreeBottomSheet).toEqual({ popupStatus: 'visible' });
  expect(chartReducer.themeChart).toEqual({ 700201: 1 });
});

it('replaces a stored record whole', async () => {
  await storage.set('authorizationReducer', '{"activeAccount":{"id":"700201"}}');
  expect((await start()).getState().authorizationReducer.activeAccount).toEqual({ id: '700201' });
});

it.each([
  ['cut off', '{"completedTutorial":["HOME_TUTO'],
  ['no record', 'null'],
  [
    'a record of other things',
    '{"completedTutorial":{},"activeAccount":null,"userLanguage":7,"hasStoredPin":"x"}',
  ],
])('starts from the defaults when an entry is %s', async (_name, text) => {
  await storage.set('authorizationReducer', text);
  await storage.set('chartReducer', '{"themeChart":{"700201":1}}');
  const state = (await start()).getState();
  expect(state.authorizationReducer).toEqual(create().getState().authorizationReducer);
  expect(state.chartReducer.themeChart).toEqual({ 700201: 1 });
});

it('starts when the storage can not be read', async () => {
  const get = jest.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
  expect((await start()).getState()).toEqual(create().getState());
  get.mockRestore();
});

it('writes nothing before the stored state is back, which wins over earlier changes', async () => {
  await storage.set('authorizationReducer', '{"hasStoredPin":true,"user":{"personal_info":{"name":"Sari"}}}');
  set.mockClear();
  const store = create();
  const restored = persistStore(store);
  store.dispatch(setUser({ personal_info: { name: 'nobody' } }));
  store.dispatch(setThemeChart({ account: '700201', theme: 1 }));
  jest.advanceTimersByTime(5000);
  expect(set).not.toHaveBeenCalled();
  await restored;
  expect(store.getState().authorizationReducer.user?.personal_info?.name).toBe('Sari');

  leave();
  expect(set.mock.calls).toEqual([['chartReducer', '{"themeChart":{"700201":1}}']]);
});

it('writes a change at once, then once a second while figures tick, and only the entry that changed', async () => {
  const store = await start();
  store.dispatch(setCurrentActiveAccount({ balance: 0 }));
  jest.advanceTimersByTime(1);
  expect(writesOf('authorizationReducer')).toBe(1);
  for (let balance = 1; balance <= 30; balance += 1) {
    store.dispatch(setCurrentActiveAccount({ balance }));
    jest.advanceTimersByTime(100);
  }
  expect(writesOf('authorizationReducer')).toBe(4);
  store.dispatch(setCurrentActiveAccount({ balance: 30 }));
  store.dispatch(setTradeableSymbol(['EURUSD']));
  jest.advanceTimersByTime(1000);
  const settled = set.mock.calls.length;
  jest.advanceTimersByTime(5000);
  expect(set.mock.calls.length).toBe(settled);
  expect(writesOf('generalReducer')).toBe(0);
});

it('writes all again after a sign-in here: another tab may have stored another client’s state', async () => {
  const store = await start();
  store.dispatch(setThemeChart({ account: '700201', theme: 1 }));
  leave();
  await storage.set('chartReducer', '{"themeChart":{"700301":2}}');
  jest.mocked(onStorageTaken).mock.calls.forEach(([listener]) => listener());
  leave();
  expect((await start()).getState().chartReducer.themeChart).toEqual({ 700201: 1 });
});

it('keeps the log', async () => {
  const store = await start();
  store.dispatch(addActivityLog({ act: 'login' } as Parameters<typeof addActivityLog>[0]));
  leave();
  expect((await start()).getState().activityLogReducer.activityLogs).toEqual([{ _id: 1, act: 'login' }]);
});
