/** One trading account in the signed-in client's record. */
export interface AccountEntry {
  account: string;
  /** Present on demo accounts alone. */
  demo_id?: number | string;
  live_id?: number | string;
  server?: string;
  group_meta?: string;
  lot?: number;
  status_code?: LiveStatus;
  portofolio_info?: { balance?: number | string; equity?: number | string };
  /** The server's label for the status of a live account. */
  live_account_status?: string;
  /** An expert advisor trades on this account. */
  is_uploader_ea?: boolean;
  isFakeAccount?: boolean;
  is_under_referral?: boolean;
  /** The client lets the referral partner see the account's trades. */
  is_agree_show_data_transaction?: boolean;
}

export type LiveStatus =
  'active' | 'deposit_now' | 'process' | 'incomplete' | 'suspended' | 'suspendnow' | 'rejected' | 'inactive';

type Figure = number | string;

/** The selected trading account with its live figures. Figures are numbers once polled, "" before. */
export interface ActiveAccount {
  id: string;
  balance: Figure;
  equity: Figure;
  server: string;
  margin: Figure;
  credit: Figure;
  lossratio: Figure;
  margin_free: Figure;
  margin_level: Figure;
  profit: Figure;
  winratio: Figure;
  usergroup?: string;
  is_demo_account?: boolean;
  live_id?: number | string;
  lot?: number;
  /** The placeholder of a client who has no usable account yet. */
  isFakeAccount?: boolean;
}

/** The signed-in client's record, as the server sends it. */
export interface User {
  welcome_message_detail?: { id?: string };
  mt4_account_name?: string;
  picture_url?: string;
  personal_info?: { user_id?: number | string; name?: string; email?: string; [field: string]: unknown };
  live_accounts?: AccountEntry[];
  demo_accounts?: AccountEntry[];
  customer_info?: { lifecycle_code?: string; lifecycle_name?: string; [field: string]: unknown };
  info_account?: { is_age_under_21?: boolean };
  corporate_info?: { is_corporate?: boolean };
  referral?: {
    process_status?: string;
    can_be_referral?: boolean | number;
    total_client?: number;
    [field: string]: unknown;
  };
  redirect_info?: { is_redirect?: boolean; message?: string };
  regenerate_info?: { is_show_regenerate?: boolean };
  is_show_agreement_privacy_policy?: boolean;
  [field: string]: unknown;
}

/** The session's tokens, kept in secure storage exactly as received. */
export interface AccessTokenObj {
  access_token?: string;
  refresh_token?: string;
  is_founded_account?: boolean;
  is_force_change_password?: boolean;
  is_force_set_pin?: boolean;
  is_pin_already_exist?: boolean;
}
