import { View } from 'react-native';
import type { EkycStatus } from '@/model/registration';
import { calledEkycUpgrades } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { Pill } from '@/ui/Pill';
import { createUseStyles } from '@/ui/styles';
import type { ThemeColor } from '@/ui/theme';

interface Status {
  color: ThemeColor;
  next?: { label: string; open: (feedback: EkycStatus['feedback_data']) => unknown };
}

const STATUSES: Record<string, Status> = {
  LIVE_SIMPLE_CDD_UPGRADE_REQUIRED: {
    color: 'inComplete',
    next: {
      label: 'Lengkapi Dokumen Sekarang',
      open: (feedback) =>
        calledEkycUpgrades({ account: feedback?.account ?? '', account_mode: feedback?.account_mode }),
    },
  },
  LIVE_STANDARD_CDD_RANDOM_CALL: {
    color: 'rejected',
    next: {
      label: 'Verifikasi Sekarang',
      open: (feedback) =>
        navigate('Callme', {
          dataAccount: { process_id: feedback?.process_id ?? '', live_id: feedback?.live_id ?? '' },
          sourceSchedule: 'Other',
        }),
    },
  },
  LIVE_STANDARD_CDD_CALL_ME_NOW: { color: 'depositNow' },
  LIVE_STANDARD_CDD_CALL_ME_LATER: { color: 'inProgress' },
};

/** The state of an application under review, with its next step if it has one. */
export const StatusEkyc = ({ data }: { data: EkycStatus }) => {
  const styles = useStyles();
  const { color, next }: Status = STATUSES[data.status_code ?? ''] ?? { color: 'inComplete' };
  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <Label role="heading" bold size={14}>
          Status Akun
        </Label>
        <Pill label={data.hint_sub_title ?? ''} color={color} />
      </View>
      <Label>{data.hint_description}</Label>
      {next && (
        <VariantButton noGradient label={next.label} onPress={() => void next.open(data.feedback_data)} />
      )}
    </Card>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { alignSelf: 'center', gap: wp(10), marginTop: wp(10), padding: wp(15) },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: wp(8),
  },
}));
