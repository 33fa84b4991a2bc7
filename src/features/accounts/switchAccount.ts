import type { AccountEntry } from '@/model/account';
import { accountChanger, flags } from '@/services/session';
import { behindLoader } from '@/store/overlays';

/** Makes another account the active one, behind the loader. False when the switch failed or was interrupted. */
export const switchAccount = async (entry: AccountEntry) => {
  flags.qivaOnAccountChange = true;
  const isSwitched = await behindLoader(() => accountChanger(entry)).catch(() => false);
  flags.qivaOnAccountChange = false;
  return isSwitched;
};
