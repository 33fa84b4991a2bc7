import { resendOtpAddBankAccount, verifyOtpAddBankAccount } from '@/services/api/funds';
import { closeBeneath, navigate, replace, reset } from '@/services/navigation';
import type { BankAccountCodeRequest } from '@/services/navigation/params';
import { type CodeFlow, toSentCode } from '../codeFlow';

export const bankAccount = ({ addBankData, origin }: BankAccountCodeRequest): CodeFlow => {
  const request_id = addBankData.detail?.id ?? '';
  const leave = async () =>
    origin === 'manualDeposit' ? navigate('RiwayatBank', { origin }) : reset('Dashboard');
  return {
    send: (verify_type) =>
      toSentCode(resendOtpAddBankAccount({ request_id, verify_type }), (data) => ({
        to: data?.phone_number_data?.[0]?.phone_number_masking,
        wait: data?.resend_waiting_time,
      })),
    check: (otp_code) => verifyOtpAddBankAccount({ request_id, otp_code }),
    finish: () => {
      replace('verifySuccess', { otpMode: 'addBank', submitCallback: leave });
      closeBeneath(['addBankAccount']);
    },
    onUsed: () => {
      navigate('RiwayatBank', { origin });
      closeBeneath(['addBankAccount', 'NewOtp']);
    },
  };
};
