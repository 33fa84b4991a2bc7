import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Label } from '@/ui/Label';
import { hp, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const STAGES = ['document', 'form', 'agreement'] as const;
const TITLES = ['Upload Foto', 'Isi Formulir', 'Perjanjian'];

interface ProgressProps {
  stage: (typeof STAGES)[number];
  /** How far that stage has come, from 0 to 1. */
  currentStep?: number;
}

/** The three stages of an application, above its pages. */
export const LiveAccountProgressRevamp = ({ stage, currentStep = 1 }: ProgressProps) => {
  const styles = useStyles();
  const current = STAGES.indexOf(stage);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`Tahap ${current + 1} dari 3: ${TITLES[current]}`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(currentStep * 100)}
      style={styles.panel}
    >
      <View style={styles.titles}>
        {TITLES.map((title, index) => (
          <Label
            key={title}
            medium
            center
            size={10}
            color={index <= current ? 'greenDemo' : 'grey1'}
            style={styles.title}
          >
            {title}
          </Label>
        ))}
      </View>
      <View style={styles.rings}>
        {TITLES.map((title, index) => (
          <Fragment key={title}>
            {index > 0 && <View style={[styles.connector, index <= current && styles.reached]} />}
            <View style={[styles.ring, index < current && styles.reached]}>
              {index >= current && <Arc share={index === current ? currentStep : 0} />}
              <Label medium color={index < current ? 'white' : index === current ? 'greenDemo' : 'grey1'}>
                {index + 1}
              </Label>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
};

const RING = { cx: 15, cy: 15, r: 13.85, strokeWidth: 2.3, fill: 'none' };
const CIRCUMFERENCE = 2 * Math.PI * RING.r;

const Arc = ({ share }: { share: number }) => (
  <View style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%" viewBox="0 0 30 30">
      <Circle {...RING} stroke={theme.unFilledProgressCircle} />
      <Circle
        {...RING}
        stroke={theme.greenDemo}
        strokeDasharray={[share * CIRCUMFERENCE, CIRCUMFERENCE]}
        transform="rotate(-90 15 15)"
      />
    </Svg>
  </View>
);

const useStyles = createUseStyles(() => ({
  panel: {
    minHeight: hp(70),
    justifyContent: 'center',
    gap: wp(6),
    paddingBottom: wp(8),
    backgroundColor: theme.dark1,
  },
  titles: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { width: wp(90) },
  rings: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: wp(30) },
  ring: {
    width: wp(30),
    height: wp(30),
    borderRadius: wp(15),
    alignItems: 'center',
    justifyContent: 'center',
  },
  connector: { flex: 1, height: 2, marginHorizontal: wp(5), backgroundColor: 'rgba(103, 113, 134, 0.5)' },
  reached: { backgroundColor: theme.greenDemo },
}));
