import { Component, createContext, type ReactNode, type RefObject, Suspense, use, useRef } from 'react';

/** A real promise would keep every listener that React adds. */
const NEVER = { then() {} };
const ATTEMPTS_PER_INTERRUPTION = 10;
/** React tells all of a suspended tree about a changed context only if what suspends it reads a context. */
const AnyContext = createContext(undefined);

/**
 * Suspends rendering of its children and keeps their state. It replaces `react-freeze`, also in the native
 * stack (`metro.config.js`): React 19 can retry two suspended trees in turn without end, at full speed, until
 * another update commits. So `Interrupter` commits one after some attempts.
 */
export const Freeze = ({ freeze, children }: { freeze: boolean; children: ReactNode }) => {
  const interrupter = useRef<Interrupter>(null);
  return (
    <>
      <Interrupter ref={interrupter} />
      <Suspense>
        <Suspender freeze={freeze} interrupter={interrupter}>
          {children}
        </Suspender>
      </Suspense>
    </>
  );
};

interface SuspenderProps {
  freeze: boolean;
  interrupter: RefObject<Interrupter | null>;
  children: ReactNode;
}

const Suspender = ({ freeze, interrupter, children }: SuspenderProps) => {
  'use no memo';
  if (!freeze) return children;
  use(AnyContext);
  interrupter.current?.countAttempt();
  throw NEVER;
};

class Interrupter extends Component {
  private attempts = 0;

  countAttempt() {
    if (++this.attempts % ATTEMPTS_PER_INTERRUPTION === 0) setTimeout(() => this.forceUpdate());
  }

  override render() {
    return null;
  }
}
