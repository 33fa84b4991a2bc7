import type { Size } from '@/platform/display/frame';
import type { LayoutElement } from '@/store/general';
import type { Picture, Step } from './types';

export interface Box extends Size {
  left: number;
  top: number;
}

/** The window, and how much of it the system's bars take. */
export interface Stage extends Size {
  insetTop: number;
  insetBottom: number;
}

const DESIGN = { width: 360, height: 640 };
/** In design units: what the arrow, a text of some five lines and the buttons need. */
const CARD_HEIGHT = 280;
/** Enough for two or three lines of the text, which then scrolls. */
const MIN_CARD_HEIGHT = 200;
const PICTURE_MARGIN = 8;
const ELEMENT_MARGIN = 6;
/** Between the ring and the window's edge. */
const EDGE = 4;

const unitOf = ({ width, height }: Size) => Math.min(width / DESIGN.width, height / DESIGN.height);

/** Where a picture lies in this window. It shrinks to keep a margin, and to leave room for the card. */
const pictureBox = ({ place }: Picture, stage: Stage): Box => {
  const [x, y, cutWidth, cutHeight] = place;
  const unit = unitOf(stage);
  const room = stage.height - stage.insetTop - stage.insetBottom - CARD_HEIGHT * unit;
  const scale = Math.min(unit, (unit * (DESIGN.width - 2 * PICTURE_MARGIN)) / cutWidth, room / cutHeight);
  const [width, height] = [cutWidth * scale, cutHeight * scale];
  const centreY = stage.insetTop + (y + cutHeight / 2) * unit;
  const centreX = ((x + cutWidth / 2) / DESIGN.width) * stage.width;
  return { left: centreX - width / 2, top: centreY - height / 2, width, height };
};

const spanAround = (start: number, size: number, margin: number, room: number) => {
  const from = Math.max(EDGE, start - margin);
  return [from, Math.min(room - EDGE, start + size + margin) - from] as const;
};

type Measured = LayoutElement['element'];

const boxAround = (
  { px = 0, py = 0, width = 0, height = 0 }: Measured,
  stage: Stage,
  margin?: number,
): Box => {
  const space = margin ?? (width < stage.width ? ELEMENT_MARGIN : 0);
  const [left, boxWidth] = spanAround(px, width, space, stage.width);
  const [top, boxHeight] = spanAround(py, height, space, stage.height);
  return { left, top, width: boxWidth, height: boxHeight };
};

/** Over the element that a picture replaces. If that isn't on the page, at the picture's own place. */
export const placeOver = (picture: Picture, stage: Stage, measured: Measured = {}) =>
  measured.height ? boxAround(measured, stage) : pictureBox(picture, stage);

/**
 * Where a step's subject is shown, and on which side of it the card is. A step shows its picture if its
 * element is out of view or leaves no room for the card. The picture shrinks or moves until the card fits.
 * If the element is out of view and there is no picture, the box is empty, at the top.
 */
export const placeStep = (step: Step, stage: Stage, measured: Measured = {}) => {
  const [first, last] = [stage.insetTop, stage.height - stage.insetBottom];
  const { py = 0 } = measured;
  const height = measured.height && step.toBottom ? last - py : (measured.height ?? 0);
  const isInView = !step.replaces && height > 0 && py >= first && py + height <= last;
  const needed = CARD_HEIGHT * unitOf(stage);
  const hasRoom = Math.max(py - first, last - py - height) >= MIN_CARD_HEIGHT * unitOf(stage);
  const isPicture = !!step.picture && !(isInView && hasRoom);

  let box: Box = { left: 0, top: first, width: 0, height: 0 };
  if (step.picture && isPicture) {
    box = pictureBox(step.picture, stage);
    const replaced = step.replaces && height > 0 && py < last ? py + (height - box.height) / 2 : undefined;
    box.top = Math.max(first, Math.min(step.top ?? replaced ?? box.top, last - box.height));
  } else if (isInView) {
    box = boxAround({ ...measured, height }, stage, step.margin);
  }

  const [above, below] = [box.top - first, last - box.top - box.height];
  const isCardBelow = below >= Math.min(above, needed);
  if (isPicture) {
    const lack = Math.max(0, needed - Math.max(above, below));
    box.top += isCardBelow ? -Math.min(lack, above) : Math.min(lack, below);
  }
  return { box, isCardBelow, isPicture };
};
