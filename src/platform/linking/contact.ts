import { Linking } from 'react-native';

/**
 * Opens a WhatsApp chat, and returns whether it could. Checking first would fail on phones that hide their installed
 * apps.
 */
export const openWhatsApp = (phone: string) => {
  const number = encodeURIComponent(phone);
  return open(`whatsapp://send?phone=${number}&abid=${number}`);
};

export const composeMail = (address: string) =>
  open(`mailto:${encodeURIComponent(address).replace('%40', '@')}`);

/** For a page's `mailto:` and `tel:` links. */
export const openContact = (link: string) => open(link);

const open = (link: string) =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );
