import { ADJUST_EVT } from '@/config/settings';
import { unseal } from '@/pure/sealed';
import { adjustEvent, ANALYTIC, trackEvent } from '@/services/analytics';
import { resendOtp, verifyOtp } from '@/services/api/auth';
import { replace } from '@/services/navigation';
import type { SignUpRequest } from '@/services/navigation/params';
import { userAuthorize } from '@/services/session';
import { store } from '@/store';
import { temporaryUserSelector } from '@/store/selectors';
import { resetTemporaryUser } from '@/store/session';
import { type CodeFlow, toSentCode, tryNewPassword } from '../codeFlow';

/** The identity of a registering user, until they have an account. */
export const applicant = () => {
  const { name, email, access_token: token } = temporaryUserSelector(store.getState());
  return { name, email, token };
};

/** The first sign-in with the new account. */
export const signInNewAccount = async ({ registerData, secrets }: Partial<SignUpRequest>) => {
  trackEvent(ANALYTIC.appDemoSuccess);
  const username = registerData?.email ?? '';
  const { password = '' } = unseal(secrets) ?? {};
  if ((await userAuthorize({ mode: 'email', username, password })) !== 'done') return;
  adjustEvent(ADJUST_EVT.registerDemo);
  store.dispatch(resetTemporaryUser());
};

export const signUp = (request: Partial<SignUpRequest>): CodeFlow => ({
  send: (verify_type) =>
    toSentCode(resendOtp({ ...applicant(), verify_type }), (reply) => ({
      to: reply?.data?.mobile_phone_masking,
      wait: reply?.data?.resend_waiting_time,
    })),
  check: (otp_key, verify_type) => verifyOtp({ ...applicant(), otp_key, verify_type }),
  finish: () =>
    replace('verifySuccess', { otpMode: 'registration', submitCallback: () => signInNewAccount(request) }),
  onUsed: tryNewPassword,
});
