import { type ComponentType, lazy, Suspense, useState } from 'react';

/**
 * A part that is loaded when it is first needed. Where it can't be, as without a connection, its place stays empty,
 * and whoever needs it next tries again.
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
