/** Called with a page's view when it opens. On a phone the native stack moves it in. */
export const enterPage = (_view: unknown) => {};
