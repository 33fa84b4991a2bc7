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

export const tabStopProps = (isCurrent: boolean): object => ({ tabIndex: isCurrent ? 0 : -1 });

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

/**
 * Scrolls a newly focused control into view, because browsers don't move a horizontal list while any part of
 * the control shows. Not when the focus returns from a closed sheet or with the window, since the user may
 * have scrolled the page meanwhile: then there is no `relatedTarget`.
 */
addEventListener('focusin', ({ target, relatedTarget }) => {
  if (relatedTarget && (target as Element).matches(':focus-visible:not([tabindex="-1"], input, textarea)'))
    (target as Element).scrollIntoView({ block: 'nearest', inline: 'nearest' });
});

/**
 * Lets Tab reach views that scroll, which Safari doesn't do by itself. A view that contains a control needs
 * no tab stop of its own.
 */
const updateTabStops = () => {
  for (const view of document.querySelectorAll<HTMLElement>('[data-scroller]')) {
    if (!view.clientHeight) continue;
    const scrolls = view.scrollHeight > view.clientHeight || view.scrollWidth > view.clientWidth;
    if (scrolls && !view.querySelector('[tabindex="0"], input, textarea')) view.tabIndex = 0;
    else view.removeAttribute('tabindex');
  }
};

export const scrollerProps: object = { dataSet: { scroller: true }, onContentSizeChange: updateTabStops };
