import type { Id } from '@/model/api';
import { getLiveList } from '@/services/api/accounts';
import { eKycCheckUpgradeCdd } from '@/services/api/registration';
import { settle } from '@/services/request/settle';
import { submitRequest } from '@/services/request/submit';
import { navigate, reset } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { behindLoader, showToast } from '@/store/overlays';

/** Shown when no appointment for the verification call can be made. */
export const NO_APPOINTMENT = 'Verifikasi Anda tidak dapat dijadwalkan saat ini.';

/** Opens the documents for an account upgrade, or the dashboard when none is due. */
export const calledEkycUpgrades = async (
  { account, account_mode }: { account: string; account_mode?: string },
  nationalityTypeId?: Id,
  under21Check?: boolean,
) => {
  const isHere = capturePage();
  const outcome = await behindLoader(() => settle(() => eKycCheckUpgradeCdd({ account, account_mode })));
  if (outcome.end === 'signedOut' || !isHere()) return;
  if (outcome.end !== 'done' || outcome.reply.status !== 1) return reset('Dashboard');
  navigate('DocumentListing', {
    liveAccountType: 'upgrade',
    nationality_type_id: outcome.reply.data?.info_account?.nationality_type_id ?? nationalityTypeId,
    attributesData: outcome.reply,
    liveAccountData: 'upgrade',
    under21Check,
  });
};

/** Opens the appointment for the verification call of an account, while one can be made. */
export const handleCallbe = (account: string) =>
  submitRequest(
    () => getLiveList({ 'search[account]': account }),
    {
      loader: true,
      onDone: ({ data }) => {
        const call = data?.[0]?.buttons?.schedule_call_data;
        if (!call?.is_allow_schedule_call) return showToast(NO_APPOINTMENT, 'error');
        const { process_id, live_id } = call;
        navigate('Callme', { dataAccount: { process_id, live_id }, sourceSchedule: 'Notification' });
      },
    },
    capturePage(),
  );
