import { Linking } from 'react-native';

const open = (address: string) =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** Opens a page outside the app; only web addresses are allowed. Returns whether it opened. */
export const openUrl = async (address: string) => /^https?:\/\//i.test(address) && open(address);

/** Whether a link belongs to another app, such as `mailto:`, `whatsapp:` or an e-wallet's own. */
export const isAppsLink = (link: string) =>
  /^[a-z][a-z\d+.-]*:/i.test(link) && !/^(https?|about|blob|data|javascript|file|content):/i.test(link);

/** Opens another app's link, and returns whether that worked. */
export const openAppsLink = async (link: string) => {
  if (!/^intent:/i.test(link)) return open(link);
  // An intent could start any part of any app, so only its fallback, a web page, is opened.
  try {
    const page = decodeURIComponent(/;S\.browser_fallback_url=([^;]*)/.exec(link)?.[1] ?? '');
    return page.startsWith('https://') && (await open(page));
  } catch {
    return false;
  }
};
