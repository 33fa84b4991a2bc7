/** Called with a page's view when it opens. On a phone the native stack moves it in. */
export const enterPage = (_view: unknown) => {};

/** Props of the bars at a page's top, which stand still meanwhile. */
export const stillProps: object = {};
