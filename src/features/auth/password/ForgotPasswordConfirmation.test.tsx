import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute } from '@/services/navigation';
import { advanceTime, renderRoute, resetApp, serve } from '@/services/testing';
import { store } from '@/store';
import ForgotPasswordConfirmation from './ForgotPasswordConfirmation';

jest.useFakeTimers();

const submitWith = async (keyCodeReply: object) => {
  resetApp();
  serve((path) => [200, path.endsWith('check-key-code') ? keyCodeReply : { status: 1, data: {} }]);
  renderRoute('forgotPasswordConfirmation', { forgotPasswordConfirmation: ForgotPasswordConfirmation }, {});
  fireEvent.changeText(screen.getByLabelText(/^Keycode/), '123456');
  fireEvent.changeText(screen.getByLabelText(/^Password Baru/), 'Rahasia#12');
  fireEvent.changeText(screen.getByLabelText(/^Ketik Ulang/), 'Rahasia#12');
  fireEvent.press(screen.getByRole('button', { name: 'Reset Password' }));
  await advanceTime(1000);
};

test('an accepted key code leads to the OTP page, with the account’s phone number', async () => {
  await submitWith({ status: 1, data: { phone_number: '0812' } });
  expect(getCurrentRoute()).toMatchObject({ name: 'NewOtp', params: { phone_number: '0812' } });
});

test('a key code refused under HTTP 200 goes no further', async () => {
  await submitWith({ status: 0, errors: { message: { id: 'Key code salah.' } } });
  expect(getCurrentRoute()?.name).toBe('forgotPasswordConfirmation');
  expect(store.getState().generalReducer.alertBottomSheet).toMatchObject({ description: 'Key code salah.' });
});
