import { Linking } from 'react-native';

/** Opens a WhatsApp chat. Checking first whether that is possible would fail on phones that hide their installed apps. */
export const openWhatsApp = (phone: string) => {
  const number = encodeURIComponent(phone);
  return openContact(`whatsapp://send?phone=${number}&abid=${number}`);
};

export const composeMail = (address: string) =>
  openContact(`mailto:${encodeURIComponent(address).replace('%40', '@')}`);

/** Opens a `mailto:`, `tel:` or `whatsapp:` link, and returns whether it could. */
export const openContact = (link: string) =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );
