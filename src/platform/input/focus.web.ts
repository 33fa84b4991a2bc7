import { bringIntoWindow } from '../display/frame.web';

// An iPhone would zoom into each field with a small text, and stay there. Fingers can zoom all the same.
if (navigator.userAgent.includes('iPhone'))
  document.querySelector<HTMLMetaElement>('meta[name=viewport]')!.content += ', maximum-scale=1';

/** Hides what a layer covers from the keyboard and from screen readers. */
export const coveredProps = (covered: boolean): object => ({
  ref: (element: HTMLElement | null) => {
    if (element) element.inert = covered;
  },
});

export const inertProps = coveredProps;

/** The elements that had the focus before each open layer, and before the closed layers that led to it. */
const owners: Element[] = [];
let layers = 0;
/** How far the window was scrolled before the first of them. */
let scrolled = 0;
let pressed: unknown;

/** A button that is disabled while it sends loses the focus. */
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
  // Where two layers opened at once, the lower one never had the focus.
  const candidates = [...document.querySelectorAll('[role=dialog]'), ...owners];
  const next = candidates.findLast((element) => element.isConnected && !element.closest('[inert]'));
  const isLost = document.activeElement === document.body;
  if (isLost && next instanceof HTMLElement) next.focus({ preventScroll: true });
  if (--layers > 0) return;
  owners.length = 0;
  document.documentElement.scrollTop = scrolled;
};

/** A low window is still scrolled to the button that led to this page. */
export const startAtTop = (page: HTMLElement) => {
  if (page.contains(document.activeElement)) return;
  scrolled = 0;
  document.documentElement.scrollTop = 0;
};

/** Moves the focus to a layer's dialog, unless one of its fields has taken it. */
export const takeFocus = (layer: unknown) => {
  if (!(layer instanceof HTMLElement) || layer.contains(document.activeElement)) return;
  const dialog = layer.querySelector<HTMLElement>('[role=dialog]') ?? layer;
  // A page that opens behind the loader can't be focused yet: it is next once the layer has gone.
  if (dialog.closest('[inert]')) return void owners.push(dialog);
  dialog.focus({ preventScroll: true });
  bringIntoWindow(dialog);
};

/** A browser reads a new page's title by itself. */
export const enterTitle = (_title: unknown) => {};

let isMouseDown = false;
addEventListener('mousedown', () => (isMouseDown = true), true);
addEventListener('mouseup', () => (isMouseDown = false), true);

/** Runs at once, or after the click in progress has reached its target. */
export const afterMouseUp = (run: () => void) => {
  if (isMouseDown) addEventListener('mouseup', run, { once: true, capture: true });
  else run();
};
