import type { LiveStatus } from './account';
import type { Id } from './api';

/** What the menu of an account offers. */
type AccountButtons = {
  schedule_call_data?: { is_allow_schedule_call?: boolean; live_id: Id; process_id: Id };
} & Partial<
  Record<
    | 'is_show_reactivate_account'
    | 'is_show_password_investor'
    | 'is_show_account_data'
    | 'is_show_deposit'
    | 'is_show_withdrawal'
    | 'is_show_overbook'
    | 'is_show_change_password_meta'
    | 'is_show_high_leverage'
    | 'is_show_register_free_swap'
    | 'is_show_nonactive_free_swap'
    | 'is_show_change_demo_balance'
    | 'is_show_trade_now',
    boolean
  >
>;

type ListedAccount = {
  account: string;
  user_id: Id;
  /** "MT5" or "MT4". */
  meta_version: string;
  last_equity: Id;
  investor_password?: string;
  buttons?: AccountButtons;
};

export type DemoListEntry = ListedAccount & { demo_id: Id; meta_server: string };

export type LiveListEntry = ListedAccount & {
  /** Sent as `live_id` in requests about the account. */
  id: Id;
  status_code: LiveStatus;
  status_label: string;
  meta_server_label: string;
  transaction_type?: { rule_description: string };
  leverage_description?: string;
  /** "2" while high leverage is on. */
  leverage_status_id?: string;
  is_register_free_swap_program?: boolean;
};

/** What is registered for a live account. */
export type LiveAccountDetail = {
  client_first_name?: string;
  client_last_name?: string;
  client_profile?: Partial<Record<'mother_name' | 'marital_type' | 'relation_name' | 'gender', string>>;
  job?: Partial<
    Record<'job_type' | 'job_address' | 'job_fax' | 'job_company_name' | 'job_exp_year', string | number>
  >;
  emergency_contact?: Partial<
    Record<`emergency_${'name' | 'phone' | 'address' | 'relation' | 'zip'}`, string>
  >;
  bank_account?: Partial<
    Record<`bank_${'name' | 'account_type' | 'branch' | 'phone_number' | 'account_no'}`, string>
  >;
};

export type DemoTopUpAttributes = {
  initial_deposit_list: { initial_deposit: number; initial_deposit_idr: number }[];
  has_open_transaction: boolean;
};

/** Amounts are dollars. */
export type RebateSummary = {
  grand_total_rebate_amount: number;
  period: string;
  list: {
    account: string;
    sub_total_lot: number;
    sub_total_amount: number;
    detail?: { pro_rebate_amount?: number };
  }[];
};

/** The addendum, with placeholders for the client's name and identity document. */
export type LeverageAgreement = {
  high_leverage_agreement: string;
  identity_type_name: string;
  identity_no: string;
  client_full_name: string;
};

export type PpaAgreement = {
  title: string;
  /** The servers spell this field in two ways. */
  description?: string;
  descripton?: string;
  account?: string[];
  /** HTML: what stands before the clause on disputes, the clause, and what follows. */
  agreement_mobile_explode?: string[];
};
