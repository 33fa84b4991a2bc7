import { toMs } from '@/pure/dates';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface ResendButtonProps {
  /** The resend cooldown. */
  seconds: number;
  onPress: () => void;
  isSubmitting?: boolean;
  dark?: boolean;
  testID?: string;
}

/** Resends a code or an e-mail once the cooldown is over. */
export const ResendButton = ({ seconds, dark, ...button }: ResendButtonProps) => {
  const styles = useStyles();
  const isWaiting = seconds > 0;
  return (
    <VariantButton
      noGradient
      {...button}
      label={isWaiting ? `Kirim Ulang ${toMs(seconds)}` : 'Kirim Ulang'}
      disabled={isWaiting}
      loadingFontColor="mainColor"
      style={[dark && styles.dark, isWaiting && styles.waiting, isWaiting && dark && styles.waitingDark]}
      labelStyle={[isWaiting && styles.waitingLabel, isWaiting && dark && styles.waitingLabelDark]}
    />
  );
};

const useStyles = createUseStyles(() => ({
  dark: { backgroundColor: theme.dark1 },
  waiting: { borderWidth: 0, backgroundColor: theme.inactive },
  waitingDark: { backgroundColor: theme.dark2 },
  waitingLabel: { color: theme.textGrey },
  waitingLabelDark: { color: theme.tabTextColor },
}));
