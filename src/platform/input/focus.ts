/** Hides what a layer covers from the keyboard and from screen readers. */
export const coveredProps = (covered: boolean): object => ({ 'aria-hidden': covered });

/** Lets nobody use what a view holds. */
export const inertProps = (isInert: boolean): object =>
  isInert ? { 'aria-hidden': true, pointerEvents: 'none' } : {};

/** Phones move the accessibility focus into a new layer and back by themselves. */
export const saveFocus = () => () => {};

export const takeFocus = (_layer: unknown) => {};

/** A tap on a phone stays with the view on which it began. */
export const afterMouseUp = (run: () => void) => run();
