const listeners = new Set<() => void>();

/** The account list doesn't reload on focus, so it is notified when an account may have changed. */
export const markListOutdated = () => listeners.forEach((listener) => listener());

export const onListOutdated = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
