import type { Bilingual, Id } from './api';

export type DepositAttributes = {
  accountlist: DepositAccount[];
  /** The deposit methods, in the server's order. */
  typedeposit?: DepositMethod[];
  /** Notes in HTML, by the accounts' `deposit_manual_note_key`. */
  deposit_confirmation_note_by_type_account?: Record<string, Bilingual | undefined>;
};

export type DepositAccount = {
  live_id: Id;
  account?: string;
  transaction_type_id: Id;
  transaction_type_name: string;
  currency: string;
  currency_id: Id;
  equity: number;
  rate: number;
  /** Rupiah per dollar. */
  tran_rate: number;
  is_va_allowed?: boolean | number;
  is_ewallet_allowed?: boolean | number;
  deposit_manual_note_key?: { IDR?: string; USD?: string };
  bank_account?: { bank_id: Id }[];
};

export type DepositMethod = {
  code: 'virtual_account' | 'bank' | 'e-wallet';
  name: string;
  description: string;
  description_disabled: string;
  icon?: string;
  icon_disabled?: string;
  'data-tags'?: string[];
};

/** 1 waiting, 2 and 5 accepted, 3 held, 4 refused, 6 in process, 8 returned. */
type DepositStatus = { status_id: string; status_label: string };

export type DepositHistoryItem = DepositStatus & {
  date: string;
  deposit_request_id: Id;
  created_via: string;
  account: string;
  account_curr_code: string;
  transaction_type_name: string;
  currency: string;
  amount: Id;
};

export type DepositRequestDetail = DepositStatus & {
  account: string;
  currency: string;
  amount: Id;
  bank_account_name: string;
  bank_account_account_name: string;
  bank_account_account_no: string;
  from_bank_name: string;
  is_allow_upload?: boolean | number;
  file_url?: string | null;
};

export type VirtualAccountData = {
  virtual_account_number: string;
  virtual_account_name: string;
  bank_name: string;
  bank_code: string;
  is_bank_destination_same?: boolean | number | string;
  deposit_note?: Bilingual;
};
