/** So many jobs run at once; drawing the prices of a row takes some milliseconds on a slow phone. */
const AT_ONCE = 3;
const waiting = new Set<() => void>();
let done = 0;

/** Spreads what a tick sets off over turns of the event loop, so that it never holds up a touch. */
export const inTurn = (job: () => void) => {
  if (!done) setTimeout(nextTurn);
  if (done < AT_ONCE) job();
  else waiting.add(job);
  done += 1;
};

const nextTurn = () => {
  const jobs = [...waiting];
  waiting.clear();
  done = 0;
  jobs.forEach(inTurn);
};
