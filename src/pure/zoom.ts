export interface Point {
  x: number;
  y: number;
}

/** An image's transform: scaled about its centre, then translated. */
export interface Zoom extends Point {
  scale: number;
}

export const NO_ZOOM: Zoom = { scale: 1, x: 0, y: 0 };
const MAX = 30;

/** The centre of the touches, and the distance between the first two (0 for one finger). */
export const pinchOf = ([first, second]: Point[]) => {
  if (!first) return undefined;
  if (!second) return { x: first.x, y: first.y, spread: 0 };
  const spread = Math.hypot(first.x - second.x, first.y - second.y);
  return { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2, spread };
};

/** Zooms about a fixed point, given relative to the view's centre. */
export const zoomAt = ({ scale, x, y }: Zoom, factor: number, point: Point): Zoom => {
  const next = Math.min(MAX, Math.max(1, scale * factor));
  const grown = next / scale;
  return { scale: next, x: point.x - (point.x - x) * grown, y: point.y - (point.y - y) * grown };
};

/** Clamps the pan to the image's edges. */
export const keepInView = ({ scale, x, y }: Zoom, { width, height }: { width: number; height: number }) => {
  const hold = (offset: number, length: number) => {
    const furthest = ((scale - 1) * length) / 2;
    return Math.min(furthest, Math.max(-furthest, offset));
  };
  return { scale, x: hold(x, width), y: hold(y, height) };
};
