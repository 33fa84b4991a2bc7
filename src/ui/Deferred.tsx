import { type ReactNode, useDeferredValue } from 'react';

/** For content below a page's first screen: it renders after the rest, in steps that don't block taps. */
export const Deferred = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
