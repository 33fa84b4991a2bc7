import { View } from 'react-native';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export const LiveAccountProgress = ({ currentStep = 1, totalStep = 1 }) => {
  const styles = useStyles();
  return (
    <View accessible role="img" aria-label={`Langkah ${currentStep} dari ${totalStep}`} style={styles.strip}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${(currentStep / totalStep) * 100}%` }]} />
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ hp, wp }) => ({
  strip: {
    height: hp(26),
    justifyContent: 'center',
    paddingHorizontal: wp(10),
    backgroundColor: theme.white,
    boxShadow: '0 2px 4px rgba(51, 126, 174, 0.2)',
  },
  track: { height: 6, borderRadius: 10, overflow: 'hidden', backgroundColor: theme.progressColor },
  fill: { height: '100%', borderRadius: 10, backgroundColor: theme.greenDemo },
}));
