import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { usePage } from '@/services/hooks/front';
import { measureElement, registerElement } from './tours';

/** Lets the tours find a view, and stores its position after each layout. Does nothing without a key. */
export const useLayoutElement = (key?: string) => {
  const ref = useRef<View>(null);
  const page = usePage();
  useLayoutEffect(() => (key === undefined ? undefined : registerElement({ key, ref, page })), [key, page]);
  return { ref, onLayout: key === undefined ? undefined : () => void measureElement(key) };
};
