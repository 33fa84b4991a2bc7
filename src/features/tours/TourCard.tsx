import { ScrollView, View } from 'react-native';
import { useLiveText } from '@/platform/announce';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import type { Tour } from './types';

export interface TourControls {
  tour: Tour;
  /** The step that the user has moved to, counted from 1. Its text follows half a second later. */
  step: number;
  onNext: () => void;
  onBack: () => void;
  onSkip: () => void;
  onFinish: () => void;
}

type TourCardProps = TourControls & { shown: number; isTextHidden: boolean };

/** A step's text, the dots and the buttons. A text that is too long scrolls, so the buttons stay in reach. */
export const TourCard = ({ tour, step, shown, isTextHidden, ...on }: TourCardProps) => {
  const styles = useStyles();
  const { steps, finishLabel = translate('finish') } = tour;
  const { title, description } = steps[shown - 1]!;
  const isLast = shown === steps.length;
  return (
    <View style={styles.card}>
      <ScrollView
        persistentScrollbar
        {...useLiveText(isTextHidden ? undefined : `${title}. ${description}`)}
        aria-hidden={isTextHidden}
        style={[styles.text, isTextHidden && styles.hidden]}
      >
        <Label role="heading" bold size={14} line={20} color="greenDemo">
          {title}
        </Label>
        <Label color="white" style={styles.description}>
          {description}
        </Label>
      </ScrollView>
      {steps.length > 1 && (
        <View accessible role="img" aria-label={`Langkah ${step} dari ${steps.length}`} style={styles.dots}>
          {steps.map((_, index) => (
            <View key={index} style={[styles.dot, index + 1 === step && styles.currentDot]} />
          ))}
        </View>
      )}
      <View style={styles.buttons}>
        {!isLast && <TourButton look="skip" label={translate('skip')} onPress={on.onSkip} />}
        {shown > 1 && <TourButton look="back" label={translate('prev-tutorial')} onPress={on.onBack} />}
        <TourButton
          look="forward"
          label={isLast ? finishLabel : translate('next-tip')}
          onPress={isLast ? on.onFinish : on.onNext}
        />
      </View>
    </View>
  );
};

interface TourButtonProps {
  look: 'skip' | 'back' | 'forward';
  label: string;
  onPress: () => void;
}

const TourButton = ({ look, label, onPress }: TourButtonProps) => {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      hitSlop={{ top: 8, bottom: 8, left: 4, right: 4 }}
      onPress={onPress}
      style={({ pressed }) => [styles.button, styles[look], pressed && styles.pressed]}
    >
      <Label bold numberOfLines={1} color={look === 'back' ? 'greenDemo' : 'white'}>
        {label}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ hp, nz, wp }) => ({
  // Opaque, or the page's text would show through between the lines.
  card: {
    flexShrink: 1,
    gap: hp(10),
    marginHorizontal: wp(8),
    paddingHorizontal: wp(16),
    paddingVertical: hp(12),
    borderRadius: wp(8),
    backgroundColor: theme.darkChart,
  },
  text: { flexGrow: 0, flexShrink: 1 },
  hidden: { opacity: 0 },
  description: { marginTop: hp(4) },
  dots: { flexDirection: 'row', gap: wp(5) },
  dot: { width: hp(8), height: hp(8), borderRadius: hp(4), backgroundColor: theme.boxGrey },
  currentDot: { backgroundColor: theme.greenDemo },
  buttons: { flexDirection: 'row', gap: wp(10) },
  button: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: wp(80),
    minHeight: hp(30),
    paddingHorizontal: wp(8),
    borderRadius: nz(5),
  },
  skip: { borderWidth: 1, borderColor: theme.white },
  back: { borderWidth: 2, borderColor: theme.greenDemo, backgroundColor: theme.white },
  forward: { backgroundColor: theme.greenDemo },
  pressed: { opacity: 0.7 },
}));
