import type { Size } from './frame';

/** In a wider window, the app is shown inside a phone-sized frame. */
const MAX_PHONE_WIDTH = 500;
const PHONE = { width: 412, height: 915 };
const MIN_HEIGHT = 560;

const listeners = new Set<() => void>();
let landscape = false;
let followsDevice = false;
let frame: Size = PHONE;

export const frameSize = () => frame;
export const screenSize = frameSize;
export const statusBarHeight = () => 0;

/** Scrolls a window that is lower than the frame, such as that of a phone held sideways, to a part of the app. */
export const bringIntoWindow = (view: unknown) => {
  if (!(view instanceof HTMLElement)) return;
  const root = document.documentElement;
  // Where it comes to rest: a sheet is still sliding in.
  let top = 0;
  for (let part: Element | null = view; part instanceof HTMLElement; part = part.offsetParent)
    top += part.offsetTop;
  const below = top + view.offsetHeight - root.clientHeight;
  root.scrollTop = Math.min(Math.max(root.scrollTop, Math.min(top, below)), Math.max(top, below));
};

export const onFrameChange = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Rotates the phone frame. Without a frame, the user rotates the device. */
export const turnFrame = (toLandscape: boolean) => {
  landscape = toLandscape;
  layOut();
};

/** Lets the frame turn with a phone's browser, which can't be locked to portrait. */
export const followDevice = (follows: boolean) => {
  followsDevice = follows;
  layOut();
};

const fit = (window: Size): Size => {
  if (window.width <= MAX_PHONE_WIDTH) return window;
  if (landscape || (followsDevice && window.height < MIN_HEIGHT))
    return { width: Math.min(PHONE.height, window.width), height: Math.min(PHONE.width, window.height) };
  // In a low window the frame gets shorter instead of scaling down, so that texts stay readable.
  const height = Math.min(PHONE.height, Math.max(MIN_HEIGHT, window.height));
  return { width: Math.min(PHONE.width, Math.round((height * 9) / 16)), height };
};

/**
 * The body is the frame. It is positioned by a transform, which keeps fixed layers inside it and keeps measured
 * positions relative to its corner.
 */
const layOut = () => {
  const before = frame;
  // Unlike `innerWidth`, this doesn't grow with what overflows.
  const { clientWidth: width, clientHeight: height } = document.documentElement;
  frame = fit({ width, height });
  const left = Math.max(0, Math.round((width - frame.width) / 2));
  const top = Math.max(0, Math.round((height - frame.height) / 2));
  Object.assign(document.documentElement.style, { height: '100%', overflow: 'auto', background: '#d3dce2' });
  Object.assign(document.body.style, {
    width: `${frame.width}px`,
    height: `${frame.height}px`,
    margin: '0',
    overflow: 'hidden',
    background: '#f3f7f9',
    borderRadius: top > 0 ? '24px' : '0',
    boxShadow: '0 0 40px rgba(32, 40, 50, 0.2)',
    transform: `translate(${left}px, ${top}px)`,
  });
  if (before.width !== frame.width || before.height !== frame.height)
    for (const listener of listeners) listener();
};

if (globalThis.document) {
  layOut();
  window.addEventListener('resize', layOut);
}
