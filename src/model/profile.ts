import type { Id } from './api';

/** What the server knows about the client besides the accounts. */
export type SiteProfile = {
  total_account?: { total_active?: number; total_position_finance_waiting?: number };
  client_sales?: {
    sales_id?: Id;
    sales_name?: string;
    phone?: string;
    email?: string;
    alias_link?: string;
    sales_division?: string;
  };
  client_detail?: { email?: string; [field: string]: unknown };
  info_account?: { nationality_type_id?: Id; [field: string]: unknown };
  is_person?: boolean | number;
  upgrade_account?: unknown;
  is_allow_deposit?: boolean;
  is_allow_overbook?: boolean;
  is_allow_withdrawal?: boolean;
};

/** What the profile's pages show and edit, by name. */
export type ProfileAttributes = { attributes: Record<string, ProfileAttribute | undefined> };
type ProfileAttribute = {
  value?: string | number | null;
  is_required?: boolean | number;
  is_readonly?: boolean | number;
};

/** What a form of the profile holds and sends. */
export type ProfileValues = Record<string, string | number | null>;
