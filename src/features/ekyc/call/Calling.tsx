import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { eKycCallmeStatus } from '@/services/api/documents';
import { useInterval } from '@/services/hooks';
import { settle } from '@/services/request/settle';
import { TextButton } from '@/ui/buttons/TextButton';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { ResultText, ResultView } from '../parts/ResultView';

const WAITING_SECONDS = 59;

interface CallingProps {
  callSid?: string;
  onCompleted: () => void;
  onFailed: () => void;
  onTimeUp: () => void;
  onClose: () => void;
}

/** Follows a call that the broker is making. */
export const Calling = ({ callSid, onCompleted, onFailed, onTimeUp, onClose }: CallingProps) => {
  const styles = useStyles();
  const [seconds, setSeconds] = useState(WAITING_SECONDS);
  // Several polls can be in flight: the first final status ends the view.
  const isWaiting = useRef(false);
  useEffect(() => {
    isWaiting.current = true;
    return () => {
      isWaiting.current = false;
    };
  }, []);
  const end = (next: () => void) => {
    if (!isWaiting.current) return;
    isWaiting.current = false;
    next();
  };

  const poll = async (call_sid: string) => {
    const outcome = await settle(() => eKycCallmeStatus({ call_sid }));
    if (outcome.end !== 'done') return;
    const status = outcome.reply.data?.phone_status;
    if (status !== 'in-progress') end(status === 'completed' ? onCompleted : onFailed);
  };

  useInterval(
    () => {
      setSeconds(seconds - 1);
      if (callSid) void poll(callSid);
      if (seconds === 1) end(onTimeUp);
    },
    seconds > 0 ? 1000 : null,
  );

  return (
    <ResultView
      picture="call"
      title={'Tim QIVA sedang\nmenghubungi Anda'}
      text={'Pastikan Anda sudah siap untuk\ndihubungi saat ini.'}
    >
      <View role="timer" style={styles.countdown}>
        <ResultText>Waktu Tunggu</ResultText>
        <Label bold tabular size={42} line={52} color="newsTime">
          00 : {String(seconds).padStart(2, '0')}
        </Label>
        <View style={styles.units}>
          <ResultText>Menit</ResultText>
          <ResultText>Detik</ResultText>
        </View>
      </View>
      <TextButton label="Tutup Halaman" onPress={onClose} />
    </ResultView>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  countdown: { marginBottom: wp(16) },
  units: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: wp(10) },
}));
