import {
  type DependencyList,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { onForegroundChange } from '@/platform/foreground';
import { DAY, dayjs } from '@/pure/dates';

/** Calls the latest callback every `delay` ms; not at all while that is null. */
export const useInterval = (callback: () => void, delay: number | null) => {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(() => tick(), delay);
    return () => clearInterval(timer);
  }, [delay]);
};

/** Calls the latest callback once after `delay` ms, never while that is null. A new `subject` restarts it. */
export const useTimeout = (callback: () => void, delay: number | null, subject?: unknown) => {
  const fire = useEffectEvent(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setTimeout(() => fire(), delay);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- the subject is there to restart it
  }, [delay, subject]);
};

/** The value once it has stayed the same for `delay` ms. */
export const useDebounce = <Value>(value: Value, delay: number) => {
  const [settled, setSettled] = useState(value);
  useTimeout(() => setSettled(() => value), delay, value);
  return settled;
};

/** True for `duration` ms after a change of the value, unless it changes back meanwhile. */
export const useHasJustChanged = (value: unknown, duration: number) => useDebounce(value, duration) !== value;

const CHECK_MS = 60_000;
const whenTimePasses = (listener: () => void) => {
  const timer = setInterval(listener, CHECK_MS);
  const stop = onForegroundChange(listener);
  return () => {
    clearInterval(timer);
    stop();
  };
};

/** Today's date, such as "2024-01-31". It also changes at midnight on a page that stays open. */
export const useToday = () => useSyncExternalStore(whenTimePasses, () => dayjs().format(DAY));

/** An effect that skips the first render. */
export const useDidUpdateEffect = (action: () => void, dependencies: DependencyList) => {
  const isMounted = useRef(false);
  const run = useEffectEvent(action);
  useEffect(() => {
    if (isMounted.current) run();
    isMounted.current = true;
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the caller names them
  }, dependencies);
};
