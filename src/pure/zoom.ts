export interface Point {
  x: number;
  y: number;
}

/** How a picture is shown: enlarged about its middle, and moved from there. */
export interface Zoom extends Point {
  scale: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
const MAX = 30;

/** The middle of the fingers, and how far the first two are apart. One finger has no spread. */
export const gripOf = ([first, second]: Point[]) => {
  if (!first) return undefined;
  if (!second) return { x: first.x, y: first.y, spread: 0 };
  const spread = Math.hypot(first.x - second.x, first.y - second.y);
  return { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2, spread };
};

/** Enlarges about a point, which stays where it is. Points count from the middle of the view. */
export const zoomAt = ({ scale, x, y }: Zoom, factor: number, point: Point): Zoom => {
  const next = Math.min(MAX, Math.max(1, scale * factor));
  const grown = next / scale;
  return { scale: next, x: point.x - (point.x - x) * grown, y: point.y - (point.y - y) * grown };
};

/** Moves a picture no further than to its edges. */
export const keepInView = ({ scale, x, y }: Zoom, { width, height }: { width: number; height: number }) => {
  const hold = (offset: number, length: number) => {
    const furthest = ((scale - 1) * length) / 2;
    return Math.min(furthest, Math.max(-furthest, offset));
  };
  return { scale, x: hold(x, width), y: hold(y, height) };
};
