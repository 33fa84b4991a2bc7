import type { ApiReply } from '@/model/api';
import { firstError, isDone, refusalText } from '@/pure/replies';
import { unseal } from '@/pure/sealed';
import { forgotClientPin, verifyOtpClientPin } from '@/services/api/auth';
import { navigate, pop } from '@/services/navigation';
import type { NewPinRequest } from '@/services/navigation/params';
import { storePinToLocal } from '@/services/session';
import { showToast } from '@/store/overlays';
import { pinFlowParams } from '../../parts/pinFlowParams';
import { trackRecovery } from '../../parts/trackRecovery';
import { type CodeFlow, toSentCode } from '../codeFlow';

const RESEND_COOLDOWN_S = 90;

export const newPin = (request: NewPinRequest): CodeFlow => {
  const { password = '', previousPin: pin = '' } = unseal(request.secrets) ?? {};
  return {
    send: (send_otp_via) =>
      toSentCode(forgotClientPin({ password, send_otp_via }).catch(asRefusal), (data) => ({
        to: numberIn(data?.message?.id),
        wait: RESEND_COOLDOWN_S,
      })),
    onNotSent: (_text, reply) => showToast(refusalText(reply) || 'Mohon check koneksi anda', 'error'),
    check: async (otp_code) => {
      const reply = await verifyOtpClientPin({ pin_new: pin, pin_confirmation: pin, otp_code });
      if (isDone(reply)) await storePinToLocal(pin);
      return reply;
    },
    finish: (channel) =>
      navigate('pinVerifySuccess', {
        ...pinFlowParams(request),
        mode: 'FORGOT_PIN_REQUEST',
        sendMode: channel === 'sms' ? 'sms' : 'whatsapp',
      }),
    // Back past the page where the PIN was repeated, to the one where it was chosen.
    onRefused: (reply) => void (isAboutPin(reply) && pop(2)),
    isStrict: true,
    track: (via = '') => trackRecovery(`Forgot PIN OTP Verification${via}`, request.origin),
  };
};

/** One request checks both the code and the new PIN, so either can be what the server refuses. */
const isAboutPin = (reply: ApiReply | undefined) => {
  const { attribute, attributes } = firstError(reply) ?? {};
  const subject = attribute ?? attributes ?? refusalText(reply);
  return /pin/i.test(subject) && !/otp|kode/i.test(subject);
};

/** A missing reply counts as a refusal, since requesting another code does no harm. */
const asRefusal = (failure: unknown) => {
  if (typeof failure !== 'string') throw failure;
  return { status: 0 };
};

/** The server names the number only at the end of a sentence: "… ke nomor +6281****7890." */
const numberIn = (message = '') => message.slice(message.indexOf('+') + 1, -1);
