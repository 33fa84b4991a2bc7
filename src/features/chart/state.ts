import { useSyncExternalStore } from 'react';

/** A small observable store outside React. */
export const createState = <State extends object>(initial: State) => {
  let state = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => state,
    set: (change: Partial<State>) => {
      state = { ...state, ...change };
      listeners.forEach((listener) => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

export const useSelected = <State extends object, Value>(
  { get, subscribe }: ReturnType<typeof createState<State>>,
  select: (state: State) => Value,
) => useSyncExternalStore(subscribe, () => select(get()));
