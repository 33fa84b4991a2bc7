import type { Id } from './api';

/** The settings of a sub-referral or a lead: the partner's share, in percent. */
type Shares = {
  referral_id?: Id;
  markup_commission?: Id;
  minimum_commission_percentage_take?: number;
  recom_commission_percentage_take?: number;
};

export type PartnerLink = { label: string; url: string };

/** One live account of a referred client. */
export type ReferralClient = {
  id: Id;
  client_first_name: string;
  account: Id;
  transaction_type_name: string;
  commission_markup?: Id;
  total_lot: number;
  created_date: string;
  last_trade?: string;
  status_label: { code: string; label: string };
  is_show_setting_markup?: boolean | number;
  is_show_trade_history?: boolean | number;
  /** The client lets the partner see personal data. */
  is_agree_agreement?: boolean | number;
};

export type SubReferralMember = {
  id: Id;
  first_name: string;
  email: string;
  actived_date: string;
  sales_first_name: string;
  total_lifetime_account: Id;
  total_lifetime_lot: Id;
  is_show_setting_referral?: boolean | number;
  client_id?: Id;
  referral_setting_gold_commission?: Shares & { rebate?: Id };
};

export type ReferralLead = Shares & {
  id: Id;
  first_name: string;
  email: string;
  mobile_phone: string;
  lifecycle_name: string;
  created_date: string;
  lead_status_name: string;
  is_show_setting_lead?: boolean | number;
  client_id?: Id;
};

/** Amounts are rupiah. */
export type CommissionRow = {
  client_first_name: string;
  client_email: string;
  account: string;
  transaction_type_name: string;
  total_lot: Id;
  net_commission_amount: Id;
  description?: string;
  detail?: { data?: { date: string; total_lot: Id; net_commission_amount: Id }[] };
};

export type ReferralTrade = {
  cmd_name: string;
  symbol: string;
  lot: number;
  open_time: string;
  close_time: string;
  open_price: number;
  close_price: number;
  pl: number;
};

/** The markup choices, value to label, and what is set now. */
export type MarkupSettingAttributes = {
  markup_list?: Record<string, string>;
  markup_commission_list?: Record<string, string>;
  default_markup_commission?: number;
  markup_commission?: number;
  commission_percentage_take?: Id;
  is_show_commission_percentage_take?: boolean | number;
  is_show_markup_commission?: boolean | number;
};
