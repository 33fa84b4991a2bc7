import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/foreground';

/** The page that a component stands on. What is mounted at the root stands on none and is always in front. */
export type Page = ContextType<typeof NavigationContext>;
export const usePage = (): Page => use(NavigationContext);

export const isInFront = (page: Page) => page?.isFocused() ?? true;

const onFrontChange = (page: Page, listener: () => void) => {
  const stops = [page?.addListener('focus', listener), page?.addListener('blur', listener)];
  return () => stops.forEach((stop) => stop?.());
};

/** Runs `start` whenever the page comes to the front, and what that returned when it leaves. Draws nothing anew. */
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

/** Runs whenever the page comes to the front; from the second time on as a return. */
export const useArrival = (callback: (isReturn: boolean) => void) => {
  const page = usePage();
  const arrive = useEffectEvent(callback);
  useEffect(() => {
    let isReturn = false;
    return whileInFront(page, () => {
      arrive(isReturn);
      isReturn = true;
      return () => {};
    });
  }, [page]);
};

/** Whether this page is in front and the user has the app before them. */
export const useInFront = () => {
  const page = usePage();
  const subscribe = (listener: () => void) => {
    const stops = [onFrontChange(page, listener), onForegroundChange(listener)];
    return () => stops.forEach((stop) => stop());
  };
  return useSyncExternalStore(subscribe, () => isInFront(page) && isInForeground());
};
