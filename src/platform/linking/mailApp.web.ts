/** A browser can only start the mail program. */
export const openMailApp = async () => {
  await composeMail('');
};

export const composeMail = async (to: string) => {
  window.open(`mailto:${encodeURIComponent(to).replace('%40', '@')}`, '_self');
};
