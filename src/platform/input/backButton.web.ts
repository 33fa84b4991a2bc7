/**
 * Spare history entries with the same address keep the browser's back button inside the app. Browsers skip
 * entries that were pushed without a user gesture, such as during a step back, so they are added on a touch
 * or a key press, enough for many steps in a row.
 */
const SPARE_ENTRIES = 20;
/**
 * Pushing all at once would delay the page that the touch opens. The rest follow while the gesture counts.
 */
const ENTRIES_AT_ONCE = 2;
const REST_DELAY_MS = 500;

/** The newest first. */
const handlers: (() => boolean)[] = [];
let left = spareEntries();
let restTimer: ReturnType<typeof setTimeout> | undefined;
/**
 * Whether the app itself is stepping back over a frame's entries. If the user has gone back within the frame,
 * that leads too far, and must not count as a press of the back button.
 */
let isStepping = false;
const STEP_MS = 100;

/** Treats the browser's back button and Escape like a phone's back button. */
export const onBackPress = (handler: () => boolean) => {
  handlers.unshift(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
  };
};

/**
 * The pages that the user visits in a frame stay in the browser's history when the frame is gone. The
 * returned function, called then, steps back over them, or each would take a press of the back button.
 */
export const trackFrame = () => {
  const start = { length: history.length, left };
  return () => {
    const added = history.length - start.length;
    if (added <= 0 || left !== start.left || left < added) return;
    isStepping = true;
    setTimeout(() => (isStepping = false), STEP_MS);
    history.go(-added);
  };
};

/** A browser has the Escape key for this. */
export const escapeProps = {};

/** Returns whether anything took the press. A system dialog swallows it, as on a phone. */
const pressBack = () =>
  document.querySelector('dialog[open]') !== null || handlers.some((handler) => handler());

const fillTo = (count: number) => {
  while (left < count) history.pushState({ spare: ++left }, '');
};

const addSpareEntries = () => {
  fillTo(Math.min(left + ENTRIES_AT_ONCE, SPARE_ENTRIES));
  clearTimeout(restTimer);
  restTimer = setTimeout(() => fillTo(SPARE_ENTRIES), REST_DELAY_MS);
};
addEventListener('pointerdown', addSpareEntries);
/** In the capture phase, because text fields stop key events. */
addEventListener(
  'keydown',
  (event) => {
    addSpareEntries();
    if (event.key === 'Escape' && !event.isComposing && !blurField()) pressBack();
  },
  true,
);

addEventListener('popstate', () => {
  clearTimeout(restTimer);
  const isStepBack = spareEntries() < left;
  left = spareEntries();
  if (isStepBack && !isStepping && !pressBack()) history.go(-left - 1);
});

/** The first Escape only leaves a text field, as a phone's first back press only hides the keyboard. */
const blurField = () => {
  const field = document.activeElement as HTMLElement | null;
  const isTyping = field?.matches('textarea, input:not([type=checkbox], [type=radio])');
  if (isTyping) field?.blur();
  return isTyping;
};

function spareEntries(): number {
  return history.state?.spare ?? 0;
}
