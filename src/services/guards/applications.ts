import type { Id } from '@/model/api';
import { getLiveList } from '@/services/api/accounts';
import { eKycCheckUpgradeCdd } from '@/services/api/registration';
import { settle } from '@/services/request/settle';
import { navigate, reset } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { tryLoad } from '@/services/session/tryLoad';

/** Opens the documents for an account upgrade, or the dashboard when none is due. */
export const calledEkycUpgrades = async (
  { account, account_mode }: { account: string; account_mode?: string },
  nationalityTypeId?: Id,
  under21Check?: boolean,
) => {
  const isHere = capturePage();
  const outcome = await settle(() => eKycCheckUpgradeCdd({ account, account_mode }));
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
  tryLoad(
    () => getLiveList({ 'search[account]': account }),
    ([entry]) => {
      const call = entry?.buttons?.schedule_call_data;
      if (!call?.is_allow_schedule_call) return;
      const { process_id, live_id } = call;
      navigate('Callme', { dataAccount: { process_id, live_id }, sourceSchedule: 'Notification' });
    },
  );
