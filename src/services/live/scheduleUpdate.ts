/** Jobs per turn of the event loop: rendering a row's prices takes a few milliseconds on a slow phone. */
const BATCH_SIZE = 3;
const waiting = new Set<() => void>();
let done = 0;

/** Spreads a tick's re-renders over turns of the event loop, so that they never block a touch. */
export const scheduleUpdate = (job: () => void) => {
  if (!done) setTimeout(runNextBatch);
  if (done < BATCH_SIZE) job();
  else waiting.add(job);
  done += 1;
};

const runNextBatch = () => {
  const jobs = [...waiting];
  waiting.clear();
  done = 0;
  jobs.forEach(scheduleUpdate);
};
