/** A page can't delete the cookies of other sites' frames, and the app's own frames can't keep any. */
export const clearWebCookies = () => {};
