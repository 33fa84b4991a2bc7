import { createContext, type ReactNode, Suspense, use } from 'react';

/** Never settles. A real promise would keep every listener that React adds. */
const NEVER = { then() {} } as unknown as Promise<never>;
/** React tells all of a suspended tree about a changed context only if what suspends it reads a context. */
const AnyContext = createContext(undefined);

interface FreezeProps {
  freeze: boolean;
  children: ReactNode;
}

/**
 * Suspends rendering of its children and keeps their state. It replaces `react-freeze`, also in the native
 * stack (`metro.config.js`): that throws what it waits for, and React 19 can retry such trees without end, at
 * full speed. With `use` it doesn't: github.com/software-mansion/react-freeze/pull/42.
 */
export const Freeze = ({ freeze, children }: FreezeProps) => (
  <Suspense>
    <Suspender freeze={freeze}>{children}</Suspender>
  </Suspense>
);

const Suspender = ({ freeze, children }: FreezeProps) => {
  if (!freeze) return children;
  use(AnyContext);
  return use(NEVER);
};
