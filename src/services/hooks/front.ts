import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/foreground';

/** The navigation object of a component's page. Root overlays have none, and always count as focused. */
export type Page = ContextType<typeof NavigationContext>;
export const usePage = (): Page => use(NavigationContext);

export const isInFront = (page: Page) => page?.isFocused() ?? true;

const onFrontChange = (page: Page, listener: () => void) => {
  const stops = [page?.addListener('focus', listener), page?.addListener('blur', listener)];
  return () => stops.forEach((stop) => stop?.());
};

/** Runs `start` on every focus, and its clean-up on blur. Causes no re-render. */
export const whileInFront = (page: Page, start: () => () => void) => {
  let stop: (() => void) | undefined;
  const adjust = () => {
    if (isInFront(page)) stop ??= start();
    else {
      stop?.();
      stop = undefined;
    }
  };
  adjust();
  const ignore = onFrontChange(page, adjust);
  return () => {
    ignore();
    stop?.();
  };
};

/** Runs on every focus of the page; `isReturn` from the second time on. */
export const useOnFocus = (callback: (isReturn: boolean) => void) => {
  const page = usePage();
  const onFocus = useEffectEvent(callback);
  useEffect(() => {
    let isReturn = false;
    return whileInFront(page, () => {
      onFocus(isReturn);
      isReturn = true;
      return () => {};
    });
  }, [page]);
};

/** Whether this page is focused and the app is in the foreground. */
export const useInFront = () => {
  const page = usePage();
  const subscribe = (listener: () => void) => {
    const stops = [onFrontChange(page, listener), onForegroundChange(listener)];
    return () => stops.forEach((stop) => stop());
  };
  return useSyncExternalStore(subscribe, () => isInFront(page) && isInForeground());
};
