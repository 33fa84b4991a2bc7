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
const MARGIN = 8;
const SPOTLIGHT_PADDING = 6;
/** Between the ring and the window's edge. */
const EDGE = 4;

const unitOf = ({ width, height }: Size) => Math.min(width / DESIGN.width, height / DESIGN.height);

/** Where a picture's subject stands in this window. It shrinks to keep a margin, and room for the card. */
export const pictureBox = ({ place }: Picture, stage: Stage, fromBottom = false): Box => {
  const [x, y, cutWidth, cutHeight] = place;
  const unit = unitOf(stage);
  const room = stage.height - stage.insetTop - stage.insetBottom - CARD_HEIGHT * unit;
  const scale = Math.min(unit, (unit * (DESIGN.width - 2 * MARGIN)) / cutWidth, room / cutHeight);
  const [width, height] = [cutWidth * scale, cutHeight * scale];
  const middle = y + cutHeight / 2;
  const centreY = fromBottom
    ? stage.height - stage.insetBottom - (DESIGN.height - middle) * unit
    : stage.insetTop + middle * unit;
  const centreX = ((x + cutWidth / 2) / DESIGN.width) * stage.width;
  return { left: centreX - width / 2, top: centreY - height / 2, width, height };
};

const spanAround = (start: number, size: number, room: number) => {
  const from = Math.max(EDGE, start - SPOTLIGHT_PADDING);
  return [from, Math.min(room - EDGE, start + size + SPOTLIGHT_PADDING) - from] as const;
};

/**
 * Where a step's subject is shown, and on which side the card is. Without its element in view, and room for the card, a
 * step shows its picture, which shrinks or moves until the card fits, or leaves an empty box at the top.
 */
export const placeStep = (step: Step, stage: Stage, measured: LayoutElement['element'] = {}) => {
  const [first, last] = [stage.insetTop, stage.height - stage.insetBottom];
  const { px = 0, py = 0, width = 0, height = 0 } = measured;
  const isInView = height > 0 && py >= first && py + height <= last;
  const needed = CARD_HEIGHT * unitOf(stage);
  const hasRoom = Math.max(py - first, last - py - height) >= needed;
  const isPicture = !!step.picture && !(isInView && hasRoom);

  let box: Box = { left: 0, top: first, width: 0, height: 0 };
  if (step.picture && isPicture) {
    box = pictureBox(step.picture, stage, step.fromBottom);
    box.top = Math.max(first, Math.min(step.top ?? box.top, last - box.height));
  } else if (isInView) {
    const [left, boxWidth] = spanAround(px, width, stage.width);
    const [top, boxHeight] = spanAround(py, height, stage.height);
    box = { left, top, width: boxWidth, height: boxHeight };
  }

  const [above, below] = [box.top - first, last - box.top - box.height];
  const isCardBelow = below >= Math.min(above, needed);
  if (isPicture) {
    const lack = Math.max(0, needed - Math.max(above, below));
    box.top += isCardBelow ? -Math.min(lack, above) : Math.min(lack, below);
  }
  return { box, isCardBelow, isPicture };
};
