import { prefersReducedMotion } from '../display/motion';

/** A mouse that has moved fewer pixels than this is clicking, not dragging. */
const SLOP = 5;
/** A released list glides on as far as its last speed would take it in this time. */
const GLIDE_MS = 150;

/**
 * The list that a mouse can drag, and its direction: horizontal lists, and the wheels of date and time
 * pickers, which snap vertically. Pages scroll with the mouse wheel instead.
 */
const findList = (target: EventTarget | null) => {
  for (let list = target; list instanceof HTMLElement; list = list.parentElement) {
    if (list.matches('input, textarea')) return;
    const { overflowX, scrollSnapType } = getComputedStyle(list);
    if (overflowX === 'auto' && list.scrollWidth > list.clientWidth)
      return { list, offset: 'scrollLeft', point: 'clientX' } as const;
    if (scrollSnapType.startsWith('y')) return { list, offset: 'scrollTop', point: 'clientY' } as const;
  }
};

const prevent = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** Lets a mouse drag a list as a finger does. Dragging presses nothing in the list. */
const drag = (down: PointerEvent) => {
  const found = down.pointerType === 'mouse' && down.button === 0 && findList(down.target);
  if (!found) return;
  const { list, offset, point } = found;
  const start = list[offset];
  const listening = new AbortController();
  const { signal } = listening;
  let last = down;
  let speed = 0;

  const move = (event: PointerEvent) => {
    if (last === down && Math.abs(event[point] - down[point]) < SLOP) return;
    speed = (last[point] - event[point]) / Math.max(1, event.timeStamp - last.timeStamp);
    last = event;
    list.style.scrollSnapType = 'none';
    list[offset] = start + down[point] - event[point];
  };
  const release = (up: PointerEvent) => {
    listening.abort();
    if (last === down) return;
    addEventListener('click', prevent, { capture: true, once: true });
    setTimeout(() => removeEventListener('click', prevent, true));
    glide(up.timeStamp - last.timeStamp < 50 ? speed * GLIDE_MS : 0);
  };
  /** Scrolls on smoothly to where the browser lets the list rest. */
  const glide = (distance: number) => {
    const from = list[offset];
    list.style.scrollSnapType = '';
    list[offset] = from + distance;
    const to = list[offset];
    if (to === from || prefersReducedMotion()) return;
    list.style.scrollSnapType = 'none';
    list[offset] = from;
    const snap = () => (list.style.scrollSnapType = '');
    // Safari has this event only since 26.2.
    if ('onscrollend' in list) list.addEventListener('scrollend', snap, { once: true });
    else setTimeout(snap, 500);
    // Not `scrollTo`, which React Native Web replaces with its own.
    list.scrollBy({ [offset === 'scrollLeft' ? 'left' : 'top']: to - from, behavior: 'smooth' });
  };
  addEventListener('pointermove', move, { signal });
  addEventListener('pointerup', release, { signal });
  addEventListener('pointercancel', () => listening.abort(), { signal });
  // Dragging must neither select texts nor pick up pictures.
  addEventListener('selectstart', prevent, { signal });
  addEventListener('dragstart', prevent, { signal });
};

addEventListener('pointerdown', drag);
