import { LOGIN_API_SOURCE } from '@/config/constants';
import type { Id } from '@/model/api';
import type { NamedEntry } from '@/model/forms';
import type {
  BankAccountRecord,
  BankAccountRequest,
  BankRequestHistoryEntry,
  OverbookAccount,
  OverbookHistoryEntry,
  OverbookRequest,
  WithdrawalAttributes,
  WithdrawalHistoryItem,
  WithdrawalRequest,
} from '@/model/funds';
import type { OtpChannel, PinProof } from './auth';
import { get, OWN_400, post, postWithQuery, remove } from './define';

// Withdrawals and overbooks are validated first, then sent again with the PIN's proof.

export const getWithdrawalAttributes = get<WithdrawalAttributes>('/v3/request/withdrawal-attributes');
export const validateWithdraw = post<WithdrawalRequest>('/v3/request/withdrawal-request-validate', OWN_400);
export const withdrawClientPin = post<WithdrawalRequest & PinProof>(
  '/v3/request/withdrawal-request',
  OWN_400,
);
export const getWithDrawDataHistory = get<WithdrawalHistoryItem[], { page?: number }>('/v3/withdrawal/list');
export const cancelWithdrawal = post<{ request_id: Id }>('/v3/request/withdrawal-cancel');

export const getOverBookData = get<{
  account_list_from: OverbookAccount[];
  account_list_to: OverbookAccount[];
}>('/v3/overbook/attributes');
export const validateOverbook = post<OverbookRequest>('/v3/request/overbook-request-validate', OWN_400);
export const overbookClient = post<OverbookRequest & PinProof>('/v3/request/overbook-request', OWN_400);
export const getOverBookDataHistory = get<OverbookHistoryEntry[]>('/v3/request/overbook');

// The client's bank accounts
type Phones = { phone_number_data?: { phone_number?: string; phone_number_masking?: string }[] };
export const getBankAccountList = get<
  BankAccountRecord[],
  { page_type?: 'deposit'; limit?: number; live_id?: Id }
>('/v3/profile/profile-bank-list');
export const submitAddBankAccount = post<
  BankAccountRequest,
  Phones & { verify_mode?: string; detail?: { id: Id } }
>('/v3/request/bank-account-request-create', {
  ...OWN_400,
  always: { created_via: LOGIN_API_SOURCE },
});
export const verifyOtpAddBankAccount = post<{ otp_code: string; request_id: Id }>(
  '/v3/request/bank-account-request-otp-verification',
  OWN_400,
);
export const resendOtpAddBankAccount = post<
  { request_id: Id; verify_type?: OtpChannel },
  Phones & { resend_waiting_time?: number }
>('/v3/request/bank-account-request-resend-otp');
export const getListHistoryBank = get<BankRequestHistoryEntry[]>('/v3/request/bank-account-request');
export const deleteBankAccountList = remove<unknown, { id: Id }>('/v3/profile/profile-bank-disable');
/** Referral commissions go to this account from now on. */
export const SaveRecipientBankAccount = postWithQuery<unknown, { id: Id }>(
  '/v3/profile/profile-bank-set-as-commission',
);
export const getBankType = get<NamedEntry[]>('/v3/live/bank/attributes');
export const getBankAccountType = get<NamedEntry[]>('/v3/live/bankaccounttype/attributes');
