import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Freeze } from './Freeze';

/** Suspends rendering of a page that isn't in front. */
export const Frozen = ({ children }: { children: ReactNode }) => (
  <Freeze freeze={!useIsFocused()}>{children}</Freeze>
);
