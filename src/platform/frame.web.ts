import type { Size } from './frame';

/** Wider than this share of its height, a browser window shows the app in the frame of a phone. */
const WIDEST_PHONE = 0.75;
const PHONE = { width: 412, height: 915 };

const listeners = new Set<() => void>();
let landscape = false;

/** Turns the frame, as turning the phone would. */
export const turnFrame = (toLandscape: boolean) => {
  landscape = toLandscape;
  layOut();
};

export const frameSize = (): Size => {
  const { innerWidth, innerHeight } = globalThis;
  if (innerWidth <= innerHeight * WIDEST_PHONE) return { width: innerWidth, height: innerHeight };
  const phone = landscape ? { width: PHONE.height, height: PHONE.width } : PHONE;
  const scale = Math.min(1, innerWidth / phone.width, innerHeight / phone.height);
  return { width: Math.round(phone.width * scale), height: Math.round(phone.height * scale) };
};

export const statusBarHeight = () => 0;

export const onFrameChange = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** The body is the frame: a transformed element also holds the fixed layers that modals are drawn in. */
const layOut = () => {
  const { width, height } = frameSize();
  const framed = width < globalThis.innerWidth || height < globalThis.innerHeight;
  Object.assign(document.documentElement.style, { height: '100%', background: '#1b232c' });
  Object.assign(document.body.style, {
    width: `${width}px`,
    height: `${height}px`,
    margin: framed ? `${Math.max(0, (globalThis.innerHeight - height) / 2)}px auto 0` : '0',
    transform: 'translate(0)',
    overflow: 'hidden',
    background: '#f3f7f9',
  });
  for (const listener of listeners) listener();
};

if (globalThis.document) {
  layOut();
  globalThis.addEventListener('resize', layOut);
}
