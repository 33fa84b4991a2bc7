import { type ComponentType, lazy, Suspense, useState } from 'react';

/**
 * A component that is loaded on first use. If loading fails, as when offline, it renders nothing, and the next use
 * tries again.
 */
export const lazyComponent = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => {
  const begin = (): ComponentType<Props> =>
    lazy(() =>
      load().catch(() => {
        latest = begin();
        return { default: Nothing };
      }),
    );
  let latest = begin();

  return (props: Props) => {
    const [{ Part }] = useState({ Part: latest });
    return (
      <Suspense>
        <Part {...props} />
      </Suspense>
    );
  };
};

const Nothing = () => null;
