import type { Bilingual, Id } from './api';

type Information = { id: { title: string; description: string } };

export type EwalletBank = {
  bank_id: number;
  bank_name: string;
  bank_image: string;
  /** At most one is ever linked. The balance is in rupiah. */
  linked_ewallets: { balance: number; phone_number: string; ewallet_bank_id: Id }[];
};

export type EwalletLinkAttributes = {
  client_profile_phone_list: { id: Id; phone_number: string }[];
  information?: Information;
};

export type EwalletLinkResult = {
  bank_image: string;
  bank_name: string;
  information?: { title?: Bilingual; description?: Bilingual };
  ewallet?: { account: { name: string; phone_number: string; balance: number } };
  how_to_deposit?: { name?: Bilingual; content?: Bilingual };
};

export type EwalletChargeInfo = {
  /** Rupiah per dollar. */
  account_rate: number;
  /** The deposit's share of the total, in spite of the name: 0.98 means a fee of 2%. */
  fee_percentage: number;
  minimum_amount: number;
  maximum_amount: number;
  information?: Information;
};

export type EwalletChargeResult = {
  reference_no: string;
  /** The client has to confirm on the provider's page. */
  is_need_authorization?: boolean | number;
  actions?: { mobile_web_checkout_url?: string };
};
