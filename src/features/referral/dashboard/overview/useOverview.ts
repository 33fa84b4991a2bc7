import { isDone } from '@/pure/replies';
import { getBankAccountList } from '@/services/api/funds';
import { getMyLink, setVariableReferral } from '@/services/api/partners';
import { getProgramReferral } from '@/services/api/referral';
import { useLoad } from '@/services/hooks';
import { latestSave } from '@/services/request/saves';
import { settle } from '@/services/request/settle';

const FAILED = { status: 0, data: undefined };

const loadOverview = async () => {
  await latestSave(setVariableReferral);
  const [program, banks] = await Promise.all([getProgramReferral(), getBankAccountList()]);
  if (!isDone(program) || !isDone(banks)) return FAILED;
  const outcome = await settle(getMyLink);
  const isInactive = outcome.end === 'refused' && outcome.text === 'Referral not active';
  if (outcome.end !== 'done' && !isInactive) return FAILED;
  const links = outcome.end === 'done' ? outcome.reply.data : undefined;
  return { status: 1, data: { record: program.data ?? {}, banks, links } };
};

/** The partner's record, bank accounts and links. A lapsed partner has no links. */
export const useOverview = () => useLoad(loadOverview, undefined, { perAccount: false });

export type Overview = ReturnType<typeof useOverview>;
