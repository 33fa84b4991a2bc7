import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { trackEvent, trackMixpanelPage } from '@/services/analytics';
import { leaveSession } from '@/services/storedSession/end';
import { advanceTime, resetApp } from '@/services/testing';
import { store } from '@/store';
import { openTutorialScreen, openVideoAgreeBottomSheet, openVideoConfirmBottomSheet } from '@/store/general';
import { getCurrentPopupStatus } from '@/store/overlays';
import { setCurrentActiveAccount } from '@/store/session';
import { currentSizes } from '@/ui/sizes';
import { homeScrollToElem } from '@/ui/tours';
import { TutorialScreen } from './TutorialScreen';
import { VideoAgreeBottomSheet, VideoConfirmBottomSheet } from './VideoPrompts';

jest.mock('@/platform/views/Video', () => ({ Video: () => null }));
jest.mock('@/ui/tours', () => ({ ...jest.requireActual('@/ui/tours'), homeScrollToElem: jest.fn() }));
jest.useFakeTimers();

const { hp } = currentSizes();

type Request = Parameters<typeof openTutorialScreen>;

const open = (...request: Request) => act(async () => store.dispatch(openTutorialScreen(...request)));
const press = async (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const next = async () => {
  await press('Lanjut');
  await advanceTime(200);
  await advanceTime(500);
};
const pages = () => jest.mocked(trackMixpanelPage).mock.calls.map(([page]) => page);
const finished = () => store.getState().authorizationReducer.completedTutorial;

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  await render(
    <Provider store={store}>
      <TutorialScreen />
      <VideoConfirmBottomSheet />
      <VideoAgreeBottomSheet />
    </Provider>,
  );
});

test('the dots and the report move at once, the text and the buttons half a second later', async () => {
  await open('ORDER_TOUR');
  await press('Lanjut');
  await press('Lanjut');
  expect(screen.getByLabelText('Langkah 2 dari 2')).toBeTruthy();
  expect(screen.queryByRole('heading')).toBeNull();
  await advanceTime(500);
  expect(screen.getByText('Ingin mengelola transaksi Anda?')).toBeTruthy();
  expect(screen.queryByText('Lewati')).toBeNull();
  await press('Kembali');
  await advanceTime(500);
  await press('Lewati');
  expect(pages()).toEqual(['Onboarding Order 1', 'Onboarding Order 2', 'Onboarding Order 1']);
  expect(finished()).toEqual(['ORDER_TOUR']);
  expect(screen.toJSON()).toBeNull();
});

test('a repeated request keeps the step, another tour starts at its first, an unknown one draws nothing', async () => {
  await open('TRADE_TOUR');
  await next();
  await next();
  await open('TRADE_TOUR');
  expect(screen.getByText('Tick Chart')).toBeTruthy();
  await open('ORDER_TOUR');
  expect(screen.getByText('Daftar seluruh transaksi Anda')).toBeTruthy();
  await open('E_WALLET_TOUR');
  expect(screen.toJSON()).toBeNull();
  expect(finished()).toEqual([]);
});

const [PRODUCT, RANGE, SENTIMENT] = [
  'PRODUCT_DETAIL_TOUR',
  'PRODUCT_DETAIL_TOUR_ARD',
  'PRODUCT_DETAIL_TOUR_SENTIMENT',
] as const;

test.each<[Request, number, string, string, string[]]>([
  [[PRODUCT], 0, 'Lewati', 'Product Detail Overview 1', [RANGE, PRODUCT]],
  [[PRODUCT], 2, 'Selesai', 'Product Detail Overview 1', [RANGE, SENTIMENT, PRODUCT]],
  [[PRODUCT, true], 0, 'Mengerti', 'Sentiment', [RANGE, PRODUCT, SENTIMENT]],
  [[PRODUCT, false, false, true], 0, 'Selesai', 'Average Daily Range', [RANGE, PRODUCT]],
  [['DEPOSIT_TOUR'], 0, 'Lewati', 'Deposit 1', ['DEPOSIT_TOUR']],
  [['DEPOSIT_TOUR'], 1, 'Lewati', 'Deposit 1', ['E_WALLET_TOUR', 'DEPOSIT_TOUR']],
  [['DEPOSIT_TOUR', false, true], 0, 'Selesai', 'Deposit E-Wallet', ['E_WALLET_TOUR', 'DEPOSIT_TOUR']],
])('%j, left after %p steps by %p, marks what was seen', async (request, steps, button, page, marks) => {
  await open(...request);
  for (let step = 0; step < steps; step++) await next();
  await press(button);
  expect(pages()[0]).toBe(`Onboarding ${page}`);
  expect(finished()).toEqual(marks);
});

test.each([
  ['no account yet', { isFakeAccount: true }, true],
  ['a demo account', { is_demo_account: true }, true],
  ['a live account', {}, false],
])('a client with %s reads about that account', async (_, account, isDemo) => {
  store.dispatch(setCurrentActiveAccount(account));
  await open('HOME_TUTORIAL');
  expect(screen.queryByText(/Ubah Demo Balance/) !== null).toBe(isDemo);
});

test('the Home tour scrolls to its sections, and to the top at its start and end', async () => {
  await open('HOME_TUTORIAL');
  for (let step = 1; step < 6; step++) await next();
  await press('Selesai');
  const toTop = ['homeMenu', 'homeScroll', hp(-300)];
  expect(jest.mocked(homeScrollToElem).mock.calls).toEqual([
    toTop,
    ['homeMenu'],
    ['signalSlider'],
    ['topMover'],
    toTop,
  ]);
});

test('in a window of another size, the page scrolls to its step again', async () => {
  await open('ACCOUNT_INFO_TUTORIAL');
  await next();
  jest.mocked(homeScrollToElem).mockClear();
  const layout = { width: 300, height: 500 };
  await act(async () =>
    fireEvent(screen.getByLabelText('Tur Aplikasi'), 'layout', { nativeEvent: { layout } }),
  );
  expect(homeScrollToElem).toHaveBeenCalledWith('claBtn', 'accountScroll', -hp(100));
});

test('the video offer leads to the video, or marks it as seen and makes the notice due', async () => {
  const redirectVideoLogic = jest.fn();
  for (const answer of ['Oke, saya mau lihat caranya', 'Tidak perlu. Saya sudah paham.']) {
    expect(getCurrentPopupStatus()).toBe('hidden');
    await act(async () => store.dispatch(openVideoConfirmBottomSheet({ redirectVideoLogic })));
    await press(answer);
  }
  expect(redirectVideoLogic).toHaveBeenCalledTimes(1);
  expect(pages()).toEqual(['Postlogin Video']);
  expect(jest.mocked(trackEvent).mock.calls).toEqual([['IntroVidYes'], ['IntroVidNo']]);
  expect(getCurrentPopupStatus()).toBe('willshow');
  expect(store.getState().generalReducer.viewSignupVideo).toBe(true);
});

test('the end of a session closes the prompts and the tour, and records nothing', async () => {
  await open('HOME_TUTORIAL');
  await act(async () => {
    store.dispatch(openVideoConfirmBottomSheet({}));
    store.dispatch(openVideoAgreeBottomSheet({ understandCallback: () => {} }));
  });
  await act(async () => void leaveSession());
  expect(screen.toJSON()).toBeNull();
  expect(finished()).toEqual([]);
});
