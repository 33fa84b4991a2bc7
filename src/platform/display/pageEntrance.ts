/** Called with the view of a page that opens. On a phone the native stack slides it in. */
export const enterPage = (_view: unknown) => {};

/** Props for the bars at the top of a page, which stay in place while the page slides in. */
export const stillProps: object = {};
