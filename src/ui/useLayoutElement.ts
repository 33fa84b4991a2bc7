import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { measureElement, registerElement } from './tours';

/** Lets the tours find a view, and stores its position after each layout. Does nothing without a key. */
export const useLayoutElement = (key?: string) => {
  const ref = useRef<View>(null);
  useEffect(() => (key === undefined ? undefined : registerElement(key, ref)), [key]);
  return { ref, onLayout: key === undefined ? undefined : () => void measureElement(key, ref.current) };
};
