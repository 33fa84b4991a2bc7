/**
 * In a browser the link that starts the app comes as `?link=`. It can contain the secret code of a password
 * reset, so it is removed from the address at once.
 */
const takeStartLink = () => {
  if (!globalThis.location) return null;
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (link === null) return null;
  address.searchParams.delete('link');
  history.replaceState(history.state, '', address);
  return link;
};

let startLink = takeStartLink();

export const listenToLinks = (open: (link: string) => void) => {
  if (startLink) open(startLink);
  startLink = null;
  return () => {};
};
