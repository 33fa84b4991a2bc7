/** Marks a page, for `dropsSecondTap`. */
export const pageProps: object = {};

/** Whether the second tap of a double tap does nothing by itself in the page that the first has opened. */
export const dropsSecondTap: boolean = false;
