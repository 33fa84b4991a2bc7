/** A browser opens six connections to a host. Polls take at most half of them, so that no order waits. */
const MAX_CONCURRENT_POLLS = 3;
const waiting: (() => void)[] = [];
let running = 0;

/** Runs a poll's call as soon as a connection is free for it, first come, first served. */
export const queuePoll = async <Result>(call: () => Promise<Result>) => {
  if (running < MAX_CONCURRENT_POLLS) running += 1;
  else await new Promise<void>((resume) => waiting.push(resume));
  try {
    return await call();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else running -= 1;
  }
};
