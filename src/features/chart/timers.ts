/** Timers that are cancelled together. */
export const createTimers = () => {
  const running = new Set<ReturnType<typeof setTimeout>>();
  return {
    after: (ms: number, run: () => void) => {
      const timer = setTimeout(() => {
        running.delete(timer);
        run();
      }, ms);
      running.add(timer);
    },
    clear: () => {
      running.forEach(clearTimeout);
      running.clear();
    },
  };
};
