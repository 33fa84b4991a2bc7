import { useEffect, useEffectEvent, useState } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import type { OtpChannel } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import type { CodeRequest } from '@/services/navigation/params';
import { Page } from '@/ui/page/Page';
import { useCountdown } from '../parts/useCountdown';
import { ChannelChoice } from './ChannelChoice';
import { CodeEntry } from './CodeEntry';
import { codeFlow } from './flows';
import { NewEmail } from './NewEmail';

const VIA = { whatsapp: ' Via Whatsapp', sms: ' Via SMS', email: '' };

const trackPage = (via?: string) => trackMixpanelPage(via ? `OTP${via}` : 'Otp Verification');

/** The OTP page of every `CodeFlow`: the user chooses how to get the code, then types it. */
const NewOtp = () => {
  const params = useParams<'NewOtp'>();
  // The flow is fixed at mount, whatever changes in the store.
  const [flow] = useState(() => codeFlow(params as CodeRequest));
  const { track = trackPage } = flow;
  const [sentBy, setSentBy] = useState<{ channel: OtpChannel; to?: string }>();
  const [seconds, startCountdown] = useCountdown();
  const dark = params.themeMode === 'dark';

  const [send] = useSubmit(
    async (channel: OtpChannel) => {
      const reply = await flow.send(channel);
      return reply && { ...reply, data: { channel, ...reply.data } };
    },
    {
      loader: true,
      onRefused: flow.onNotSent,
      onDone: ({ data }) => {
        setSentBy(data);
        startCountdown(data.wait ?? 0);
      },
    },
  );
  const choose = (channel: OtpChannel) => {
    if (VIA[channel]) track(VIA[channel]);
    void send(channel);
  };

  const begin = useEffectEvent(() => {
    track();
    if (flow.newEmail) void send('email');
  });
  useEffect(() => begin(), []);

  return (
    <Page dark={dark}>
      {sentBy ? (
        <CodeEntry flow={flow} sent={sentBy} seconds={seconds} onSend={(by) => void send(by)} dark={dark} />
      ) : flow.newEmail ? (
        <NewEmail address={flow.newEmail} title={flow.title} onSend={() => void send('email')} />
      ) : (
        <ChannelChoice onChoose={choose} email={flow.email} dark={dark} />
      )}
    </Page>
  );
};

export default NewOtp;
