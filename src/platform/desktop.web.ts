import type { Point } from '@/pure/zoom';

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
