import type { Point } from '@/pure/zoom';

/** Props for what is neither button nor field, so that keys work it too. Phones do that by themselves. */
export const keyProps = (_actions: Record<string, () => void>): object => ({});

/** Props that keep a browser from zooming the page in place of this view, and zoom with the mouse wheel too. */
export const zoomProps = (_zoom: (factor: number, point: Point) => void): object => ({});
