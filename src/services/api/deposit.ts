import { PLATFORM_VALUE } from '@/config/constants';
import type { Bilingual, Id, UploadFile } from '@/model/api';
import type {
  DepositAttributes,
  DepositHistoryItem,
  DepositRequestDetail,
  VirtualAccountData,
} from '@/model/deposit';
import type {
  EwalletBank,
  EwalletChargeInfo,
  EwalletChargeResult,
  EwalletLinkAttributes,
  EwalletLinkResult,
} from '@/model/ewallet';
import { get, OWN_400, post, upload } from './define';

const FROM_THE_APP = { created_via: PLATFORM_VALUE };

// Bank transfers and virtual accounts
export const getDepositAccount = get<DepositAttributes>('/v3/deposit/attributes');
/** The broker's own bank accounts, to which clients transfer their deposits. */
export const getBankTypeTolva = get<{ id: Id; name: string; account_number: string; curr_code: string }[]>(
  '/v3/live/bankaccounttolva/attributes',
);
export const DepositPost = post<
  { live_id: Id; from_bank_profile_id: Id; amount: string; currency_id: number; app_instance_id?: string },
  { data?: { id: Id } }
>('/v3/deposit/store', {
  headers: () => ({ 'Content-Type': 'application/json' }),
  always: { ...FROM_THE_APP, type: 'bank' },
});
export const storeVA = post<{ bank_id: Id; live_id: Id }, VirtualAccountData>('/v3/deposit/store-va');
export const getDetailDeposit = get<DepositRequestDetail, { id: Id }>(
  '/v3/deposit/deposit-request-view',
  OWN_400,
);
export const uploadDepositProof = upload<{ id: Id; attachment?: UploadFile }>(
  '/v3/deposit/upload-bukti-transfer',
  OWN_400,
);
export const getDepositDataHistory = get<DepositHistoryItem[], { page?: number }>('/v3/deposit/list');

// E-wallets: linking one
export const getEwalletList = get<EwalletBank[], { live_id: Id; is_refresh_balance?: 1 }>(
  '/v3/e-wallet/list',
);
export const getEwalletAttribute = get<EwalletLinkAttributes, { live_id: Id; bank_id: Id }>(
  '/v3/e-wallet/linked-attributes',
);
/** `phone_number` is the id of the chosen number. The linking goes on at the address in `actions`. */
export const EWalletLinkedSubmit = post<{ phone_number: Id; bank_id: Id }, { actions?: { url: string }[] }>(
  '/v3/e-wallet/linked-submit',
  { ...OWN_400, always: FROM_THE_APP },
);
export const EWalletSubmitResult = get<EwalletLinkResult, { is_success: string; reference_id: string }>(
  '/v3/e-wallet/linked-submit-result',
);
export const unlinkEwallet = post<{ ewallet_bank_id: Id }, { message?: Bilingual }>(
  '/v3/e-wallet/unlinked-submit',
  OWN_400,
);

// E-wallets: paying from one
type Wallet = { live_id: Id; ewallet_bank_id: Id };
export const EwalletChargeAttributes = get<EwalletChargeInfo, Wallet>('/v3/e-wallet/charge-attributes');
export const EWalletChargeSubmit = post<Wallet & { amount: Id }, EwalletChargeResult>(
  '/v3/e-wallet/charge-submit',
  { ...OWN_400, always: FROM_THE_APP },
);
export const EwalletChargePaymentResult = get<
  { items?: { amount: Id }[] },
  { is_success?: string; reference_no: string }
>('/v3/e-wallet/charge-payment-result');
export const EwalletChargePaymentCancelNotification = post<{ reference_no: string }>(
  '/v3/e-wallet/charge-cancel-notification',
  { ...OWN_400, always: FROM_THE_APP },
);
