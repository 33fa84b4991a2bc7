/** Marks a page or a layer, for `dropsSecondTap`. */
export const surfaceProps: object = {};

/** Whether the second tap of a double tap does nothing by itself where the first has opened or closed a page or a layer. */
export const dropsSecondTap: boolean = false;
