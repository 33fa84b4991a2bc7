import { openMarket } from '../openMarket';
import type { Scenario } from '../scenario';

/** A quick fling, in pixels and pixels a second. */
const DISTANCE = 40_000;
const SPEED = 4000;

export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    await openMarket(app, 1000);
    const gesture = {
      x: 180,
      y: 320,
      yDistance: -DISTANCE,
      speed: SPEED,
      gestureSourceType: 'mouse',
    } as const;
    const [{ blank, scrolled }] = await app.throttled(() =>
      Promise.all([
        app.page.evaluate<{ blank: number; scrolled: number }>(
          `watchScrolling(${(DISTANCE / SPEED) * 1000})`,
        ),
        app.devTools.send('Input.synthesizeScrollGesture', gesture),
      ]),
    );
    if (scrolled < DISTANCE / 2) throw new Error(`The list scrolled by ${scrolled} pixels only.`);
    return [{ name: 'Blank height while 1,000 rows scroll', value: blank, budget: 0, unit: 'px' }];
  },
};
