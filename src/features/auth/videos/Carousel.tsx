import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, View } from 'react-native';
import { hasNativeDriver, prefersReducedMotion } from '@/platform/motion';
import { Pressable } from '@/ui/Pressable';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';

interface CarouselProps {
  /** What a screen reader calls the slides. */
  names: string[];
  /** The one in the middle. */
  index: number;
  onChange: (index: number) => void;
  renderSlide: (index: number) => ReactNode;
}

/** The auto-advance interval. */
const AUTO_ADVANCE_MS = 5000;

/** Slides side by side. The user swipes through them, or presses the one to see. */
export const Carousel = ({ names, index, onChange, renderSlide }: CarouselProps) => {
  const styles = useStyles();
  const [place] = useState(() => new Animated.Value(index));
  const last = names.length - 1;
  const { width } = styles.slide;

  const goTo = (next: number) => {
    const toValue = Math.min(Math.max(next, 0), last);
    const duration = prefersReducedMotion() ? 0 : 350;
    Animated.timing(place, { toValue, duration, useNativeDriver: hasNativeDriver }).start();
    onChange(toValue);
  };
  const advance = useEffectEvent(() => goTo(index + 1));
  useEffect(() => {
    if (index === last || prefersReducedMotion()) return;
    const timer = setTimeout(() => advance(), AUTO_ADVANCE_MS);
    return () => clearTimeout(timer);
  }, [index, last]);

  const swipes = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
    onPanResponderMove: (_event, { dx }) => place.setValue(index - dx / width),
    onPanResponderRelease: (_event, { dx }) => goTo(index - Math.sign(dx) * Number(Math.abs(dx) > width / 5)),
    onPanResponderTerminate: () => goTo(index),
  });
  const around = (slide: number) => ({
    inputRange: [slide - 1, slide, slide + 1],
    extrapolate: 'clamp' as const,
  });

  return (
    <View {...swipes.panHandlers} style={styles.carousel}>
      {names.map((name, slide) => {
        const translateX = place.interpolate({
          inputRange: [0, 1],
          outputRange: [slide * width, (slide - 1) * width],
        });
        const scale = place.interpolate({ ...around(slide), outputRange: [0.9, 1, 0.9] });
        const opacity = place.interpolate({ ...around(slide), outputRange: [0.7, 1, 0.7] });
        return (
          <Animated.View
            key={name}
            style={[styles.slide, { opacity, transform: [{ translateX }, { scale }] }]}
          >
            <Pressable
              role="button"
              aria-label={name}
              aria-current={slide === index}
              onPress={() => goTo(slide)}
              style={styles.content}
            >
              {renderSlide(slide)}
            </Pressable>
          </Animated.View>
        );
      })}
    </View>
  );
};

const useStyles = createUseStyles(() => {
  const size = { width: wp(216), height: wp(300) };
  return {
    carousel: { alignItems: 'center', width: '100%', height: size.height, overflow: 'hidden' },
    slide: { ...size, position: 'absolute' },
    content: { flex: 1, borderRadius: wp(8), overflow: 'hidden' },
  };
});
