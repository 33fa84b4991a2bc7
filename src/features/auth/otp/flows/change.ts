import { maskEmail, maskPhoneNumber } from '@/pure/masks';
import {
  changeDataFirstOtp,
  changeDataSecondOtp,
  changeDataSubmitFirstOtp,
  changeDataSubmitSecondOtp,
} from '@/services/api/user';
import { replace } from '@/services/navigation';
import type { ChangeStep } from '@/services/navigation/params';
import { store } from '@/store';
import { userSelector } from '@/store/selectors';
import { type CodeFlow, toSentCode } from '../codeFlow';

const RESEND_COOLDOWN_S = 90;

/**
 * A change of e-mail address or phone number takes two codes. The first goes to the current phone number, or
 * by e-mail to a client who changes a number that is lost. The second goes to the new address or number.
 */
export const change = (otpMode: ChangeStep): CodeFlow => {
  const { id: request_id, newData } = store.getState().generalReducer.changeEmailPhoneBottomSheet;
  const { email = '', mobile_phone } = userSelector(store.getState()).personal_info ?? {};
  const what = otpMode.endsWith('Email') ? 'email' : 'phone';
  const finish = (step: 'firstStep' | 'lastStep') => () =>
    replace('verifyChangeEmailSuccess', { otpMode: what, step, request_id });

  if (otpMode.startsWith('first'))
    return {
      send: (verify_type) =>
        toSentCode(changeDataFirstOtp({ request_id, verify_type }), () => ({
          to: verify_type === 'email' ? maskEmail(email) : maskPhoneNumber(String(mobile_phone)),
          wait: RESEND_COOLDOWN_S,
        })),
      check: (otp_key) => changeDataSubmitFirstOtp({ request_id, otp_key }),
      finish: finish('firstStep'),
      email: what === 'phone' ? maskEmail(email) : undefined,
      isStrict: true,
    };

  const isEmail = what === 'email';
  const to = isEmail ? maskEmail(newData) : maskPhoneNumber(newData);
  return {
    send: (verify_type) =>
      toSentCode(changeDataSecondOtp({ request_id, verify_type, new_value: newData }), () => ({
        to,
        wait: isEmail ? 0 : RESEND_COOLDOWN_S,
      })),
    check: (otp_key) => changeDataSubmitSecondOtp({ request_id, otp_key }),
    finish: finish('lastStep'),
    title: isEmail ? 'Verifikasi Alamat Email Baru Anda' : 'Verifikasi Nomor Handphone Baru Anda',
    newEmail: isEmail ? to : undefined,
    isStrict: true,
  };
};
