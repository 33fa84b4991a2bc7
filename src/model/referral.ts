import type { Id } from './api';

type Widget = { visible?: boolean };

/** A partner's own record in the referral programme. Any field may be absent. */
export type ReferralData = {
  /** "active", "progress", "rejected", "tidak aktif" (any case), "reactivation", "block", "new" or others. */
  process_status?: string;
  reject_reason_type_name?: string;
  /** 0 when the partnership is deactivated. */
  active?: number;
  referral_id?: number;
  client_id?: number;
  total_register?: number;
  total_client?: number;
  total_account?: number;
  is_show_ultra_low_button?: boolean | number;
  is_show_ultra_low?: boolean | number;
  referral_agreements?: { agreement_label: string; file_url: string }[];
  is_show_reactivation?: boolean | number;
  reactivation_data?: { is_already_submit_reactivation?: boolean | number };
  is_show_widget_client?: Widget;
  is_show_widget_leads?: Widget;
  is_show_widget_commission?: Widget;
  is_show_widget_referral_link?: Widget;
  is_show_rebate?: boolean | number;
  referral_detail?: { referral_type_name?: string; rebate?: Id; markup_list?: Record<string, string> };
  is_show_default_commission_percentage_take?: boolean | number;
  default_commission_percentage_take?: number;
  is_show_default_markup_commission?: boolean | number;
  default_markup_commission?: number;
};

export type ReferralAgreement = {
  agreement_code: string;
  label: string;
  /** HTML with placeholders for the applicant's data. */
  body: string;
  /** The same text, cut into paragraphs and articles. */
  body_bohay?: string[];
};

export type ReferralAttribute = {
  value?: unknown;
  required?: boolean | number;
  read_only?: boolean | number;
  list?: Record<string, unknown>[];
};

/** One attribute for each field of the application, and the agreements that end it. */
export type ReferralSubmissionAttributes = { agreement_list?: ReferralAgreement[] } & {
  [field: string]: ReferralAttribute | ReferralAgreement[] | undefined;
};

type SalesPerson = { branch_name: string; sales_name: string };

export type ReactivationAttributes = {
  /** "different_sales" when the partner has to choose between the two salespeople. */
  reactivation_type?: string;
  new_sales?: SalesPerson;
  current_sales?: SalesPerson;
};

export type ConsentText = {
  agreement_header: string;
  /** HTML. */
  agreement_body: string;
};
