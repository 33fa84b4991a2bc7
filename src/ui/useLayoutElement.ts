import { useRef } from 'react';
import type { View } from 'react-native';
import { store } from '@/store';
import { pushLayoutElement } from '@/store/general';

/** Tells the tours where a view stands on the screen, each time it is laid out. Without a key it tells nothing. */
export const useLayoutElement = (key?: string) => {
  const ref = useRef<View>(null);
  const register = () =>
    ref.current?.measure((fx, fy, width, height, px, py) =>
      store.dispatch(pushLayoutElement(key ?? '', { fx, fy, width, height, px, py })),
    );
  return { ref, onLayout: key === undefined ? undefined : register };
};
