import { startAtTop } from '../input/focus.web';
import { prefersReducedMotion } from './motion';

const DISTANCE = 24;

const slide = (part: Element, from: number) =>
  part.animate([{ transform: `translateX(${from}px)` }, {}], { duration: 180, easing: 'ease-out' });

export const stillProps: object = { dataSet: { still: true } };

/** Slides an opening page in from the right, under its bars. */
export const enterPage = (view: unknown) => {
  if (!(view instanceof HTMLElement)) return;
  startAtTop(view);
  if (prefersReducedMotion()) return;
  slide(view, DISTANCE);
  for (const bar of view.querySelectorAll('[data-still]')) slide(bar, -DISTANCE);
};
