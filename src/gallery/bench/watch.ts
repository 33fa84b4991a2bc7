/** What the benchmark asks of the page that it measures. */

const seen = new Map<string, string>();
let drawings = 0;
let needless = 0;

/** Counts a drawing, and whether anything that it shows had changed. */
export const countDrawing = (part: string, shown: unknown) => {
  const now = JSON.stringify(shown) ?? '';
  drawings += 1;
  if (seen.get(part) === now) needless += 1;
  seen.set(part, now);
};

/** Calls `look` at every frame until the time is over, with the time since the frame before. */
const everyFrame = (duration: number, look: (gap: number) => void) =>
  new Promise<void>((resolve) => {
    const end = performance.now() + duration;
    let last: number | undefined;
    const frame = (now: number) => {
      look(now - (last ?? now));
      last = now;
      if (now < end) requestAnimationFrame(frame);
      else resolve();
    };
    requestAnimationFrame(frame);
  });

const watchFrames = async (duration: number) => {
  [drawings, needless] = [0, 0];
  let longest = 0;
  await everyFrame(duration, (gap) => {
    longest = Math.max(longest, gap);
  });
  return { longest, drawings, needless };
};

const STEP = 8;

/** The height of what shows no row in the worst frame. */
const watchBlank = async (duration: number) => {
  let worst = 0;
  await everyFrame(duration, () => {
    let blank = 0;
    for (let y = STEP / 2; y < innerHeight; y += STEP) {
      const hit = document.elementFromPoint(innerWidth / 2, y);
      if (!hit?.closest('[data-testid="product"]')) blank += STEP;
    }
    worst = Math.max(worst, blank);
  });
  return worst;
};

Object.assign(globalThis, { watchFrames, watchBlank });
