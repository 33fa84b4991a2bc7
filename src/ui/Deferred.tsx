import { type ReactNode, useDeferredValue } from 'react';

/** For content below the first screen of a page. It renders after the rest, in small steps that don't block taps. */
export const Deferred = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
