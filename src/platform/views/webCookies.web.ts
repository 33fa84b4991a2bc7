/** The cookies of other sites' frames are the browser's. The app's own frames can't keep any. */
export const clearWebCookies = () => {};
