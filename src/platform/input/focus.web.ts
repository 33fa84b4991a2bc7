import { bringIntoWindow } from '../display/frame.web';

// An iPhone would zoom in on a focused field with small text, and not out again. Fingers can still zoom.
if (navigator.userAgent.includes('iPhone'))
  document.querySelector<HTMLMetaElement>('meta[name=viewport]')!.content += ', maximum-scale=1';

/** Hides what a layer covers from the keyboard and from screen readers. */
export const coveredProps = (covered: boolean): object => ({
  ref: (element: HTMLElement | null) => {
    if (element) element.inert = covered;
  },
});

export const inertProps = coveredProps;

/** The elements that had the focus when the layers opened. They stay here until all layers have closed. */
const owners: Element[] = [];
let layers = 0;
/** How far the window was scrolled before the first layer opened. */
let scrolled = 0;
let pressed: unknown;

/** Remembers the pressed control, because a button that is disabled while it sends a form loses the focus. */
export const rememberPress = (event?: { currentTarget: unknown }) => {
  pressed = event?.currentTarget;
};

/** Saves the focus; the returned function restores it once the layer has closed. */
export const saveFocus = (_isHere?: () => boolean) => {
  if (layers++ === 0) scrolled = document.documentElement.scrollTop;
  const focused = document.activeElement;
  const owner = focused === document.body ? pressed : focused;
  if (owner instanceof Element) owners.push(owner);
  return () => queueMicrotask(restoreFocus);
};

const restoreFocus = () => {
  // If two layers opened at once, the lower one never had the focus, so open dialogs are candidates too.
  const candidates = [...document.querySelectorAll('[role=dialog]'), ...owners];
  const next = candidates.findLast((element) => element.isConnected && !element.closest('[inert]'));
  const isLost = document.activeElement === document.body;
  if (isLost && next instanceof HTMLElement) next.focus({ preventScroll: true });
  if (--layers > 0) return;
  owners.length = 0;
  document.documentElement.scrollTop = scrolled;
};

/** Scrolls a low window back to the top: it is still scrolled to the button that opened this page. */
export const startAtTop = (page: HTMLElement) => {
  if (page.contains(document.activeElement)) return;
  scrolled = 0;
  document.documentElement.scrollTop = 0;
};

/** Moves the focus to a layer's dialog, unless one of its fields has taken it. */
export const takeFocus = (layer: unknown) => {
  if (!(layer instanceof HTMLElement) || layer.contains(document.activeElement)) return;
  const dialog = layer.querySelector<HTMLElement>('[role=dialog]') ?? layer;
  // A page that opens behind the loader can't be focused yet. It gets the focus once the loader has closed.
  if (dialog.closest('[inert]')) return void owners.push(dialog);
  dialog.focus({ preventScroll: true });
  bringIntoWindow(dialog);
};

/** A browser reads a new page's title by itself. */
export const enterTitle = (_title: unknown) => {};

let isMouseDown = false;
addEventListener('mousedown', () => (isMouseDown = true), true);
addEventListener('mouseup', () => (isMouseDown = false), true);

/** Runs at once, or when a pressed mouse button is released: then the click can no longer miss its target. */
export const afterMouseUp = (run: () => void) => {
  if (isMouseDown) addEventListener('mouseup', run, { once: true, capture: true });
  else run();
};
