/** Lets the user choose among their mail apps, and opens it. Without one nothing happens. */
export const openMailApp = async () => {
  const { openInbox } = await import('react-native-email-link');
  await openInbox({ title: 'What app would you like to open?', message: '' }).catch(() => {});
};
