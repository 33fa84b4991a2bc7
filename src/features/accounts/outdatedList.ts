const listeners = new Set<() => void>();

/** The account list doesn't reload on a return, so it is told when an account may have changed under it. */
export const markListOutdated = () => listeners.forEach((listener) => listener());

export const onListOutdated = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
