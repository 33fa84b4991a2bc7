import { type ComponentType, lazy, Suspense, useState } from 'react';

/**
 * A component that is loaded on first use. If loading fails, as when offline, it renders nothing, and the
 * next use tries again. Once `load` has resolved, it renders at once.
 */
export const lazyComponent = <Props extends object>(
  importPart: () => Promise<{ default: ComponentType<Props> }>,
) => {
  const load = async () => {
    const part = await importPart();
    latest = part.default;
    return part;
  };
  const begin = (): ComponentType<Props> =>
    lazy(() =>
      load().catch(() => {
        latest = begin();
        return { default: Nothing };
      }),
    );
  let latest = begin();

  const Lazy = (props: Props) => {
    'use no memo';
    const [{ Part }] = useState({ Part: latest });
    return (
      <Suspense>
        <Part {...props} />
      </Suspense>
    );
  };
  return Object.assign(Lazy, { load });
};

const Nothing = () => null;
