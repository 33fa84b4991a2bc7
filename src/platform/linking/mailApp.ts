const CHOOSER = { title: 'What app would you like to open?', message: '' };

/** Opens a mail app that the user chooses. Without one, nothing happens. */
export const openMailApp = async () => {
  const { openInbox } = await import('react-native-email-link');
  await openInbox(CHOOSER).catch(() => {});
};

/** Opens a new mail to this address, also in a mail app that the user chooses. */
export const composeMail = async (to: string) => {
  const { openComposer } = await import('react-native-email-link');
  await openComposer({ ...CHOOSER, to }).catch(() => {});
};
