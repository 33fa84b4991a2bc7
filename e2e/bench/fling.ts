import type { App } from './app';

/** A quick fling, in pixels and pixels a second. */
const DISTANCE = 40_000;
const SPEED = 4000;

/** Flings the long list on the page. Returns the blank height in the worst frame. */
export const blankWhileFlinging = async (app: App) => {
  const gesture = { x: 180, y: 320, yDistance: -DISTANCE, speed: SPEED, gestureSourceType: 'mouse' } as const;
  const [{ blank, scrolled }] = await app.throttled(() =>
    Promise.all([
      app.page.evaluate<{ blank: number; scrolled: number }>(`watchScrolling(${(DISTANCE / SPEED) * 1000})`),
      app.devTools.send('Input.synthesizeScrollGesture', gesture),
    ]),
  );
  if (scrolled < DISTANCE / 2) throw new Error(`The list scrolled by ${scrolled} pixels only.`);
  return blank;
};
