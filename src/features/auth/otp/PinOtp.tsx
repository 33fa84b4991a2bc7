import { useEffect, useRef, useState } from 'react';
import { Vibration } from 'react-native';
import { trackMixpanelPage } from '@/services/analytics';
import type { OtpChannel } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import type { NewPinRequest } from '@/services/navigation/params';
import { showToast } from '@/store/overlays';
import { type OtpHandle, OtpNumber } from '@/ui/fields/OtpNumber';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { Intro } from '../parts/Intro';
import { ResendButton } from '../parts/ResendButton';
import { useCountdown } from '../parts/useCountdown';
import { ChannelChoice } from './ChannelChoice';
import { newPin } from './flows/newPin';

const VIA = { whatsapp: 'OTP Via Whatsapp', sms: 'OTP Via SMS', email: '' };

/** Replaces a forgotten PIN as soon as the last digit of the one-time code is there. */
const PinOtp = () => {
  const styles = useStyles();
  const params = useParams<'pinOTP'>();
  const [flow] = useState(() => newPin({ ...params, otpMode: 'forgot_pin' } as NewPinRequest));
  const [channel, setChannel] = useState<OtpChannel>('whatsapp');
  const [to, setTo] = useState<string>();
  const [seconds, startCountdown] = useCountdown();
  const field = useRef<OtpHandle>(null);
  useEffect(() => trackMixpanelPage('Otp Verification'), []);

  const [send] = useSubmit(flow.send, {
    loader: true,
    onDone: ({ data }) => {
      setTo(data?.to);
      startCountdown(data?.wait ?? 0);
    },
    onRefused: flow.onNotSent,
  });
  const [check] = useSubmit(flow.check, {
    loader: true,
    onDone: () => flow.finish(channel),
    onRefused: (text) => {
      Vibration.vibrate(150);
      field.current?.clear();
      showToast(text, 'error');
    },
  });
  const choose = (by: OtpChannel) => {
    trackMixpanelPage(VIA[by]);
    setChannel(by);
    void send(by);
  };

  if (to === undefined)
    return (
      <Page dark>
        <ChannelChoice dark onChoose={choose} />
      </Page>
    );
  return (
    <Page dark>
      <Intro dark picture="code" title="Verifikasi Nomor Ponsel Anda">
        {'Kode OTP telah dikirim ke nomor '}
        <Label bold size={13} color="white">{`+${to}`}</Label>
      </Intro>
      <Label medium center color="white" style={styles.label}>
        Masukkan kode OTP
      </Label>
      <OtpNumber
        ref={field}
        autoFocus
        onOtpChanged={(code) => void (code.length === 6 && check(code, channel))}
      />
      <Label center color="tabTextColor" style={styles.question}>
        Tidak menerima Kode OTP?
      </Label>
      <ResendButton dark testID="btn_resend" seconds={seconds} onPress={() => void send(channel)} />
    </Page>
  );
};

export default PinOtp;

const useStyles = createUseStyles(({ wp }) => ({
  label: { marginBottom: wp(12) },
  question: { marginTop: wp(28), marginBottom: wp(8) },
}));
