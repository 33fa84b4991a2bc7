import { openAppsLink } from './openUrl';

/** Opens a WhatsApp chat, without asking first whether that works: phones may hide their installed apps. */
export const openWhatsApp = (phone: string) => {
  const number = encodeURIComponent(phone);
  return openAppsLink(`whatsapp://send?phone=${number}&abid=${number}`);
};
