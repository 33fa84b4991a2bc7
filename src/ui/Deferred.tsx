import { type ReactNode, useDeferredValue } from 'react';

/**
 * For what lies below the first screen of a page. It is drawn after the rest, in small steps between which a tap
 * gets through.
 */
export const Deferred = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
