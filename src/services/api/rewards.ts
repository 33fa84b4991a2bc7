import { API_BACKOFFICE_URL } from '@/config/settings';
import type { Id } from '@/model/api';
import type {
  CompetitionRegisterAttributes,
  LeaderboardEntry,
  PromoProgress,
  QobChallengeProgress,
  QobChallengeStatus,
  TradingCompetition,
} from '@/model/campaigns';
import type {
  PointTransaction,
  RedeemRequest,
  RedeemTransaction,
  RewardCategory,
  RewardDetail,
  RewardPoints,
  RewardProduct,
} from '@/model/rewards';
import { get, OWN_400, post, sessionId } from './define';

type Notice = { title?: string; description?: string };

// Rewards
/** Dates are written "2025/1/01". */
type History = { start_date: string; end_date: string; page: number };
export const getRewardMyPoints = get<RewardPoints>('/v3/loyalty/my-point');
export const getRewardCategoryList = get<RewardCategory[]>('/v3/loyalty/category-list', {
  complete: ['category_code', 'category_name'],
});
export const getDashboardRewards = get<RewardProduct[], { category: string }>('/v3/loyalty/product-list');
export const getRewardItem = get<RewardProduct[], { filter_title: string }>('/v3/loyalty/product-list');
export const getRewardProductDetail = get<RewardDetail, { product_id: Id }>('/v3/loyalty/product-detail');
export const redeemProduct = post<RedeemRequest>('/v3/loyalty/redeem-submit');
export const getRewardPointHistoryList = get<PointTransaction[], History>(
  '/v3/loyalty/reward-point-transaction-list',
);
export const getRewardRedeemHistoryList = get<RedeemTransaction[], History>(
  '/v3/loyalty/redeem-transaction-list',
);

// Events
export const registerEvent = post<
  { event_id: Id } & Record<'email' | 'first_name' | 'mobile_phone' | 'token', string | undefined>
>('/publicweb/events/event-register', { MAIN_URL: API_BACKOFFICE_URL });

// Trading competition
type OfCompetition = { trading_competition_id: Id };
export const getTradingCompetitionDatas = get<TradingCompetition>('/v3/trading-competition', OWN_400);
/** `my_data` holds the client's own place. */
export const getTradingCompetitionLeaderBoard = get<
  LeaderboardEntry[],
  OfCompetition,
  { my_data?: LeaderboardEntry[] }
>('/v3/trading-competition/leaderboard', { ...OWN_400, always: { limit: 5 } });
export const getTradingCompetitionAttributes = get<CompetitionRegisterAttributes, OfCompetition>(
  '/v3/trading-competition/register-attributes',
  OWN_400,
);
export const submitRegisterCompetition = post<OfCompetition & { account: string }, Notice>(
  '/v3/trading-competition/register-submit',
);

// Campaigns. Without an active account the mode and the account are empty.
type OfAccount = { account_mode: 'LIVE' | 'DEMO' | ''; account_id?: Id };
export const getPromoProgress = get<PromoProgress, { account_mode: 'LIVE' | 'DEMO' | ''; account: string }>(
  '/v3/campaign-promo/progress',
  { handles: [400, 429], headers: sessionId },
);
export const qobChallengeCheckStatus = get<QobChallengeStatus, OfAccount>(
  '/v3/campaign-promo/check-qob-challenge-status',
);
export const qobChallengeRegister = post<OfAccount, Notice>(
  '/v3/campaign-promo/register-qob-challenge',
  OWN_400,
);
export const qobChallengeProgress = get<QobChallengeProgress, OfAccount>(
  '/v3/campaign-promo/qob-challenge-progress',
  OWN_400,
);
export const qobChallengeHideProgress = post<{ participant_id?: Id }>(
  '/v3/campaign-promo/hide-qob-challenge-progress',
);
