import type { Id } from './api';

export type TradingCompetition = { id: Id; is_allow_register?: boolean; is_already_register?: boolean };

export type LeaderboardEntry = { rank_no?: number; account: string; total_profit_percentage: Id };

export type CompetitionRegisterAttributes = {
  list_account: { id: Id; account: string }[];
  profile: { name: string };
};

export type PromoProgress = {
  has_campaign_promo_journey?: boolean;
  title: string;
  participant?: { remaining_days: number; total_lot: number; progress_bar_percent: number };
  progress?: { step_passed: boolean; step_lot: Id; step_title: string; reward_point: Id }[];
};

export type QobChallengeStatus = {
  internal_code: 'eligible' | 'not_eligible' | 'already_registered';
  result_data?: { participant_id: Id; is_hide_to_client?: number };
};

export type QobChallengeProgress = {
  /** 100 once the mission is accomplished. */
  percentage_progress: number;
  total_lot_side_occured: number;
  days_left: number;
  badge_title: string;
  target_lot_breakdown: { step_lot: number; is_achieve: boolean; label: string }[];
};
