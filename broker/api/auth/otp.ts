import { oneOf } from '../../http/fields';
import { refuseUnless } from '../../refusal';

/** The value of every one-time code, and of the key code in every mail. */
export const CODE = '123456';
export const RESEND_SECONDS = 90;

export const otpChannel = oneOf('whatsapp', 'sms', 'email');

export const checkCode = (code: unknown) =>
  refuseUnless(code === CODE, 'Kode OTP yang Anda masukkan salah. Silakan coba lagi.', {
    attribute: 'otp_key',
  });

export const masked = (phone: string) => `${phone.slice(0, 4)}****${phone.slice(-4)}`;
