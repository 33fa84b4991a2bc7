/** Long enough to see a request as pending, short enough to wait for. */
const DEFAULT_SECONDS = 5;

/** The broker's staff, who credit deposits, approve applications and answer tickets a little later. */
export const createBackOffice = () => {
  let pending: { secondsLeft: number; decide: () => void }[] = [];
  let isHeld = false;

  const advance = (seconds: number) => {
    for (const task of pending) task.secondsLeft -= seconds;
    const due = pending.filter(({ secondsLeft }) => secondsLeft <= 0);
    pending = pending.filter((task) => !due.includes(task));
    for (const { decide } of due) {
      try {
        decide();
      } catch (error) {
        // An exception in a timer would crash the whole broker.
        console.error(error);
      }
    }
  };

  return {
    /** `decide` checks for itself that the request still stands: it may have been cancelled meanwhile. */
    schedule: (decide: () => void, seconds = DEFAULT_SECONDS) => {
      pending.push({ secondsLeft: seconds, decide });
    },
    hold: () => {
      isHeld = true;
    },
    /** Everything pending is decided at once. */
    release: () => {
      isHeld = false;
      advance(Infinity);
    },
    tick: (seconds: number) => {
      if (!isHeld) advance(seconds);
    },
  };
};
