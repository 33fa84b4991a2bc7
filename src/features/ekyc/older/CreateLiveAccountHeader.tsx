import { Fragment } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface StepProps {
  /** The mode, which decides the number of dots. */
  type: string;
  /** From 1. */
  step: number;
}

const DOTS: Record<string, number> = { simple: 5, upgrade: 6 };

/** The numbered header of the older steps. */
export const CreateLiveAccountHeader = ({ breadCrumb, ...dots }: StepProps & { breadCrumb: string }) => (
  <View style={useStyles().band}>
    <CreateLiveAccountStep {...dots} />
    <Label center size={14} color="white">
      {breadCrumb}
    </Label>
  </View>
);

const CreateLiveAccountStep = ({ type, step }: StepProps) => {
  const styles = useStyles();
  const count = DOTS[type] ?? 8;
  return (
    <View accessible role="img" aria-label={`Langkah ${step} dari ${count}`} style={styles.row}>
      {Array.from({ length: count }, (_, index) => index + 1).map((dot) => (
        <Fragment key={dot}>
          <View style={[styles.dot, dot <= step && styles.reached, dot === step && styles.current]}>
            {dot < step && <Icon name="check" size={12} color={theme.white} />}
          </View>
          {dot < count && <View style={styles.line} />}
        </Fragment>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  band: { gap: wp(10), paddingVertical: wp(12), paddingHorizontal: wp(20), backgroundColor: theme.stepBg },
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    width: wp(18),
    height: wp(18),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(9),
    backgroundColor: theme.stepLine,
  },
  reached: { backgroundColor: theme.stepInsider },
  current: { borderWidth: wp(3), borderColor: theme.white },
  line: { flex: 1, height: 2, backgroundColor: theme.stepLine },
}));
