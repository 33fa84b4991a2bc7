/** A browser can only start the mail program. */
export const openMailApp = async () => {
  window.open('mailto:', '_self');
};
