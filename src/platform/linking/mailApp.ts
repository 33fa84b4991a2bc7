const CHOOSER = { title: 'What app would you like to open?', message: '' };

/** Lets the user choose among their mail apps, and opens it. Without one nothing happens. */
export const openMailApp = async () => {
  const { openInbox } = await import('react-native-email-link');
  await openInbox(CHOOSER).catch(() => {});
};

/** The same for a new mail to this address. */
export const composeMail = async (to: string) => {
  const { openComposer } = await import('react-native-email-link');
  await openComposer({ ...CHOOSER, to }).catch(() => {});
};
