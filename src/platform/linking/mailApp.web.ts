/** A browser can't open an inbox, only a new mail. */
export const openMailApp = async () => {
  await composeMail('');
};

export const composeMail = async (to: string) => {
  window.open(`mailto:${encodeURIComponent(to).replace('%40', '@')}`, '_self');
};
