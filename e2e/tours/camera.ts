import { execFileSync } from 'node:child_process';
import type { Locator, Page } from '@playwright/test';
import { centreOf } from '../chartPage';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** An element, or `card(element)`. */
type Part = Locator | (() => Promise<Box>);

export const FRAME = { width: 360, height: 640 };
const FPS = 12;

/** Measures the card that an element lies on: its nearest wide ancestor with a background. */
export const card = (element: Locator) => () =>
  element.evaluate((start): Box => {
    let node = start as HTMLElement;
    while (node.offsetWidth < 200 || getComputedStyle(node).backgroundColor === 'rgba(0, 0, 0, 0)')
      node = node.parentElement!;
    return node.getBoundingClientRect().toJSON();
  });

const ffmpeg = (input: Buffer, options: string, file: string) =>
  execFileSync('ffmpeg', [...`-y -v error -f image2pipe ${options}`.split(' '), file], { input });

/** Takes cropped screenshots and clips of a page, and records their positions in `places`. */
export const createCamera = (page: Page, places: Record<string, number[]>) => {
  /** The smallest box around the parts. Without `padX` it is as wide as the page. */
  const around = async (parts: Part[], padY = 0, padX = FRAME.width): Promise<Box> => {
    const measure = async (part: Part) => (typeof part === 'function' ? part() : (await part.boundingBox())!);
    await Promise.all(parts.map(measure));
    // What has only just appeared still slides or fades in.
    await page.waitForTimeout(600);
    const boxes = await Promise.all(parts.map(measure));
    const span = (start: 'x' | 'y', size: 'width' | 'height', pad: number) => {
      const from = Math.max(0, Math.round(Math.min(...boxes.map((box) => box[start])) - pad));
      const to = Math.round(Math.max(...boxes.map((box) => box[start] + box[size])) + pad);
      return [from, Math.min(FRAME[size], to) - from] as const;
    };
    const [[x, width], [y, height]] = [span('x', 'width', padX), span('y', 'height', padY)];
    return { x, y, width, height };
  };
  const note = (name: string, { x, y, width, height }: Box) => (places[name] = [x, y, width, height]);

  const cut = async (name: string, parts: Part[], padY?: number, padX?: number) => {
    const clip = await around(parts, padY, padX);
    ffmpeg(await page.screenshot({ clip }), '-i - -quality 82', `assets/app-tour/${name}.webp`);
    note(name, clip);
  };

  /** Records frame by frame, so that a slow machine makes the same clip. */
  const film = async (name: string, clip: Box, act: (finger: Finger) => Promise<unknown>) => {
    const frames: Buffer[] = [];
    const shoot = async (seconds = 1 / FPS) => {
      const frame = await page.screenshot({ clip, caret: 'hide' });
      frames.push(...Array.from({ length: Math.round(seconds * FPS) }, () => frame));
    };
    await shoot(0.6);
    await act(createFinger(page, shoot));
    await shoot(1);
    const options = `-r ${FPS} -i - -vf scale=720:-2 -crf 28 -pix_fmt yuv420p -movflags +faststart -an`;
    ffmpeg(Buffer.concat(frames), options, `assets/chart-onboarding/${name}.mp4`);
    note(name, clip);
  };

  return { cut, film };
};

export type Camera = ReturnType<typeof createCamera>;
type Finger = ReturnType<typeof createFinger>;

const FINGER_STYLE = `position: fixed; z-index: 9999; width: 30px; height: 30px; margin: -17px; border-radius: 50%;
  border: 2px solid #fff; background: #00a56288; box-shadow: 0 0 6px #0008; pointer-events: none`;

/** Taps and drags, with a visible touch marker. */
const createFinger = (page: Page, shoot: (seconds?: number) => Promise<void>) => {
  const show = (at?: { x: number; y: number }) =>
    page.evaluate(
      (style) => {
        document.getElementById('finger')?.remove();
        if (style) document.body.insertAdjacentHTML('beforeend', `<div id="finger" style="${style}"></div>`);
      },
      at && `${FINGER_STYLE}; left: ${at.x}px; top: ${at.y}px`,
    );
  const lift = async () => {
    await show();
    await page.waitForTimeout(700);
    await shoot(0.6);
  };
  return {
    tap: async (element: Locator) => {
      await element.scrollIntoViewIfNeeded();
      await show(await centreOf(element));
      await shoot(0.4);
      await element.click();
      await lift();
    },
    drag: async (element: Locator, distance: number) => {
      await element.hover();
      const { x, y } = await centreOf(element);
      await page.mouse.down();
      for (let step = 0; step <= 10; step++) {
        const at = { x, y: y + (distance * step) / 10 };
        await page.mouse.move(at.x, at.y);
        await show(at);
        await shoot(step ? undefined : 0.4);
      }
      await page.mouse.up();
      await lift();
    },
  };
};
