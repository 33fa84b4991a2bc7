import { copyText } from '@/platform/input/clipboard';
import { openAppsLink, openUrl } from '@/platform/linking/openUrl';
import { showToast } from '@/store/overlays';

/** Copies a text, if there is one. A toast tells the user whether it worked. */
export const copyWithToast = async (text: string | undefined, successText: string) => {
  if (!text) return;
  if (await copyText(text)) showToast(successText);
  else showToast('Teks gagal disalin', 'error');
};

/** Opens a web page outside the app, or says that it couldn't. */
export const openOutside = async (
  address: string,
  failureText = `please checking your network connection: ${address}`,
) => {
  if (!(await openUrl(address))) showToast(failureText, 'error');
};

/** Opens a link of another app, such as `mailto:` or an e-wallet's own, or says that it couldn't. */
export const openOtherApp = async (link: string) => {
  if (!(await openAppsLink(link))) showToast('Tidak dapat membuka tautan', 'error');
};
