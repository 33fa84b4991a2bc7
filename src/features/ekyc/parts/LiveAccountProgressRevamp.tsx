import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from '@/platform/views/Svg';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const STAGES = { document: 'Upload Foto', form: 'Isi Formulir', agreement: 'Perjanjian' };
const TITLES = Object.values(STAGES);

const RADIUS = 13.85;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

interface ProgressProps {
  stage: keyof typeof STAGES;
  /** How far the stage has come, from 0 to 1. */
  currentStep?: number;
}

/** The three stages of an application, above its pages. */
export const LiveAccountProgressRevamp = ({ stage, currentStep = 1 }: ProgressProps) => {
  const styles = useStyles();
  const current = TITLES.indexOf(STAGES[stage]);
  return (
    <View
      role="progressbar"
      aria-label={STAGES[stage]}
      aria-valuenow={Math.round(currentStep * 100)}
      style={styles.panel}
    >
      <View style={[styles.row, styles.titles]}>
        {TITLES.map((title, index) => (
          <Label
            key={title}
            medium
            center
            tight
            color={index > current ? 'pendingTitle' : 'greenDemo'}
            style={styles.title}
          >
            {title}
          </Label>
        ))}
      </View>
      <View style={styles.row}>
        {TITLES.map((title, index) => (
          <Fragment key={title}>
            {index > 0 && <View style={[styles.connector, index <= current && styles.passed]} />}
            <View style={[styles.ring, index < current && styles.passed]}>
              {index >= current && <Arc share={index === current ? currentStep : 0} />}
              <Label
                medium
                color={index < current ? 'white' : index === current ? 'greenDemo' : 'pendingTitle'}
              >
                {index + 1}
              </Label>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
};

const Arc = ({ share }: { share: number }) => {
  const ring = { cx: 15, cy: 15, r: RADIUS, fill: 'none', strokeWidth: 2.3 };
  return (
    <Svg viewBox="0 0 30 30" width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Circle {...ring} stroke={theme.unFilledProgressCircle} />
      {share > 0 && (
        <Circle
          {...ring}
          stroke={theme.greenDemo}
          strokeDasharray={`${share * CIRCUMFERENCE} ${CIRCUMFERENCE}`}
          transform="rotate(-90 15 15)"
        />
      )}
    </Svg>
  );
};

const useStyles = createUseStyles(({ hp, wp }) => ({
  panel: { minHeight: hp(70), justifyContent: 'center', gap: wp(6), backgroundColor: theme.dark1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The font scales with the width too, so that the titles begin and end where the page's content does.
  titles: { gap: wp(39) },
  title: { width: wp(90), fontSize: wp(10) },
  ring: {
    width: wp(30),
    height: wp(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(15),
  },
  connector: {
    width: wp(89),
    height: 2,
    marginHorizontal: wp(5),
    backgroundColor: 'rgba(103, 113, 134, 0.5)',
  },
  passed: { backgroundColor: theme.greenDemo },
}));
