import { use, useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Path, Svg } from '@/platform/views/Svg';
import { frameSize } from '@/platform/display/frame';
import { Video } from '@/platform/views/Video';
import { trackMixpanelPage } from '@/services/analytics';
import { useAppSelector } from '@/store';
import { useBackPress } from '@/ui/page/useBackPress';
import { CoveredContext } from '@/ui/sheets/Layer';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { measureElement } from '@/ui/tours';
import { type Box, placeOver, placeStep } from './placement';
import type { Picture } from './types';
import { TourCard, type TourControls } from './TourCard';

/** Between two steps only the dots and buttons show, while the page scrolls. */
const SWAP_MS = 500;
/** The least space between the card and the window's edge. */
const EDGE = 6;
/** How often elements are measured, since the page scrolls and goes on loading. */
const MEASURE_MS = 100;

/** The backdrop, the step's subject, and the card with its arrow. */
export const TourOverlay = (controls: TourControls) => {
  const { tour, step } = controls;
  const styles = useStyles();
  const { shown, isSwapping } = useShownStep(controls);
  const current = tour.steps[shown - 1]!;
  const coming = tour.steps[step - 1]!;
  useMeasuring(coming.element ?? coming.replaces);
  useMeasuring(coming.also?.replaces);
  const measured = useMeasured(current.element ?? current.replaces);
  const covered = useMeasured(coming.also?.replaces);
  const insets = use(SafeAreaInsetsContext);
  const [size, setSize] = useState(frameSize);
  const stage = { ...size, insetTop: insets?.top ?? 0, insetBottom: insets?.bottom ?? 0 };
  const { box, isCardBelow, isPicture } = placeStep(current, stage, measured);
  // The back button mustn't leave the page while its tour is shown.
  useBackPress(!use(CoveredContext), () => {});

  const isPointing = !isSwapping && box.height > 0;
  const side = isCardBelow
    ? { top: box.top + box.height, bottom: stage.insetBottom + EDGE }
    : ({
        top: stage.insetTop + EDGE,
        bottom: size.height - box.top,
        flexDirection: 'column-reverse',
      } as const);

  return (
    <View
      role="dialog"
      aria-label="Tur Aplikasi"
      tabIndex={-1}
      style={styles.overlay}
      onLayout={({ nativeEvent: { layout } }) => {
        const { width, height } = layout;
        if (width === size.width && height === size.height) return;
        setSize({ width, height });
        coming.scroll?.();
      }}
    >
      {isPointing && !isPicture ? (
        <Spotlight box={box} reach={size.width + size.height} />
      ) : (
        <View style={styles.veil} />
      )}
      {/* Images are mounted during the swap, to have loaded when they show. A clip would start unseen. */}
      <View key={step} style={[StyleSheet.absoluteFill, isSwapping && styles.hidden]}>
        {coming.picture && (isSwapping ? !coming.picture.clip : isPicture) && (
          <Cutout picture={coming.picture} box={box} />
        )}
        {coming.also && (
          <Cutout picture={coming.also.picture} box={placeOver(coming.also.picture, stage, covered)} />
        )}
      </View>
      <View style={[styles.side, side]}>
        <View style={[styles.arrow, !isPointing && styles.hidden]}>
          <Arrow to={box.left + box.width * (current.aim ?? 0.5)} pointsUp={isCardBelow} />
        </View>
        <TourCard {...controls} shown={shown} isTextHidden={isSwapping} />
      </View>
    </View>
  );
};

const useMeasured = (element?: string) =>
  useAppSelector((state) => state.generalReducer.layoutElements.find(({ key }) => key === element)?.element);

const useMeasuring = (element?: string) =>
  useEffect(() => {
    if (!element) return;
    const measure = () => void measureElement(element);
    measure();
    const timer = setInterval(measure, MEASURE_MS);
    return () => clearInterval(timer);
  }, [element]);

/** The step whose text is shown: that of `SWAP_MS` ago. Also scrolls to each new step and reports it. */
const useShownStep = ({ tour, step }: TourControls) => {
  const [shown, setShown] = useState(step);
  const enter = useEffectEvent((number: number) => {
    for (const page of tour.pages(number)) trackMixpanelPage(page);
    const { scroll, onEnter } = tour.steps[number - 1]!;
    scroll?.();
    onEnter?.();
  });
  const show = useEffectEvent((number: number) => tour.steps[number - 1]?.onShown?.());
  useEffect(() => {
    enter(step);
    const timer = setTimeout(() => setShown(step), SWAP_MS);
    return () => clearTimeout(timer);
  }, [step]);
  useEffect(() => void show(shown), [shown]);
  return { shown, isSwapping: shown !== step };
};

const Cutout = ({ picture: { image, clip }, box }: { picture: Picture; box: Box }) => {
  const styles = useStyles();
  return (
    <View aria-hidden testID="tour_picture" style={[styles.cutout, box]}>
      {clip ? (
        <Video source={clip} loop muted />
      ) : (
        <Image source={image} resizeMode="contain" style={styles.image} />
      )}
      <View style={styles.ring} />
    </View>
  );
};

/** A backdrop with a hole in it, drawn as the hole's border. */
const Spotlight = ({ box, reach }: { box: Box; reach: number }) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const around = {
    left: box.left - reach,
    top: box.top - reach,
    width: box.width + 2 * reach,
    height: box.height + 2 * reach,
    borderWidth: reach,
    borderRadius: reach + wp(8),
  };
  return (
    <>
      <View style={[styles.spotlight, around]} />
      <View testID="tour_spotlight" style={[styles.ring, box]} />
    </>
  );
};

const ARROW_HEIGHT = 44;
const VEIL = 'rgba(0, 0, 0, 0.85)';

/** Drawn from the card to the subject, which is `to` pixels from the left. */
const Arrow = ({ to, pointsUp }: { to: number; pointsUp: boolean }) => {
  const { wp } = useSizes();
  const [from, end, tip] = [wp(32), ARROW_HEIGHT - 6, 7];
  const line = `M${from} ${end}C${from} ${tip + 4} ${to} ${end} ${to} ${tip + 6}V${tip}`;
  return (
    <Svg width="100%" height={ARROW_HEIGHT} aria-hidden>
      <Path
        d={`${line}m-5 6l5-6 5 6`}
        transform={pointsUp ? undefined : `matrix(1 0 0 -1 0 ${ARROW_HEIGHT})`}
        fill="none"
        stroke={theme.white}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  overlay: { flex: 1, overflow: 'hidden', outlineWidth: 0 },
  veil: { position: 'absolute', inset: 0, backgroundColor: VEIL },
  spotlight: { position: 'absolute', borderColor: VEIL },
  cutout: { position: 'absolute', overflow: 'hidden', borderRadius: wp(8), backgroundColor: theme.dark1 },
  image: { width: '100%', height: '100%' },
  ring: { position: 'absolute', inset: 0, borderWidth: 2, borderColor: theme.greenDemo, borderRadius: wp(8) },
  side: { position: 'absolute', left: 0, right: 0 },
  arrow: { height: ARROW_HEIGHT },
  hidden: { opacity: 0 },
}));
