/** What a layer covers can neither be reached nor read out. */
export const coveredProps = (covered: boolean): object => ({ 'aria-hidden': covered });

/** Phones move the reading focus into a new layer and back by themselves. */
export const lendFocus = () => () => {};

export const takeFocus = (_layer: unknown) => {};
