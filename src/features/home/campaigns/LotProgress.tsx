import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { gradients, theme } from '@/ui/theme';
import { isNarrow, leftArrowVal } from './progress';

interface Checkpoint {
  isReached: boolean;
  lots?: string;
  unit?: string;
  points?: string;
}

interface LotProgressProps {
  percent: number;
  /** The lots in the tooltip; without them there is none. */
  lots?: string;
  checkpoints: Checkpoint[];
  dark?: boolean;
}

const FILL = ['#00D301', '#36C275', '#00A562'] as const;
const DARK_TRACK = ['#00091F', '#2F4961'] as const;
const LIGHT_TRACK = [theme.inactive, theme.inactive] as const;
const sideways = gradients.position.greenButton;

/** A campaign's bar of traded lots, with its checkpoints. */
export const LotProgress = ({ percent, lots, checkpoints, dark }: LotProgressProps) => {
  const styles = useStyles();
  const { frame, wp } = useSizes();
  const filled = Math.min(100, Math.max(0, percent || 0));
  const overhang = filled <= 6 ? 34 : filled <= 95 ? 20 : 10;
  return (
    <View style={styles.bar}>
      <View style={styles.above}>
        {lots !== undefined && (
          <View
            style={[
              styles.tooltip,
              { width: wp(50 + 6 * Math.max(0, lots.length - 3)) },
              { right: `${100 - filled}%`, marginRight: -wp(overhang) },
            ]}
          >
            <View style={[styles.arrow, { left: wp(leftArrowVal(percent, frame)) }]} />
            <Label bold tight size={isNarrow(frame) ? 9 : 10} color="dark1" numberOfLines={1}>
              {lots} lot
            </Label>
          </View>
        )}
      </View>
      <LinearGradient
        colors={dark ? DARK_TRACK : LIGHT_TRACK}
        {...sideways}
        style={[styles.track, dark && styles.darkTrack]}
      >
        <LinearGradient colors={FILL} {...sideways} style={[styles.fill, { width: `${filled}%` }]} />
      </LinearGradient>
      <View style={styles.checkpoints}>
        {checkpoints.map((checkpoint, index) => (
          <Step key={index} {...checkpoint} />
        ))}
      </View>
    </View>
  );
};

const Step = ({ isReached, lots, unit, points }: Checkpoint) => {
  const styles = useStyles();
  const color = isReached ? 'greenDemo' : 'pendingTitle';
  return (
    <View style={[styles.step, points !== undefined && styles.wideStep]}>
      <View style={[styles.mark, isReached && styles.reached]}>
        {isReached && <Icon name="check" size={10} color={theme.white} />}
      </View>
      <Label bold size={10} line={13} color={color}>
        {lots}
      </Label>
      <Label size={8} line={11} color={color}>
        {unit}
      </Label>
      {points !== undefined && (
        <View style={styles.points}>
          <Icon name="gift" size={9} color={theme[color]} />
          <Label medium size={9} color={color}>
            {points}
          </Label>
        </View>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => {
  const inset = wp(18);
  return {
    bar: { flex: 1 },
    above: { height: wp(29), marginHorizontal: inset },
    tooltip: {
      position: 'absolute',
      height: wp(19),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: wp(6),
      backgroundColor: theme.white,
      boxShadow: '0 1px 4px rgba(37, 48, 60, 0.25)',
    },
    arrow: {
      position: 'absolute',
      bottom: -wp(2.5),
      width: wp(5),
      height: wp(5),
      backgroundColor: theme.white,
      transform: [{ rotate: '45deg' }],
    },
    track: { height: wp(8), marginHorizontal: inset, borderRadius: wp(4), overflow: 'hidden' },
    darkTrack: { borderWidth: 1, borderColor: '#344D70' },
    fill: { height: '100%', borderRadius: wp(4) },
    checkpoints: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: -wp(12),
      minHeight: wp(16),
    },
    step: { width: 2 * inset, alignItems: 'center' },
    wideStep: { width: 2 * inset + wp(16), marginHorizontal: -wp(8) },
    mark: {
      width: wp(16),
      height: wp(16),
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: wp(3),
      borderWidth: 2,
      borderRadius: wp(8),
      borderColor: theme.greyProgressBorder,
      backgroundColor: theme.white,
    },
    reached: { borderColor: theme.greenDemo, backgroundColor: theme.greenDemo },
    points: { flexDirection: 'row', alignItems: 'center', gap: wp(2) },
  };
});
