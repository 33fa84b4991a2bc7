type Callback = (...args: unknown[]) => void;

/** The app's event loop: what its callbacks throw is collected, and after `stop` none of them runs. */
export const createRuntime = () => {
  const errors: string[] = [];
  const timers = new Set<number>();
  let isStopped = false;

  const guard = (callback: () => void) => () => {
    try {
      if (!isStopped) callback();
    } catch (error) {
      errors.push((error as Error)?.stack ?? String(error));
    }
  };
  const timer =
    (start: (callback: () => void, delay: number) => unknown) =>
    (callback: Callback, delay = 0, ...args: unknown[]) => {
      const id = Number(
        start(
          guard(() => callback(...args)),
          delay,
        ),
      );
      timers.add(id);
      return id;
    };
  const later = timer(setTimeout);
  const clearTimer = (id: unknown) => clearTimeout(id as number);

  return {
    errors,
    /** The HTTP requests in flight. */
    requests: new Set<object>(),
    later,
    clearTimer,
    queueMicrotask: (callback: Callback) => queueMicrotask(guard(callback)),
    timers: {
      setTimeout: later,
      setInterval: timer(setInterval),
      requestAnimationFrame: (callback: Callback) => later(() => callback(performance.now()), 16),
      clearTimeout: clearTimer,
      clearInterval: clearTimer,
      cancelAnimationFrame: clearTimer,
    },
    stop: () => {
      isStopped = true;
      timers.forEach(clearTimer);
    },
  };
};

export type Runtime = ReturnType<typeof createRuntime>;
