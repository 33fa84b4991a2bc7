import { DOUBLE_TAP_MS } from '@/config/constants';

export const pageProps: object = { dataSet: { page: true } };
export const dropsSecondTap: boolean = true;
export const secondTapPlace = () => undefined;

const DOUBLE_TAP_WIDTH = 30;

const pageOf = ({ target }: Event) => (target as Element).closest('[data-page]');

/** The page of the last press. It may have closed since. */
let page: Element | null;
let last: MouseEvent | undefined;
let isTouch = false;
let isDropped = false;

// Read here, because some browsers give a click no `pointerType`.
const checkPointer = ({ pointerType }: PointerEvent) => {
  isTouch = pointerType === 'touch';
  isDropped = false;
};
addEventListener('pointerdown', checkPointer, true);

const isSecond = (event: MouseEvent) => {
  // Browsers count the clicks of a mouse, but not touches.
  if (!last || (event.detail < 2 && !isTouch)) return false;
  const distance = Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY);
  return event.timeStamp - last.timeStamp < DOUBLE_TAP_MS && distance < DOUBLE_TAP_WIDTH;
};

const pressDown = (event: MouseEvent) => {
  isDropped = isSecond(event) && pageOf(event) !== page;
  // The second tap would select text, or take the focus from a field of the new page.
  if (isDropped) event.preventDefault();
};
addEventListener('mousedown', pressDown, true);

const press = (event: MouseEvent) => {
  // A click by keyboard has a `detail` of 0, and is never part of a double tap.
  if (isDropped && event.detail) {
    event.stopPropagation();
    event.preventDefault();
    return;
  }
  page = pageOf(event);
  last = event;
};
addEventListener('click', press, true);
