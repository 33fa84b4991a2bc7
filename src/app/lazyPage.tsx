import { type ComponentType, lazy, Suspense, useState } from 'react';
import { PageLoading } from './PageFrame';

/**
 * A page that is loaded when it first opens, without a spinner where it was preloaded. A script that couldn't
 * be fetched is fetched again at the next opening.
 */
export const lazyPage = (
  load: () => Promise<{ default: ComponentType }>,
  ifLoaded?: () => ComponentType | undefined,
) => {
  let loaded: ComponentType | undefined;
  const preload = async () => {
    const module = await load();
    loaded = module.default;
    return module;
  };
  const LazyPage = () => {
    // The compiler would lift the initialiser out of this closure.
    'use no memo';
    const [{ Page }] = useState(() => ({ Page: loaded ?? ifLoaded?.() ?? lazy(preload) }));
    return (
      <Suspense fallback={<PageLoading />}>
        <Page />
      </Suspense>
    );
  };
  return Object.assign(LazyPage, { load: preload });
};
