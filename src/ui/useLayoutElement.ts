import { useRef } from 'react';
import type { View } from 'react-native';
import { store } from '@/store';
import { pushLayoutElement } from '@/store/general';

/** Stores a view's position for the tours after each layout. Does nothing without a key. */
export const useLayoutElement = (key?: string) => {
  const ref = useRef<View>(null);
  const register = () =>
    ref.current?.measure((fx, fy, width, height, px, py) =>
      store.dispatch(pushLayoutElement(key ?? '', { fx, fy, width, height, px, py })),
    );
  return { ref, onLayout: key === undefined ? undefined : register };
};
