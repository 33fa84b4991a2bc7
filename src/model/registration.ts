import type { ApiReply, Bilingual, Fields, Id } from './api';

export type StepName =
  | 'DataPribadi'
  | 'DataDomisili'
  | 'Tujuan'
  | 'DataPekerjaan'
  | 'InformasiHarta'
  | 'KontakDarurat'
  | 'InformasiBank'
  | 'UnggahDokumen'
  | 'Perjanjian'
  | 'Tinjauan'
  | 'TinjauanSecond'
  | 'PerjanjianVideo';

/** What the pages of an application hand on to one another. */
export type Applicant = {
  /** 1 for an Indonesian citizen, anything else for a foreigner. */
  nationality_type_id?: Id;
  under21Check?: boolean;
  /** The reply of the upgrade check. */
  notifUpgradeAttributes?: ApiReply<{ info_account?: { live_id?: Id; nationality_type_id?: Id } }> | false;
};

export type StepParams = Applicant & {
  screen: StepName;
  /**
   * "full", "simple", "upgrade", "upgrade2Account", "full_second_account", or "edit " and the title of a card
   * in the review.
   */
  typeAccount: string;
  previousScreenName?: StepName;
  /** The agreement that the pager starts at. */
  indexAgreemeent?: number;
};

/** What a type of live account offers. */
export type AccountTypeCard = {
  account_type: string;
  cdd_type: string;
  default?: boolean;
  minimum_deposit_info?: string[];
  benefit?: AccountBenefit[] | Record<string, AccountBenefit>;
};

/** "pros" marks what the type has, anything else what it lacks. */
export type AccountBenefit = { description: string; benefit_type: string };

export type AccountStoreDetail = {
  info_type_account: 'full_cdd' | 'simple_cdd';
  is_second_account?: boolean;
  /** How the client applied for the earlier account. */
  prev_type_account?: string;
};

/** The ids that every step of the verification call sends. */
export type ApplicationIds = { live_id: Id; process_id: Id };

export type AgreementDocument = {
  id: number;
  name: string;
  /** HTML, in a shorter form for phones where the document has one. */
  agreement_header: string;
  agreement_header_mobile?: string;
  agreement_body?: { question: string; statement: string }[];
  agreement_body_mobile?: string[];
  /** Where disputes go: 1 to court, 2 to arbitration, 0 not chosen yet. */
  case_dispute_resolve_id?: number;
};

export type StoredDocument = { label: string; icon_png: string; file_url: string };
/** By document. Without any, the server sends an empty list. */
type StoredDocuments = Record<string, StoredDocument> | StoredDocument[];

/** All that was filled in, with the names of the chosen options. */
export type AccountReview = {
  document?: StoredDocuments;
  data_identity?: Fields & {
    /** 1 for the Indonesian identity card. */
    identity_type_id?: number;
    date_of_birth?: string;
    document_under_21?: StoredDocuments;
  };
} & Partial<
  Record<
    | 'data_personal'
    | 'profile_purpose'
    | 'profile_job'
    | 'profile_income'
    | 'profile_emergency'
    | 'profile_bank',
    Fields
  >
>;

export type FinishReply = {
  info?: { account: string; is_auto_approve?: boolean };
  /** HTML. */
  content_text?: string;
  data?: ApplicationIds;
};

export type CallAttributes = {
  is_allow_call_now?: boolean;
  is_allow_call_later?: boolean;
  call_data?: { schedule_date_list?: string[] };
};

/** The documents that an applicant has to prepare. */
export type AccountPreparation = { content_html?: Bilingual; client?: { age?: number | string } };

export type ParentStatement = { content_html?: Bilingual };

/** The status of an application under review. */
export type EkycStatus = {
  status_code?: string;
  hint_sub_title?: string;
  hint_description?: string;
  /** What the next step needs: the account for an upgrade, the process for the verification call. */
  feedback_data?: { account?: string; account_mode?: string; process_id?: Id; live_id?: Id };
};
