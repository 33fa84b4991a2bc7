import type { Id } from '@/model/api';
import type {
  CommissionRow,
  MarkupSettingAttributes,
  PartnerLink,
  ReferralClient,
  ReferralLead,
  ReferralTrade,
  SubReferralMember,
} from '@/model/partners';
import type { ReferralData } from '@/model/referral';
import { get, OWN_400, post } from './define';

type Search = { order?: string; search_query?: string; page?: number };
type Range = { start_date: string | null; end_date: string | null };
/** In percent. */
type Take = { commission_percentage_take: Id };
type Shares = { minimum_commission_percentage_take: Id; recom_commission_percentage_take: Id };
type OfLead = { referral_id?: Id; client_id?: Id; contact_id: Id; markup_commission?: Id };

// Links and defaults
export const getMyLink = get<PartnerLink[]>('/v3/referral/my-links', OWN_400);
export const getMarkupLink = get<PartnerLink[]>('/v3/referral/my-markup-links', {
  complete: ['label', 'url'],
});
export const setVariableReferral = post<{ is_show_ultra_low: 0 | 1 }>('/v3/referral/set-variable');
export const getGenerateAlias = get<{ alias_link: string }>('/v3/referral/generate-alias');
export const updateAliasLink = post<{ client_id: Id; alias_link: string }>('/v3/referral/update-alias');
/** The path has no "/v3", unlike that of `getProgramReferral`. */
export const getReferralProgramTotal = get<ReferralData>('/referral/my-referral');
export const editDefaultMarkup = post<{ default_markup: Id }>('/v3/referral/update-default-markup', OWN_400);
export const EditRebateTake = post<{ referral_id: Id; default_commission_percentage_take: Id }>(
  '/v3/referral/set-gold-commission-setting-submit',
  OWN_400,
);

// Sub-referrals
export const getSubreferralData = get<SubReferralMember[], { page?: number }>('/v3/referral/my-sub-referral');
export const attributeSubReferral = get<MarkupSettingAttributes, { referral_id: Id }>(
  '/v3/referral/set-gold-commission-setting-referral-attributes',
);
export const setSubreferralDetail = post<Take & { referral_id: Id; markup_commission: Id }>(
  '/v3/referral/set-gold-commission-setting-referral-submit',
  OWN_400,
);
export const EditRebateTakeDetail = post<Shares & { referral_id: Id }>(
  '/v3/referral/set-gold-commission-setting-referral-submit',
);

// Leads
export const getLeadsData = get<ReferralLead[], Search>('/v3/referral/my-leads');
export const attributeLeads = get<MarkupSettingAttributes, { contact_id: Id }>(
  '/v3/referral/set-markup-lead-commission-percentage-attributes',
);
export const setLeadsDetail = post<Take & { contact_id: Id; markup_commission: Id }>(
  '/v3/referral/set-markup-lead-commission-percentage',
  OWN_400,
);
export const EditMarkupMyLeadDetail = post<OfLead>('/v3/referral/set-markup-lead');
export const EditShareMyLeadDetail = post<Shares & OfLead>(
  '/v3/referral/set-markup-lead-commission-percentage',
);

// Clients and their trading
export const getMyClientData = get<ReferralClient[], Search>('/v3/referral/my-clients');
export const attributeClient = get<MarkupSettingAttributes, { live_id: Id }>(
  '/v3/referral/update-markup-account-attributes',
);
export const setClientDetail = post<{ live_id: Id; commission_markup: Id }>(
  '/v3/referral/update-markup-account',
  OWN_400,
);
export const getTradeReferralSummary = get<{ equity: number; client_name: string }, { account: Id }>(
  '/v3/referral/live-account-trade-summary',
);
export const getTradeHistoryAccount = get<ReferralTrade[], Range & { account: Id; page: number }>(
  '/v3/referral/live-account-trade-history',
);

// Commissions
export const getCommisionData = get<
  CommissionRow[],
  Range & { search_query?: string; page?: number },
  { summary?: { total_net_commission_amount: number } }
>('/v3/referral/my-commission');
