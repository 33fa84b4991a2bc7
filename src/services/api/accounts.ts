import { PLATFORM_VALUE } from '@/config/constants';
import type {
  DemoListEntry,
  DemoTopUpAttributes,
  LeverageAgreement,
  LiveAccountDetail,
  LiveListEntry,
  PpaAgreement,
  RebateSummary,
} from '@/model/accountList';
import type { Bilingual, Id } from '@/model/api';
import { get, OWN_400, post, sessionId } from './define';

type OfAccount = { live_id: Id };

// Lists and details
export const getLiveList = get<
  LiveListEntry[],
  { 'search[account]'?: string },
  { is_person_register_free_swap_program?: boolean }
>('/v3/live/list', { handles: [429], headers: sessionId, always: { limit: -1 } });
export const accountDemoList = get<DemoListEntry[]>('/v3/demo', { always: { filter_product_type: 'SPA' } });
export const getAccountDetail = get<LiveAccountDetail, OfAccount>('/v3/live/view');
/** `id` is the live id. */
export const getUploadedDocument = get<{ title: string; file: string }[], { id: Id }>(
  '/v3/live/document-account',
);
export const getTopupDemoAttributes = get<DemoTopUpAttributes, { account: Id }>('/v3/demo/top-up-attributes');
export const topupDemo = post<{ account: Id; initial_deposit: number; ip_address: string }>(
  '/v3/demo/top-up',
);
export const mt4Password = (change: { type: 'live' | 'demo'; account: string; new_password: string }) =>
  post<typeof change>(`/v3/${change.type}/change-password`)(change);
export const getRebateData = get<RebateSummary, { filter_period?: string }>('/v3/rebate/my-rebate');

// Reactivating a dormant account
type ReactivatingLink = { key_code: string; account: string };
export const ReactiveAccount = post<Partial<OfAccount>>('/v3/live/storage-reactivation', {
  always: { alias: '', alias_type: '' },
});
export const checkReactivateAccountLink = post<ReactivatingLink>(
  '/v3/live/storage-reactivation-check-key-code',
  { ...OWN_400, outlivesSession: true },
);
export const reactivateVerification = post<ReactivatingLink, { message?: Bilingual }>(
  '/v3/live/storage-reactivation-verification',
);

// High leverage
export const getHighLeverageFirstAttributes = get<{ leverage_status_id?: string }, Partial<OfAccount>>(
  '/v3/request-leverage/leverage-attributes',
  OWN_400,
);
export const getHighLeverageAttributes = get<LeverageAgreement, OfAccount>(
  '/v3/request-leverage/activate-attributes',
  OWN_400,
);
export const getHighLeverageSubmit = post<OfAccount & { is_agree: 0 | 1 }, { description?: Bilingual }>(
  '/v3/request-leverage/activate-submit',
  { ...OWN_400, always: { created_via: PLATFORM_VALUE } },
);
export const hightLeverageDeactive = get<unknown, OfAccount>(
  '/v3/request-leverage/disabled-attributes',
  OWN_400,
);
export const highLeverageDisabledSubmit = post<OfAccount>('/v3/request-leverage/disabled-submit', {
  ...OWN_400,
  always: { created_via: PLATFORM_VALUE },
});

// Agreements
export const getPpaAttr = get<PpaAgreement>('/v3/account/check-agreement-ppa');
/** Disputes go to court (1) or to arbitration (2). */
export const submitPpaAgreement = post<{ case_dispute: 1 | 2; agreement_date: string; is_agree: 0 | 1 }>(
  '/v3/account/submit-agreement-ppa',
  OWN_400,
);
export const submitDemoDisclaimer = post<{ submit_date: string }>('/v3/account/submit-privacy-policy', {
  always: { is_agree: 1 },
});

// Free Swap
export const aktivasiFreeSwap = post<OfAccount & { user_id: Id }>(
  '/v3/request/live-account-request-free-swaps',
);
export const cancelFreeSwap = post<OfAccount & { user_id: Id }>('/v3/request/live-account-cancel-free-swaps');
