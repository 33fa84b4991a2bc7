import { expect, type Locator, type Page } from '@playwright/test';
import type { ChartCommand, ChartEvent, ChartEvents, REQUEST_CHART } from '@/model/chartMessages';

type Point = { x: number; y: number };

export const centreOf = async (locator: Locator) => {
  const { x, y, width, height } = (await locator.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

/** Moves fingers, each from its first point to its second. */
export const swipe = async (page: Page, ...fingers: [Point, Point][]) => {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', share: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map(([from, to], id) => ({
        id,
        x: from.x + (to.x - from.x) * share,
        y: from.y + (to.y - from.y) * share,
      })),
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= 8; step++) await touch('touchMove', step / 8);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await session.detach();
};

export const dragMouse = async (page: Page, from: Point, to: Point) => {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 8 });
  await page.mouse.up();
};

/** Opens the chart page alone, with the test acting as the phone app. */
export const openChartPage = async (page: Page, origin: string, query: string) => {
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await page.addInitScript(
    'window.told = []; window.rnMessage = (event) => told.push(JSON.stringify(event))',
  );
  await page.goto(`${origin}/chart?${query}`);

  /** The page's messages of that name, oldest first. */
  const told = async <Name extends keyof ChartEvents>(name: Name) => {
    const texts = await page.evaluate<string[]>('told');
    const events = texts.map((text): ChartEvent => JSON.parse(text));
    return events.filter(({ event }) => event === name) as unknown as ChartEvents[Name][];
  };
  const post = async (...commands: (ChartCommand | typeof REQUEST_CHART)[]) => {
    for (const command of commands) {
      const text = typeof command === 'string' ? command : JSON.stringify(command);
      await page.evaluate((data) => document.dispatchEvent(new MessageEvent('message', { data })), text);
    }
  };
  await expect.poll(() => told('chart_ready')).toHaveLength(1);
  return { told, post, errors };
};
