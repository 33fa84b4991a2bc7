/** Runs in the page that is measured, before the app. */

/** Calls `onFrame` at every frame until the time is over, with the time since the frame before. */
const everyFrame = (duration, onFrame) =>
  new Promise((resolve) => {
    const end = performance.now() + duration;
    let last;
    const frame = (now) => {
      onFrame(now - (last ?? now));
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

/** How far a long list was scrolled, and the blank height in the worst frame. */
globalThis.watchScrolling = async (duration) => {
  const list = [...document.querySelectorAll('div')].find(
    ({ scrollHeight, clientHeight }) => clientHeight && scrollHeight > 20 * clientHeight,
  );
  const view = list.getBoundingClientRect();
  const heightInView = (element) => {
    const { top, bottom } = element.getBoundingClientRect();
    return Math.max(0, Math.min(bottom, view.bottom) - Math.max(top, view.top));
  };
  const holder = list.querySelector('[data-list-index]').parentElement;
  let blank = 0;
  // Uses the rows' bounding boxes: hit tests would cost more per frame than the rows do.
  await everyFrame(duration, () => {
    const rows = [...holder.querySelectorAll(':scope > [data-list-index]')];
    const covered = rows.reduce((sum, row) => sum + heightInView(row), 0);
    blank = Math.max(blank, Math.floor(heightInView(holder) - covered));
  });
  return { blank, scrolled: list.scrollTop };
};

/** Scrolls the element with this test id to its end and back. */
globalThis.scrollDownAndUp = (testId, duration) => {
  const list = document.querySelector(`[data-testid="${testId}"]`);
  const distance = list.scrollHeight - list.clientHeight;
  let elapsed = 0;
  return everyFrame(duration, (time) => {
    elapsed += time;
    list.scrollTop = distance * Math.sin((Math.PI * elapsed) / duration);
  });
};

/** React reports every commit to its developer tools, and sets this flag on the fibers that rendered. */
const RENDERED = 1;
let rendered;

/** Walks the fibers that a commit touched. Each belongs to the row of its nearest ancestor with an `item`. */
const visit = (fiber, parentRow) => {
  const item = fiber.memoizedProps?.item;
  const row = item?.ticket?.toString() ?? item?.symbol ?? parentRow;
  if (row && fiber.flags & RENDERED) rendered.add(row);
  if (fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) visit(child, row);
};

globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  checkDCE: () => {},
  onCommitFiberUnmount: () => {},
  onCommitFiberRoot: (_renderer, { current }) => rendered && visit(current),
};

/** The tickets or symbols of the rows in which something rendered. */
globalThis.watchRows = async (duration) => {
  rendered = new Set();
  await everyFrame(duration, () => {});
  const rows = [...rendered];
  rendered = undefined;
  return rows;
};

const isShown = (text) => {
  const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (nodes.nextNode()) {
    const { data, parentElement } = nodes.currentNode;
    if (data === text && parentElement.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      return true;
  }
  return false;
};

/** The time from the start of the page until the frame that shows `text` has been painted. */
globalThis.timeUntilShown = (text) =>
  new Promise((resolve) => {
    const frame = () => {
      if (isShown(text)) setTimeout(() => resolve(Math.round(performance.now())));
      else requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });

/** Sets `tapTime` to the time from the next tap until the frame that shows `text` has been painted. */
globalThis.watchTap = (text) => {
  if (isShown(text)) throw new Error(`"${text}" shows before the tap.`);
  globalThis.tapTime = new Promise((resolve, reject) => {
    const onTap = ({ timeStamp }) => {
      const elapsed = () => Math.round(performance.now() - timeStamp);
      const frame = () => {
        if (isShown(text)) setTimeout(() => resolve(elapsed()));
        else if (elapsed() > 30_000) reject(new Error(`"${text}" never showed.`));
        else requestAnimationFrame(frame);
      };
      requestAnimationFrame(frame);
    };
    addEventListener('pointerup', onTap, { capture: true, once: true });
  });
};

const scripts = new Map();
new MutationObserver((changes) => {
  for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
    if (node.localName !== 'script' || !node.src) continue;
    const loaded = new Promise((resolve) => {
      node.addEventListener('load', resolve);
      node.addEventListener('error', resolve);
    });
    scripts.set(new URL(node.src).pathname, loaded);
  }
}).observe(document, { childList: true, subtree: true });

/** The paths of the scripts asked for so far, once they have run. */
globalThis.loadedScripts = async () => {
  await Promise.all(scripts.values());
  return [...scripts.keys()];
};
