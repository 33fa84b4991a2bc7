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

  type Work = (isOverdue: boolean) => Work | null | undefined;
  const scheduleCallback = (_priority: number, work: Work) => {
    const task: { work?: Work | null } = { work };
    const run = guard(() => {
      const rest = task.work?.(false);
      if (!rest || !task.work) return;
      task.work = rest;
      setImmediate(run);
    });
    setImmediate(run);
    return task;
  };

  return {
    errors,
    /** Without a native scheduler React works in microtasks, between which no timer or reply gets through. */
    scheduler: {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_scheduleCallback: scheduleCallback,
      unstable_cancelCallback: (task: { work?: Work | null }) => (task.work = null),
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_shouldYield: () => false,
      unstable_requestPaint: () => {},
      unstable_now: () => performance.now(),
    },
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
