import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { advanceTime, type Answer, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setInLoginSession } from '@/store/session';
import { RootHandler } from './RootHandler';

const STATUS = '/v3/client-pin/status';
const VALIDATION = '/v3/auth/tokenvalidate';
let statusAnswer: Answer;
/** Seconds from now until the session expires, as the server tells it. */
let left: number;

const now = () => Math.floor(Date.now() / 1000);
const answer = (path: string): Answer =>
  path === STATUS ? statusAnswer : [200, { status: 1, data: { expires_at: now() + left } }];
const comeBack = async () => {
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  await advanceTime(0);
};

const beInSession = (yes: boolean) => act(() => store.dispatch(setInLoginSession(yes)));

let calls: ReturnType<typeof serve>;
const asked = () => calls.splice(0).map(({ address }) => new URL(address).pathname.replace('/api', ''));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockClear();
  resetApp();
  await signedIn();
  store.dispatch(setInLoginSession(true));
  statusAnswer = [200, { status: 1 }];
  calls = serve(answer);
  render(
    <Provider store={store}>
      <RootHandler />
    </Provider>,
  );
});

it('learns of the expiry when the user comes back, and asks while it is near', async () => {
  left = 310;
  await advanceTime(60_000);
  expect(asked()).toEqual([]);
  await comeBack();
  expect(asked()).toEqual([VALIDATION]);
  await advanceTime(10_000);
  expect(asked()).toEqual([]);
  left = 3600;
  await advanceTime(5000);
  expect(asked()).toEqual([STATUS, VALIDATION]);
  await advanceTime(60_000);
  expect(asked()).toEqual([]);
});

it.each<Answer>(['unreachable', [400]])('goes on after a failed question (%j)', async (failure) => {
  left = 60;
  statusAnswer = failure;
  await comeBack();
  await advanceTime(5000);
  await advanceTime(5000);
  expect(asked()).toEqual([VALIDATION, STATUS, STATUS]);
});

it('shows nothing when the validation is refused', async () => {
  serve(() => [400, { errors: { message: { id: 'Ditolak' } } }]);
  await comeBack();
  expect(store.getState().generalReducer.alertBottomSheet.visible).toBe(false);
});

it('knows nothing of a former session', async () => {
  left = 60;
  await comeBack();
  asked();
  for (const isSignedIn of [false, true]) {
    beInSession(isSignedIn);
    await advanceTime(20_000);
    expect(asked()).toEqual([]);
  }
});
