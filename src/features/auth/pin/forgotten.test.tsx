import { act, fireEvent, screen } from '@testing-library/react-native';
import { CONNECTION_TEXT } from '@/pure/replies';
import { getCurrentRoute, reset } from '@/services/navigation';
import { verifyPinData } from '@/services/session/secrets/pinCheck';
import {
  advanceTime,
  type Answer,
  pressButton,
  renderRoute,
  resetApp,
  serve,
  signedIn,
  toast,
} from '@/services/testing';
import { store } from '@/store';
import { setUserLoginData } from '@/store/session';
import ForgotPasswordPin from './ForgotPasswordPin';
import ForgotPin from './ForgotPin';

jest.mock('@/services/session/secrets/pinCheck');
jest.useFakeTimers();

const press = (name: string) => pressButton(name, 100);
const remember = (email: string) => store.dispatch(setUserLoginData({ email, checkboxValue: false }));

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
});

describe('the password in place of a forgotten PIN', () => {
  const send = async () => {
    renderRoute('forgotPin', { forgotPin: ForgotPin });
    fireEvent.changeText(screen.getByLabelText(/^Masukkan Password/), 'Rahasia#12');
    await press('Kirim');
  };

  test('leads to a new PIN, out of sight', async () => {
    jest.mocked(verifyPinData).mockResolvedValueOnce({ proof: {} });
    await send();
    expect(verifyPinData).toHaveBeenCalledWith('CHECK_PASSWORD', { password: 'Rahasia#12' });
    const page = getCurrentRoute();
    expect(page).toMatchObject({ name: 'pinRegistration', params: { mode: 'CREATE_FORGOT_PIN' } });
    expect(JSON.stringify(page)).not.toContain('Rahasia');
  });

  test.each([
    [undefined, '', 'forgotPin'],
    ['LOGIN_PAGE', '', 'Login'],
    ['FORGOT_PASSWORD_PAGE', '', 'forgotPassword'],
    ['FORGOT_PASSWORD_PAGE', 'demo@qiva.test', 'forgotPasswordPin'],
  ])('is refused with %s: with the e-mail "%s" %s follows', async (redirect_to, email, next) => {
    const data = { errors: { message: { id: 'Password salah.' }, redirect_to } };
    jest.mocked(verifyPinData).mockRejectedValueOnce({ type: 'VERIFY_PIN', status: 400, data });
    remember(email);
    await send();
    expect([toast(), getCurrentRoute()?.name]).toEqual(['Password salah.', next]);
  });

  test('leads nowhere once the user has left its page', async () => {
    let refuse = (_failure: object) => {};
    jest.mocked(verifyPinData).mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = reject)));
    await send();
    act(() => reset('settings'));
    refuse({ type: 'VERIFY_PIN', status: 400, data: { errors: { redirect_to: 'FORGOT_PASSWORD_PAGE' } } });
    await advanceTime(0);
    expect(getCurrentRoute()?.name).toBe('settings');
  });
});

test('the password in place of the PIN leads to the login page when the session has died', async () => {
  const data = { errors: { message: { id: 'Sesi habis.' }, redirect_to: 'LOGIN_PAGE' } };
  const functionCallback = () => Promise.reject({ status: 400, data });
  renderRoute('forgotPin', { forgotPin: ForgotPin }, { credentialMode: 'LOGIN', functionCallback });
  await press('Masuk');
  expect([toast(), getCurrentRoute()?.name]).toEqual(['Sesi habis.', 'Login']);
});

test('after a refused mail the button says how long it waits', async () => {
  serve(() => [400, { errors: { message: { id: 'Terlalu sering.' } } }]);
  renderRoute('forgotPasswordPin', { forgotPasswordPin: ForgotPasswordPin });
  await press('Kirim');
  expect(screen.getByRole('button', { name: 'Kirim 00:59' })).toBeDisabled();
});

test('the mail about a new password can be asked for again after a minute, or right away when none went out', async () => {
  let answer: Answer = 'unreachable';
  const calls = serve(() => answer);
  remember('demo@qiva.test');
  renderRoute('forgotPasswordPin', { forgotPasswordPin: ForgotPasswordPin });
  await press('Kirim');
  expect(toast()).toBe(CONNECTION_TEXT);

  answer = [200, { status: 1 }];
  await advanceTime(1000);
  await press('Kirim');
  await advanceTime(50_000);
  await press('Kirim Ulang 00:09');
  expect(calls).toHaveLength(2);
  await advanceTime(9000);
  await press('Kirim Ulang');
  expect(calls.map(({ body }) => body)).toEqual(Array(3).fill({ email: 'demo@qiva.test' }));
});
