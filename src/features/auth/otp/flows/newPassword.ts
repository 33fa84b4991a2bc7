import { unseal } from '@/pure/sealed';
import { confirmResetPw, resendForgotPasswordOtp } from '@/services/api/auth';
import { reset } from '@/services/navigation';
import type { NewPasswordRequest } from '@/services/navigation/params';
import { showToast } from '@/store/overlays';
import { type CodeFlow, toSentCode, tryNewPassword } from '../codeFlow';

const NOTHING = { key_code: '', new_password: '', new_password_confirm: '' };

export const newPassword = ({ phone_number, secrets }: NewPasswordRequest): CodeFlow => {
  const fields = unseal(secrets) ?? NOTHING;
  return {
    send: (verify_type) =>
      toSentCode(resendForgotPasswordOtp({ key_code: fields.key_code, verify_type }), (data) => ({
        to: phone_number,
        wait: data?.resend_waiting_time,
      })),
    check: (otp_code) => confirmResetPw({ ...fields, otp_code }),
    finish: () => {
      showToast('Password telah diperbarui. Silakan login kembali dengan password baru Anda.');
      reset('Login');
    },
    onUsed: tryNewPassword,
  };
};
