import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { hasNativeDriver, prefersReducedMotion } from '@/platform/display/motion';

interface CarouselProps {
  count: number;
  /** The slide in the middle. */
  index: number;
  onChange: (index: number) => void;
  slideSize: { width: number; height: number };
  renderSlide: (index: number) => ReactNode;
}

interface Swipe {
  move: (dx: number) => void;
  release: (dx: number) => void;
}

/** Made once for a carousel: a new `PanResponder` would lose the distance of a swipe in progress. */
const createSwipes = () => {
  let latest: Swipe;
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
    onPanResponderMove: (_event, { dx }) => latest.move(dx),
    onPanResponderRelease: (_event, { dx }) => latest.release(dx),
    onPanResponderTerminate: () => latest.release(0),
  });
  return { panHandlers, update: (swipe: Swipe) => void (latest = swipe) };
};

/** Slides side by side, swiped with a finger or a mouse. */
export const Carousel = ({ count, index, onChange, slideSize, renderSlide }: CarouselProps) => {
  const [place] = useState(() => new Animated.Value(index));
  const { width, height } = slideSize;

  const slideTo = (toValue: number) => {
    const duration = prefersReducedMotion() ? 0 : 350;
    Animated.timing(place, { toValue, duration, useNativeDriver: hasNativeDriver }).start();
  };
  const follow = useEffectEvent(slideTo);
  useEffect(() => follow(index), [index]);

  const release = (dx: number) => {
    const next = index - Math.sign(dx) * Number(Math.abs(dx) > width / 5);
    if (next === index || next < 0 || next >= count) slideTo(index);
    else onChange(next);
  };
  const [swipes] = useState(createSwipes);
  useEffect(() => swipes.update({ move: (dx) => place.setValue(index - dx / width), release }));
  const around = (slide: number) => ({
    inputRange: [slide - 1, slide, slide + 1],
    extrapolate: 'clamp' as const,
  });

  return (
    <View {...swipes.panHandlers} style={[styles.carousel, { height }]}>
      {Array.from({ length: count }, (_, slide) => {
        const translateX = place.interpolate({
          inputRange: [0, 1],
          outputRange: [slide * width, (slide - 1) * width],
        });
        const scale = place.interpolate({ ...around(slide), outputRange: [0.9, 1, 0.9] });
        const opacity = place.interpolate({ ...around(slide), outputRange: [0.7, 1, 0.7] });
        return (
          <Animated.View
            key={slide}
            style={[styles.slide, slideSize, { opacity, transform: [{ translateX }, { scale }] }]}
          >
            {renderSlide(slide)}
          </Animated.View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  carousel: { alignItems: 'center', width: '100%', overflow: 'hidden', userSelect: 'none' },
  slide: { position: 'absolute' },
});
