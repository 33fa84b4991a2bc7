import type { Bilingual, Id } from './api';

/** One of the client's own bank accounts. */
export type BankAccountRecord = {
  id: Id;
  bank_name: string;
  bank_account_no: string;
  bank_account_name: string;
  bank_branch?: string;
  bank_account_type_name?: string;
  bank_currency_code?: string;
  /** 1 when it receives referral commissions, or is to receive them. */
  is_commission?: number;
  /** 1 awaiting approval, 2 active. */
  bank_commission_status_id?: number;
};

export type WithdrawalAttributes = {
  accountlist: {
    live_id: Id;
    account: string;
    transaction_type_id: Id;
    transaction_type_name: string;
    currency: string;
    tran_rate: number;
    equity: Id;
    equity_convert?: Id;
    margin_free?: Id | null;
  }[];
  rekeninglist: {
    client_profile_bank_id: Id;
    to_bank_label: string;
    to_bank_id: Id;
    to_bank_account_no: string;
    to_bank_account_name: string;
    to_bank_branch?: string;
    to_bank_currency_id?: Id;
    to_bank_currency_code?: string | null;
    to_bank_swift_code?: string;
    to_bank_state_branch_no?: string;
  }[];
  info?: Bilingual;
  info_holiday?: Bilingual;
};

/** The server checks the form, so what the user has left empty is null or left out. */
export type WithdrawalRequest = {
  client_profile_bank_id: Id | null;
  to_bank_currency_id: Id | null;
  live_id?: Id;
  note?: string;
  to_bank_id?: Id;
  to_bank_account_name: string | null;
  to_bank_account_no: string | null;
  withdraw_to_bank: Id | null;
  amount: Id;
  created_via: string;
  /** Only for bank accounts in rupiah. */
  to_bank_branch: string | null;
  /** Only for bank accounts in dollars. */
  to_bank_state_branch_no: string | null;
  to_bank_swift_code: string | null;
};

export type WithdrawalHistoryItem = {
  id: number;
  created_date: string;
  account: string;
  transaction_type_name: string;
  request_no: string;
  curr_code: string;
  amount: Id;
  to_bank_name: string;
  to_bank_account_no: string;
  status_label: string;
  /** It can still be cancelled. */
  is_allow_reject?: boolean;
};

export type OverbookAccount = {
  live_id: Id;
  account: string;
  account_label: string;
  account_type: string;
  transaction_type_name: string;
  currency: string;
  equity: Id;
  equity_convert: Id;
  tran_rate: number;
};

/** The encrypted PIN credential contains these fields too. What the user has left empty is left out. */
export type OverbookRequest = {
  from_account_type?: string;
  to_account_type?: string;
  live_id_1?: Id;
  live_id_2?: Id;
  amount?: string;
  ip_address_request?: string;
  created_via: string;
  currency_id: number;
};

type OverbookSide = { account: string; transaction_type_name: string; currency_code: string };

export type OverbookHistoryEntry = {
  created_date: string;
  request_no: string;
  amount: Id;
  currency_code: string;
  from_account?: OverbookSide;
  to_account?: OverbookSide;
  status_name: string;
};

export type BankAccountRequest = Partial<
  Record<
    'bank_branch' | 'bank_account_no' | 'bank_account_name' | 'bank_state_branch_no' | 'bank_swift_code',
    string
  >
> & { bank_account_type_id?: Id; bank_id?: Id; bank_phone_number?: string; bank_currency_id: Id };

export type BankRequestHistoryEntry = {
  created_date?: string;
  bank_account_type_name: string;
  bank_name: string;
  bank_account_no: string;
  bank_account_name: string;
  status_name: string;
};
