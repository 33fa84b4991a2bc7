import type { Point } from '@/pure/zoom';

/** Props for what is neither button nor field, so that keys work it too. Phones do that by themselves. */
export const keyProps = (_actions: Record<string, () => void>): object => ({});

/** Props that zoom with the mouse wheel, by a factor, about a point of the view. */
export const wheelProps = (_zoom: (factor: number, point: Point) => void): object => ({});
