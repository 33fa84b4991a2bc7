import type { Point } from '@/pure/zoom';

export const supportsHitSlop: boolean = false;

export const spaceBarProps = (onPress: (event: unknown) => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) onPress(event);
  },
});

export const keyProps = (actions: Record<string, () => void>): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    const action = actions[event.key];
    if (!action) return;
    event.preventDefault();
    action();
  },
});

export const zoomProps = (zoom: (factor: number, point: Point) => void): object => ({
  ref: (element: HTMLElement | null) => {
    if (element) element.style.touchAction = 'none';
  },
  onWheel: ({ currentTarget, clientX, clientY, deltaY }: WheelEvent) => {
    const { left, top } = (currentTarget as Element).getBoundingClientRect();
    zoom(Math.exp(-deltaY / 500), { x: clientX - left, y: clientY - top });
  },
});

export const snapStyles: { list?: object; item?: object } = {
  list: { scrollSnapType: 'x mandatory' },
  item: { scrollSnapAlign: 'center', scrollSnapStop: 'always' },
};
