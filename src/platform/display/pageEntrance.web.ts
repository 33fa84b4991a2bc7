import { startAtTop } from '../input/focus.web';
import { prefersReducedMotion } from './motion';

/** Slides an opening page in from the right. */
export const enterPage = (view: unknown) => {
  if (!(view instanceof HTMLElement)) return;
  startAtTop(view);
  if (prefersReducedMotion()) return;
  view.animate([{ opacity: 0, transform: 'translateX(24px)' }, {}], { duration: 180, easing: 'ease-out' });
};
