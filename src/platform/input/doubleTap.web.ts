export const pageProps: object = { dataSet: { page: true } };
export const dropsSecondTap: boolean = true;

const DOUBLE_TAP_MS = 400;
const DOUBLE_TAP_WIDTH = 30;

const pageOf = ({ target }: Event) => (target as Element).closest('[data-page]');

/** The page of the last press: it can be closed by now. */
let page: Element | null;
let last: PointerEvent | undefined;
let marksText = true;

const isSecond = (event: PointerEvent) => {
  // Browsers count the clicks of a mouse, but not touches.
  if (!last || (event.detail < 2 && event.pointerType !== 'touch')) return false;
  const distance = Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY);
  return event.timeStamp - last.timeStamp < DOUBLE_TAP_MS && distance < DOUBLE_TAP_WIDTH;
};

const press = (event: PointerEvent) => {
  if (isSecond(event) && pageOf(event) !== page) {
    event.stopPropagation();
    event.preventDefault();
    return;
  }
  page = pageOf(event);
  last = event;
};
addEventListener('click', press, true);

const checkMarking = (event: MouseEvent) => {
  marksText = event.detail < 2 || pageOf(event) === page;
};
addEventListener('mousedown', checkMarking, true);
addEventListener('selectstart', (event) => marksText || event.preventDefault());
