import { useRef, useState } from 'react';
import { Vibration, View } from 'react-native';
import { firstError, refusalText } from '@/pure/replies';
import type { OtpChannel } from '@/services/api/auth';
import { useSubmit, useTimeout } from '@/services/hooks';
import { showToast } from '@/store/overlays';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { type OtpHandle, OtpNumber } from '@/ui/fields/OtpNumber';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { Intro } from '../parts/Intro';
import { ResendButton } from '../parts/ResendButton';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import type { CodeFlow } from './codeFlow';

interface CodeEntryProps {
  flow: CodeFlow;
  /** The latest code: its channel and recipient. */
  sent: { channel: OtpChannel; to?: string };
  /** The resend cooldown. */
  seconds: number;
  onSend: (channel: OtpChannel) => void;
  dark?: boolean;
}

/** A rejected code stays visible for a moment, so that the user can compare it. */
const CLEAR_DELAY_MS = 3500;
const OTHER = { whatsapp: 'sms', sms: 'whatsapp', email: undefined } as const;
const NAMES = { whatsapp: 'WhatsApp', sms: 'SMS', email: 'Email' };

/** The user types the one-time code, or asks for another. */
export const CodeEntry = ({ flow, sent, seconds, onSend, dark }: CodeEntryProps) => {
  const { channel, to } = sent;
  const styles = useStyles();
  const field = useRef<OtpHandle>(null);
  const [code, setCode] = useState('');
  const [refusal, setRefusal] = useState<'marked' | 'unmarked'>();
  /**
   * `sent` as it was at the last check that got no reply: the server may have accepted that code. A code that
   * was sent later is a different one, and is not in doubt.
   */
  const [unheard, setUnheard] = useState<object>();
  const isComplete = code.length === 6;
  const other = OTHER[channel];

  const [check, isChecking] = useSubmit(flow.check, {
    // A correct code takes effect on the server, so the user must not leave before the next step.
    loader: true,
    onDone: () => flow.finish(channel),
    onSettled: ({ end }) => end === 'unknown' && setUnheard(sent),
    onRefused: (_text, reply) => {
      const { attribute, attributes } = firstError(reply) ?? {};
      const isAboutCode = (attribute ?? attributes) === 'otp_key';
      if (unheard === sent && !isAboutCode && flow.onUsed) return flow.onUsed();
      if (flow.isStrict) Vibration.vibrate(150);
      setRefusal(flow.isStrict || isAboutCode ? 'marked' : 'unmarked');
      showToast(refusalText(reply) || 'Verifikasi OTP gagal.', 'error');
      flow.onRefused?.(reply);
    },
  });
  const submit = () => void (isComplete && check(code, channel));

  useTimeout(() => field.current?.clear(), refusal ? CLEAR_DELAY_MS : null, refusal);

  const sendAgain = (by: OtpChannel) => {
    field.current?.clear();
    onSend(by);
  };
  return (
    <>
      <Intro picture="code" title={flow.title ?? 'Verifikasi Nomor Handphone Anda'} dark={dark}>
        {`Masukkan kode OTP yang sudah \n dikirim via ${NAMES[channel]} `}
        {channel !== 'email' && 'ke nomor \n'}
        <Label bold size={13} color={dark ? 'white' : 'dark1'}>
          {to && (channel === 'email' ? to : `+${to}`)}
        </Label>
      </Intro>
      <Label medium center color={dark ? 'white' : 'dark2'} style={styles.label}>
        Masukkan kode OTP
      </Label>
      <OtpNumber
        ref={field}
        autoFocus
        themeColor={refusal === 'marked' ? 'red' : dark ? 'dark' : 'light'}
        onOtpChanged={(next) => {
          setCode(next);
          // Typing cancels the pending clear.
          setRefusal(undefined);
        }}
        onSubmitEditing={submit}
      />
      <View style={styles.buttons}>
        <SubmitButton
          testID="btn_verify"
          label="Verifikasi"
          isReady={isComplete}
          dark={dark}
          isSubmitting={isChecking}
          onPress={submit}
        />
        <ResendButton testID="btn_resend" seconds={seconds} dark={dark} onPress={() => sendAgain(channel)} />
        {other && seconds === 0 && (
          <VariantButton
            noGradient
            testID={`btn_resend_${other}`}
            label={`Pilih Verifikasi via ${NAMES[other]}`}
            onPress={() => sendAgain(other)}
          />
        )}
      </View>
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  label: { marginBottom: wp(12) },
  buttons: { gap: wp(12), marginTop: wp(28) },
}));
