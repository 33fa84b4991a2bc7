import { act, fireEvent, screen } from '@testing-library/react-native';
import { sensor } from '@/platform/security/__mocks__/sensor';
import { CONNECTION_TEXT } from '@/pure/replies';
import { getCurrentRoute, navigate, type ParamsOf, pop } from '@/services/navigation';
import { getPinFromLocal, storePinToLocal } from '@/services/session';
import { userAuthorize } from '@/services/session/signIn/authorize';
import {
  advanceTime,
  type Answer,
  done,
  general,
  renderRoute,
  resetApp,
  serve,
  session,
  signedIn,
  stack,
  toast,
} from '@/services/testing';
import { store } from '@/store';
import { setCurrentSettings } from '@/store/general';
import { setHasBiometricSignature, setInLoginSession } from '@/store/session';
import PinRegistration from './PinRegistration';

jest.mock('@/platform/security/biometrics');
jest.mock('@/services/session/secrets/serverKey', () => ({
  encrypRSA: async (text: string) => text,
  handlePublicKey: async () => {},
}));
jest.mock('@/services/session/signIn/authorize');
jest.useFakeTimers();

const open = (params?: ParamsOf<'pinRegistration'>) =>
  renderRoute('pinRegistration', { pinRegistration: PinRegistration }, params);

const type = async (digits: string) => {
  for (const digit of digits) fireEvent.press(screen.getByRole('button', { name: digit }));
  await advanceTime(300);
};
const erase = () => fireEvent.press(screen.getByRole('button', { name: 'Hapus' }));
const count = () => screen.getByRole('progressbar').props['aria-valuenow'];
const page = () => getCurrentRoute();
const refusal = (id: string, redirect_to?: string) => ({ errors: { message: { id }, redirect_to } });

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(userAuthorize).mockReset();
  resetApp();
  sensor.type = undefined;
  await signedIn();
});

test('sends the PIN with the sixth digit, and again when that is typed again', async () => {
  jest.mocked(userAuthorize).mockRejectedValue('no connection');
  open();
  erase();
  await type('1234567');
  expect(count()).toBe(6);
  erase();
  expect(count()).toBe(5);
  await type('8');
  expect(jest.mocked(userAuthorize).mock.calls).toEqual([
    [{ mode: 'pin', pin: '123456' }],
    [{ mode: 'pin', pin: '123458' }],
  ]);
});

const WRONG = 'PIN yang Anda masukkan salah. Silakan coba lagi.';
test.each([
  [
    'a wrong PIN',
    { status: 400, data: refusal(WRONG) },
    'PIN yang Anda masukkan salah. Silakan \ncoba lagi.',
    0,
  ],
  ['another refusal', { status: 400, data: refusal('Akun terkunci.') }, 'Akun terkunci.', 6],
  ['no answer', 'Network request failed', CONNECTION_TEXT, 6],
  ['a gateway’s failure', { status: 502 }, CONNECTION_TEXT, 6],
  ['what a notice tells already', { isShown: true }, '', 6],
])('after %s the next digit begins anew', async (_case, failure, text, left) => {
  jest.mocked(userAuthorize).mockRejectedValue(failure);
  open();
  await type('123456');
  expect(toast()).toBe(text);
  expect(count()).toBe(6);
  await advanceTime(500);
  expect(count()).toBe(left);
  expect(general().screenLoader.visible).toBe(false);
  await type('9');
  expect(count()).toBe(1);
});

test('a double tap on the sixth digit begins no new PIN, however soon that one fails', async () => {
  jest.mocked(userAuthorize).mockRejectedValue('no connection');
  open();
  for (const digit of '1234566') {
    fireEvent.press(screen.getByRole('button', { name: digit }));
    await advanceTime(100);
  }
  expect(count()).toBe(6);
});

test.each([
  ['LOGIN_INPUT_PASSWORD_PAGE', 'forgotPin'],
  ['LOGIN_PAGE', 'Login'],
  ['SETTING_PIN_PAGE', 'Login'],
  ['ELSEWHERE', 'pinRegistration'],
])('a refusal with %s leads to %s', async (redirect, next) => {
  jest.mocked(userAuthorize).mockRejectedValue({ status: 400, data: refusal('Ditolak', redirect) });
  open();
  await type('123456');
  expect(page()?.name).toBe(next);
});

describe('a new PIN', () => {
  const refuse: Answer = [400, refusal('PIN terlalu mudah.')];

  test.each([
    ['REGISTRATION', 'CONFIRMATION', 0],
    ['FORCE_UPDATE_PIN', 'CONFIRMATION_FORCE_PIN', 6],
  ] as const)('made in %s has to be typed twice', async (mode, next, left) => {
    const calls = serve(() => [200, { status: 1 }]);
    open({ mode, origin: 'Withdrawal' });
    await type('112233');
    expect(page()?.params).toMatchObject({ mode: next, origin: 'Withdrawal' });
    expect(JSON.stringify(page()?.params)).not.toContain('112233');
    await type('112234');
    expect([count(), calls.length]).toEqual([left, 0]);
    for (let digits = left; digits > 0; digits--) erase();
    await type('112233');
    expect(calls[0]?.body).toEqual({ pin: '112233', pin_confirmation: '112233' });
    expect(page()).toMatchObject({ name: 'pinVerifySuccess', params: { mode, origin: 'Withdrawal' } });
  });

  test.each<[string, Answer]>([
    ['without a PIN', refuse],
    ['whose PIN must be replaced', [200, { data: { is_pin_already_exist: true, is_force_set_pin: true } }]],
  ])('that the server refuses to a client %s is chosen again', async (_, status) => {
    serve((path) => (path.endsWith('/status') ? status : refuse));
    open({ mode: 'REGISTRATION' });
    await type('112233');
    await type('112233');
    expect(general().alertBottomSheet.description).toBe('PIN terlalu mudah.');
    expect([toast(), count(), page()?.params]).toEqual(['', 0, { mode: 'REGISTRATION' }]);
  });

  test.each([
    ['REGISTRATION', 'VERIFY_PIN'],
    ['FORCE_UPDATE_PIN', 'REDIRECT_PIN'],
  ] as const)('made in %s is asked for, if only the reply to it was lost', async (mode, next) => {
    serve((path) =>
      path.endsWith('/status') ? [200, { status: 1, data: { is_pin_already_exist: true } }] : refuse,
    );
    open({ mode, origin: 'Withdrawal' });
    await type('112233');
    await type('112233');
    expect(page()?.params).toMatchObject({ mode: next, origin: 'Withdrawal' });
    // Nobody is signed in, so there is nothing to go back to.
    expect(stack()).toEqual(['pinRegistration']);
  });

  test('goes on when it is typed again after a lost reply, with the server’s consent', async () => {
    let stored = '';
    serve((path, { body }) => {
      const { pin = '', credentials = '' } = (body ?? {}) as Record<string, string>;
      if (path.endsWith('/status')) return done({ is_pin_already_exist: !!stored });
      if (path.endsWith('/verify-pin')) return credentials.includes(stored) ? done() : refuse;
      if (stored) return refuse;
      stored = pin;
      return 'unreachable';
    });
    open({ mode: 'REGISTRATION' });
    for (const digits of ['112233', '112233', '112233']) await type(digits);
    expect(page()).toMatchObject({ name: 'pinVerifySuccess', params: { mode: 'REGISTRATION' } });
    expect([general().alertBottomSheet.visible, await getPinFromLocal()]).toEqual([false, '112233']);
  });

  test('that exists already is checked before the step that needed one goes on', async () => {
    let verdict: Answer = refuse;
    serve((path) => {
      if (path.endsWith('/store')) return refuse;
      return path.endsWith('/status') ? done({ is_pin_already_exist: true }) : verdict;
    });
    const pinSetCallback = jest.fn();
    open({ mode: 'FORCE_UPDATE_PIN', pinSetCallback });
    await type('112233');
    await type('112233');
    await type('999999');
    expect(pinSetCallback).not.toHaveBeenCalled();
    verdict = done();
    await type('112233');
    expect(pinSetCallback).toHaveBeenCalledTimes(1);
    expect(await getPinFromLocal()).toBe('112233');
  });

  test('holds nobody up when the server never answers', async () => {
    serve(() => 'silent');
    open({ mode: 'REGISTRATION' });
    await type('112233');
    await type('112233');
    expect(general().screenLoader.visible).toBe(true);
    await advanceTime(60_000);
    expect([toast(), general().screenLoader.visible]).toEqual([CONNECTION_TEXT, false]);
  });

  test('takes the place of the old one once the server has accepted it', async () => {
    await storePinToLocal('246810');
    let answer: Answer = refuse;
    const calls = serve(() => answer);
    open({ mode: 'CHANGE_PIN' });
    await type('111111');
    expect([toast(), count()]).toEqual(['Pin lama yang anda masukan salah', 0]);
    await type('246810');
    await type('112233');
    await type('112233');
    expect(toast()).toBe('PIN terlalu mudah.');

    answer = [200, { status: 1, data: { message: { id: 'PIN diubah.' } } }];
    await type('802468');
    await type('802468');
    expect(calls.at(-1)?.body).toEqual({ pin: '246810', pin_new: '802468', pin_confirmation: '802468' });
    expect(page()).toMatchObject({ name: 'pinVerifySuccess', params: { mode: 'CHANGE_PIN' } });
    expect(toast()).toBe('PIN diubah.');
    expect(await getPinFromLocal()).toBe('802468');
  });

  /** Changes the PIN, but the server's first reply is lost. */
  const changeUnheard = async (former: string, next: string) => {
    await storePinToLocal(former);
    let pin = former;
    let isHeard = false;
    serve((path, { body }) => {
      const wrong: Answer = [400, refusal(WRONG)];
      if (path.endsWith('/verify-pin'))
        return (body as { credentials: string }).credentials.includes(pin) ? done() : wrong;
      const change = body as Record<'pin' | 'pin_new', string>;
      if (change.pin !== pin) return wrong;
      pin = change.pin_new;
      const isLost = !isHeard;
      isHeard = true;
      return isLost ? 'unreachable' : done();
    });
    open({ mode: 'CHANGE_PIN' });
    for (const digits of [former, next, next]) await type(digits);
    expect(toast()).toBe(CONNECTION_TEXT);
  };

  test.each(['112233', '802468'])(
    'is in force after a lost reply, and %s can be confirmed all the same',
    async (last) => {
      await changeUnheard('246810', '112233');
      if (last !== '112233') {
        act(() => pop());
        await type(last);
      }
      await type(last);
      expect(page()).toMatchObject({ name: 'pinVerifySuccess', params: { mode: 'CHANGE_PIN' } });
      expect(await getPinFromLocal()).toBe(last);
    },
  );

  test('in place of one forgotten in the settings leads back there', async () => {
    open({ mode: 'CHANGE_PIN' });
    fireEvent.press(screen.getByRole('button', { name: 'Lupa Pin?' }));
    await advanceTime(0);
    const { navigationCallback } = page()!.params as ParamsOf<'forgotPin'>;
    act(() => navigationCallback?.());
    expect(page()?.name).toBe('settings');
  });

  test('opens nothing over the page that a link has opened meanwhile', async () => {
    await storePinToLocal('246810');
    let reply = (_answer: Answer) => {};
    serve(() => new Promise((resolve) => (reply = resolve)));
    open({ mode: 'CHANGE_PIN' });
    for (const digits of ['246810', '112233', '112233']) await type(digits);
    act(() => navigate('MyAccount'));
    reply(done());
    await advanceTime(0);
    expect([stack(), toast(), await getPinFromLocal()]).toEqual([
      ['MyAccount'],
      'Berhasil Update Pin',
      '112233',
    ]);
  });

  test('is known to the server alone after a lost reply, which then judges the former PIN', async () => {
    await changeUnheard('246810', '112233');
    act(() => pop(2));
    await type('999999');
    expect(toast()).toBe('Pin lama yang anda masukan salah');
    await type('112233');
    expect(page()?.params).toMatchObject({ mode: 'INSERT_NEW_PIN' });
  });
});

describe('for another page', () => {
  const flow = {
    functionCallback: jest.fn(),
    navigationCallback: jest.fn(),
  };

  test('allows its step, and goes on', async () => {
    open({ mode: 'REDIRECT_PIN', ...flow });
    await type('246810');
    expect(flow.functionCallback).toHaveBeenCalledWith({ pin: '246810' });
    expect(flow.navigationCallback).toHaveBeenCalled();
  });

  test('does nothing for it after a forgotten PIN', async () => {
    open({ mode: 'REDIRECT_PIN', ...flow });
    fireEvent.press(screen.getByRole('button', { name: 'Lupa Pin?' }));
    await advanceTime(0);
    const { functionCallback, navigationCallback } = page()!.params as typeof flow;
    expect([functionCallback, navigationCallback]).toEqual([undefined, flow.navigationCallback]);
  });

  test.each([
    ['SETTING_PIN_PAGE', 'pinRegistration', true],
    ['LOGIN_PAGE', 'Login', false],
  ])('is refused with %s: %s follows, and the session goes on: %s', async (redirect, next, goesOn) => {
    await storePinToLocal('246810');
    store.dispatch(setInLoginSession(true));
    flow.functionCallback.mockRejectedValueOnce({ status: 400, data: refusal('Ditolak', redirect) });
    open({ mode: 'REDIRECT_PIN', ...flow });
    await type('246810');
    expect([page()?.name, !!session().user, session().hasStoredPin]).toEqual([next, goesOn, goesOn]);
  });

  test('takes the password when the server wants it', async () => {
    const failure = { status: 400, data: refusal('Ditolak', 'LOGIN_INPUT_PASSWORD_PAGE') };
    flow.functionCallback.mockRejectedValueOnce(failure);
    open({ mode: 'REDIRECT_PIN', ...flow });
    await type('246810');
    expect(flow.navigationCallback).not.toHaveBeenCalled();
    expect(page()).toMatchObject({ name: 'forgotPin', params: { credentialMode: 'REDIRECT_PIN', ...flow } });
  });
});

describe('by face', () => {
  const data = { is_valid_biometric: true, redirect_to: 'AUTOFILL_PIN' };
  const turnOn = async (isSetUp: boolean, answer: typeof sensor.answer = 'signed', verdict?: Answer) => {
    Object.assign(sensor, { type: 'FaceID', answer });
    await storePinToLocal('246810');
    store.dispatch(setCurrentSettings({ touch_id_auth: true }));
    store.dispatch(setHasBiometricSignature(isSetUp));
    serve((path) => (path.endsWith('verify') && verdict) || [200, { status: 1, data }]);
    open();
    await advanceTime(100);
  };

  test.each([
    ['signed', 1, ''],
    ['cancelled', 0, ''],
    ['refused', 0, 'Wajah tidak dikenali, silakan masuk menggunakan PIN'],
  ] as const)('the page signs in at once; when %s, %i times', async (answer, times, says) => {
    await turnOn(true, answer);
    expect(userAuthorize).toHaveBeenCalledTimes(times);
    expect([toast(), general().screenLoader.visible]).toEqual([says, false]);
  });

  test('a lost connection is told as one', async () => {
    await turnOn(true, 'signed', 'unreachable');
    expect(toast()).toBe(CONNECTION_TEXT);
  });

  test('nothing happens before the user has asked for it', async () => {
    await turnOn(false);
    expect(userAuthorize).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('button', { name: 'Wajah' }));
    expect(general().pinBottomSheet.visible).toBe(true);
  });
});
