import { fireEvent, screen } from '@testing-library/react-native';
import { type Answer, done, pressButton, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import ChangePassword from './ChangePassword';

jest.mock('@/services/session/secrets/serverKey', () => ({
  encrypRSA: async (text: string) => text,
  handlePublicKey: async () => {},
}));
jest.useFakeTimers();

test('a forced change whose reply was lost goes on with the next attempt, and with no guessed password', async () => {
  resetApp();
  await signedIn();
  let password = 'Rahasia#12';
  serve((path, { body }): Answer => {
    const wrong: Answer = [
      400,
      { errors: { internal_code: 'invalid_old_password', message: { id: 'Salah' } } },
    ];
    const fields = body as Record<'old_password' | 'new_password' | 'credentials', string>;
    if (path.endsWith('/verify-pin')) return fields.credentials.includes(password) ? done() : wrong;
    if (!path.endsWith('/change-password')) return done({});
    if (fields.old_password !== password) return wrong;
    password = fields.new_password;
    return 'unreachable';
  });
  const authCallback = jest.fn();
  renderRoute('ChangePassword', { ChangePassword }, { authCallback });
  const send = async (former: string, next: string) => {
    fireEvent.changeText(screen.getByLabelText(/^Password Saat Ini/), former);
    fireEvent.changeText(screen.getByLabelText(/^Password Baru/), next);
    fireEvent.changeText(screen.getByLabelText(/^Ketik Ulang/), next);
    await pressButton('Ubah Password', 2000);
  };
  await send('Rahasia#12', 'Rahasia#99');
  await send('Tebakan#1', 'Rahasia#00');
  expect([password, authCallback.mock.calls]).toEqual(['Rahasia#99', []]);
  await send('Rahasia#12', 'Rahasia#99');
  expect(authCallback).toHaveBeenCalledTimes(1);
});
