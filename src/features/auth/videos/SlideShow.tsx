import type { ReactNode } from 'react';
import { prefersReducedMotion } from '@/platform/display/motion';
import { useTimeout } from '@/services/hooks';
import { Carousel } from '@/ui/lists/Carousel';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';

interface SlideShowProps {
  /** What a screen reader calls the slides. */
  names: string[];
  /** The slide in the middle. */
  index: number;
  onChange: (index: number) => void;
  renderSlide: (index: number) => ReactNode;
}

const AUTO_ADVANCE_MS = 5000;

/** A carousel that moves on by itself. The user swipes through it, or presses the slide to see. */
export const SlideShow = ({ names, index, onChange, renderSlide }: SlideShowProps) => {
  const styles = useStyles();
  const last = names.length - 1;

  useTimeout(
    () => onChange(index + 1),
    index === last || prefersReducedMotion() ? null : AUTO_ADVANCE_MS,
    index,
  );

  return (
    <Carousel
      count={names.length}
      index={index}
      onChange={onChange}
      slideSize={styles.slide}
      renderSlide={(slide) => (
        <Pressable
          role="button"
          aria-label={names[slide]}
          aria-current={slide === index}
          onPress={() => onChange(slide)}
          style={styles.content}
        >
          {renderSlide(slide)}
        </Pressable>
      )}
    />
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  slide: { width: wp(216), height: wp(300) },
  content: { flex: 1, borderRadius: wp(8), overflow: 'hidden' },
}));
