import { copyText } from '@/platform/input/clipboard';
import { openUrl } from '@/platform/linking/openUrl';
import { showToast } from '@/store/overlays';

/** Copies a text, if there is one, and says so once it is on the clipboard. */
export const copyWithToast = async (text: string | undefined, successText: string) => {
  if (text && (await copyText(text))) showToast(successText);
};

/** Opens a web page outside the app, or says that it couldn't. */
export const openOutside = async (
  address: string,
  failureText = `please checking your network connection: ${address}`,
) => {
  if (!(await openUrl(address))) showToast(failureText, 'error');
};
