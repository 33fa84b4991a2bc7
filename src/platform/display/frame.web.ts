import type { Size } from './frame';

/** In a wider window, the app is shown inside a phone-sized frame. */
const MAX_PHONE_WIDTH = 500;
const PHONE = { width: 412, height: 915 };
/** In a window that is higher than wide, the frame may grow. */
const TABLET = { width: 500, height: 1110 };
const MIN_HEIGHT = 560;
/** Around the frame. */
const MARGIN = 24;

const listeners = new Set<() => void>();
let landscape = false;
let followsDevice = false;
let frame: Size = PHONE;
let top = 0;

export const frameSize = () => frame;
export const screenSize = frameSize;
export const statusBarHeight = () => 0;

/** Scrolls to a part of the app if the window is lower than the frame, as on a phone held sideways. */
export const bringIntoWindow = (view: unknown) => {
  if (!(view instanceof HTMLElement)) return;
  const root = document.documentElement;
  // Offsets ignore transforms, so they give the final place of a sheet that is still sliding in.
  let start = top;
  for (let part: Element | null = view; part instanceof HTMLElement; part = part.offsetParent)
    start += part.offsetTop;
  const end = start + view.offsetHeight - root.clientHeight;
  root.scrollTop = Math.min(Math.max(root.scrollTop, Math.min(start, end)), Math.max(start, end));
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

const fit = ({ width, height }: Size): Size => {
  if (width <= MAX_PHONE_WIDTH) return { width, height };
  // A phone held sideways has no room for a margin.
  if (height < MIN_HEIGHT && (landscape || followsDevice))
    return { width: Math.min(PHONE.height, width), height: Math.min(PHONE.width, height) };
  const room = width - 2 * MARGIN;
  if (landscape) return { width: Math.min(PHONE.height, room), height: PHONE.width };
  const most = height > width ? TABLET : PHONE;
  // In a low window the frame gets shorter instead of scaling down, so that texts stay readable.
  const frameHeight = Math.min(most.height, Math.max(MIN_HEIGHT, height - 2 * MARGIN));
  return { width: Math.min(most.width, room, Math.round((frameHeight * 9) / 16)), height: frameHeight };
};

/**
 * The body is the frame. It is positioned by a transform, which keeps fixed layers inside it and keeps
 * measured positions relative to its corner. Its constant styles are in `index.html`.
 */
const layOut = () => {
  const before = frame;
  const root = document.documentElement;
  // In a window that has just got smaller, the old frame's scrollbars would take room from the new one.
  root.style.overflow = 'hidden';
  // Unlike `innerWidth`, this doesn't grow with what overflows.
  const { clientWidth: width, clientHeight: height } = root;
  root.style.overflow = '';
  frame = fit({ width, height });
  const left = Math.round((width - frame.width) / 2);
  // A window without room for the shortest frame scrolls, margins included.
  const scrolls = width > MAX_PHONE_WIDTH && frame.height === MIN_HEIGHT;
  // Rounding up could make the page a pixel higher than the window, which would then scroll.
  top = scrolls ? MARGIN : Math.floor((height - frame.height) / 2);
  root.style.height = `max(100%, ${frame.height + 2 * top}px)`;
  Object.assign(document.body.style, {
    width: `${frame.width}px`,
    height: `${frame.height}px`,
    borderRadius: top ? '24px' : '0',
    transform: `translate(${left}px, ${top}px)`,
  });
  if (before.width !== frame.width || before.height !== frame.height)
    for (const listener of listeners) listener();
};

if (globalThis.document) {
  layOut();
  window.addEventListener('resize', layOut);
}
