import type { ReferralData } from '@/model/referral';

export const isGoldTier = (record?: ReferralData) =>
  /gold/i.test(record?.referral_detail?.referral_type_name ?? '');
