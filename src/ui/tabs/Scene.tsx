import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useState, type ContextType, type ReactNode } from 'react';

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;
type Listener = () => void;

/**
 * One of several scenes on a page, such as a tab's. A hidden scene stays mounted but counts as unfocused, so
 * that its feeds and pollers stop as they do under another page.
 */
export const Scene = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => {
  const page = use(NavigationContext);
  const [scene] = useState(() => page && createScene(page, isShown));
  useLayoutEffect(() => scene?.show(isShown), [scene, isShown]);
  return <NavigationContext value={scene?.navigation}>{children}</NavigationContext>;
};

const createScene = (page: Navigation, initiallyShown: boolean) => {
  let isShown = initiallyShown;
  const listeners = { focus: new Set<Listener>(), blur: new Set<Listener>() };

  const addListener = (event: string, listener: Listener) => {
    if (event !== 'focus' && event !== 'blur') return page.addListener(event as 'focus', listener);
    const stop = page.addListener(event, () => {
      if (isShown) listener();
    });
    listeners[event].add(listener);
    return () => {
      stop();
      listeners[event].delete(listener);
    };
  };
  return {
    navigation: { ...page, addListener, isFocused: () => isShown && page.isFocused() } as Navigation,
    show: (shown: boolean) => {
      if (shown === isShown) return;
      isShown = shown;
      if (page.isFocused()) listeners[shown ? 'focus' : 'blur'].forEach((listener) => listener());
    },
  };
};
