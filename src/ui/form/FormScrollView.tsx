import { createContext, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';
import { prefersReducedMotion } from '@/platform/display/motion';
import { scrollerProps } from '@/platform/input/desktop';
import { useSizes } from '../sizes';

interface FormScroll {
  scrollIntoView: (field: View) => void;
  /** The field being typed in, or null. It is kept in view when the keyboard opens. */
  setActiveField: (field: View | null) => void;
}

export const FormScrollContext = createContext<FormScroll | null>(null);

/** Phones and browsers have this method; the typings lack it. */
type WithContent = ScrollView & { getInnerViewRef: () => View | null };

/** A scroll view whose fields can scroll themselves into view. */
export const FormScrollView = ({
  ref,
  onLayout,
  onScroll,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const { wp } = useSizes();
  const scrollView = useRef<WithContent>(null);
  const viewport = useRef({ offset: 0, height: 0 });
  const activeField = useRef<View>(null);
  useImperativeHandle(ref, () => scrollView.current!, []);

  const scrollIntoView = (field: View) => {
    const content = scrollView.current?.getInnerViewRef();
    if (!content) return;
    field.measureLayout(content, (_x, top, _width, fieldHeight) => {
      const { offset, height } = viewport.current;
      // Room for the label above the field and for an error that may appear below it.
      const margin = wp(32);
      const y = Math.max(0, Math.min(top - margin, Math.max(offset, top + fieldHeight + margin - height)));
      if (y !== offset) scrollView.current?.scrollTo({ y, animated: !prefersReducedMotion() });
    });
  };
  const setActiveField = (field: View | null) => {
    activeField.current = field;
    if (field) scrollIntoView(field);
  };

  return (
    <FormScrollContext value={{ scrollIntoView, setActiveField }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...scrollerProps}
        {...props}
        ref={scrollView}
        onScroll={(event) => {
          viewport.current.offset = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
        onLayout={(event) => {
          const { height } = event.nativeEvent.layout;
          const hasShrunk = height < viewport.current.height;
          viewport.current.height = height;
          if (hasShrunk && activeField.current) scrollIntoView(activeField.current);
          onLayout?.(event);
        }}
      />
    </FormScrollContext>
  );
};
