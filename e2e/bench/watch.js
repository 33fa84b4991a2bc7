/** Runs in the page that is measured, before the app. */

/** Calls `look` at every frame until the time is over, with the time since the frame before. */
const everyFrame = (duration, look) =>
  new Promise((resolve) => {
    const end = performance.now() + duration;
    let last;
    const frame = (now) => {
      look(now - (last ?? now));
      last = now;
      if (now < end) requestAnimationFrame(frame);
      else resolve();
    };
    requestAnimationFrame(frame);
  });

/** The longest frame, in ms. */
globalThis.watchFrames = async (duration) => {
  let longest = 0;
  await everyFrame(duration, (time) => {
    longest = Math.max(longest, time);
  });
  return Math.round(longest);
};

/** How far a long list was scrolled, and the height of what showed no row in the worst frame. */
globalThis.watchScrolling = async (duration) => {
  const list = [...document.querySelectorAll('div')].find(
    ({ scrollHeight, clientHeight }) => clientHeight && scrollHeight > 20 * clientHeight,
  );
  const { left, top, bottom } = list.getBoundingClientRect();
  const STEP = 4;
  let blank = 0;
  await everyFrame(duration, () => {
    let height = 0;
    for (let y = top + 1; y < bottom; y += STEP) {
      // Where no row is, there is what holds them all.
      const found = document.elementFromPoint(left + list.clientWidth / 2, y);
      if (found.offsetHeight > innerHeight) height += STEP;
    }
    blank = Math.max(blank, height);
  });
  return { blank, scrolled: list.scrollTop };
};

/** React tells its developer tools of every commit, and marks with this flag what it drew for it. */
const DRAWN = 1;
let drawn;

/** Goes through what a commit touched. Whatever stands in the row of a list has the row's item above it. */
const visit = (fiber, symbol) => {
  const row = fiber.memoizedProps?.item?.symbol ?? symbol;
  if (row && fiber.flags & DRAWN) drawn.add(row);
  if (fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) visit(child, row);
};

globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  checkDCE: () => {},
  onCommitFiberUnmount: () => {},
  onCommitFiberRoot: (_renderer, { current }) => drawn && visit(current),
};

/** The symbols in whose rows something was drawn. */
globalThis.watchRows = async (duration) => {
  drawn = new Set();
  await everyFrame(duration, () => {});
  const symbols = [...drawn];
  drawn = undefined;
  return symbols;
};
