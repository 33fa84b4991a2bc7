import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { FlashProps } from './Flash';

/** An invisible view that shows for a moment whenever `play` is called. It fades off the JS thread. */
export const Flash = ({ ref, style }: FlashProps) => {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    play: () => {
      const element: unknown = view.current;
      if (element instanceof HTMLElement) element.animate({ opacity: [1, 0] }, 800);
    },
  }));
  return <View ref={view} style={[style, { opacity: 0 }]} />;
};
