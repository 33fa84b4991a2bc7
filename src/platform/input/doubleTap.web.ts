export const surfaceProps: object = { dataSet: { surface: true } };
export const dropsSecondTap: boolean = true;

const DOUBLE_TAP_MS = 300;

let pressed: Element | null;
let pressedAt = 0;
let marksText = true;

const surfaceOf = ({ target }: Event) => (target as Element).closest('[data-surface]');

// Browsers don't count touches.
const isSecond = ({ detail, pointerType, timeStamp }: PointerEvent) =>
  detail > 1 || (pointerType === 'touch' && timeStamp - pressedAt < DOUBLE_TAP_MS);

const press = (event: PointerEvent) => {
  if (isSecond(event) && surfaceOf(event) !== pressed) {
    event.stopPropagation();
    event.preventDefault();
  } else pressed = surfaceOf(event);
  pressedAt = event.timeStamp;
};
addEventListener('click', press, true);

addEventListener(
  'mousedown',
  (event) => (marksText = event.detail < 2 || surfaceOf(event) === pressed),
  true,
);
addEventListener('selectstart', (event) => marksText || event.preventDefault());
