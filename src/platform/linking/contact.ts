import { openAppsLink } from './openUrl';

/** Opens a WhatsApp chat. Checking first whether that is possible would fail on phones that hide their installed apps. */
export const openWhatsApp = (phone: string) => {
  const number = encodeURIComponent(phone);
  return openAppsLink(`whatsapp://send?phone=${number}&abid=${number}`);
};
