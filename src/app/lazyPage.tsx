import { type ComponentType, lazy, useState } from 'react';

/** A page that is loaded when it first opens. Where it was loaded before, no spinner flashes up. */
export const lazyPage = (load: () => Promise<{ default: ComponentType }>) => {
  let page: ComponentType = lazy(load);
  const LazyPage = () => {
    const [{ Page }] = useState({ Page: page });
    return <Page />;
  };
  const loadBefore = async () => {
    page = (await load()).default;
  };
  return Object.assign(LazyPage, { load: loadBefore });
};
