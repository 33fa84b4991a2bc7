import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Freeze } from './Freeze';

/** Suspends rendering of a page that isn't in front, after one render in which the page learns of it. */
export const Frozen = ({ children }: { children: ReactNode }) => {
  const isFocused = useIsFocused();
  const [isFrozen, setFrozen] = useState(!isFocused);
  if (isFocused && isFrozen) setFrozen(false);
  useEffect(() => {
    if (isFocused) return;
    const timer = setTimeout(() => setFrozen(true));
    return () => clearTimeout(timer);
  }, [isFocused]);
  return <Freeze freeze={isFrozen}>{children}</Freeze>;
};
