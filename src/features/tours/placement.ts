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

/**
 * Where a step's subject is shown, and on which side the card is. A picture shrinks or moves until the card fits. An
 * element that isn't measured, or is out of view, leaves an empty box at the top.
 */
export const placeStep = (step: Step, stage: Stage, measured: LayoutElement['element'] = {}) => {
  const [first, last] = [stage.insetTop, stage.height - stage.insetBottom];
  const { px = 0, py = 0, width = 0, height = 0 } = measured;
  const isInView = height > 0 && py >= first && py + height <= last;

  let box: Box = { left: 0, top: first, width: 0, height: 0 };
  if (step.picture) {
    box = pictureBox(step.picture, stage, step.fromBottom);
    const wanted = isInView ? py + (height - box.height) / 2 : (step.top ?? box.top);
    box.top = Math.max(first, Math.min(wanted, last - box.height));
  } else if (isInView) {
    const pad = SPOTLIGHT_PADDING;
    box = { left: px - pad, top: py - pad, width: width + 2 * pad, height: height + 2 * pad };
  }

  const [above, below] = [box.top - first, last - box.top - box.height];
  const needed = CARD_HEIGHT * unitOf(stage);
  const isCardBelow = below >= Math.min(above, needed);
  if (step.picture) {
    const lack = Math.max(0, needed - Math.max(above, below));
    box.top += isCardBelow ? -Math.min(lack, above) : Math.min(lack, below);
  }
  return { box, isCardBelow };
};
