import type { User } from '@/model/account';
import type { Account } from './market/account';

/** A client, with everything that the servers keep about them. */
export interface Client {
  email: string;
  password: string;
  /** Empty until the client has made one. */
  pin: string;
  isEmailVerified: boolean;
  /** Traded for months before the broker started. All other clients' histories begin empty. */
  hasPast?: boolean;
  /** Asked of the client at the next sign-in. */
  mustChangePassword: boolean;
  /** Money menus that are open to the client. */
  allows: { deposit: boolean; withdrawal: boolean; overbook: boolean };
  /** The record that the app keeps of its user, except for the accounts. */
  user: User & { personal_info: { user_id: number; name: string; email: string; mobile_phone: string } };
  /** By login at the trading server. */
  accounts: Record<string, Account>;
}

export const accountsOf = (client: Client, mode: Account['mode']) =>
  Object.values(client.accounts).filter((account) => account.mode === mode);

export const newClient = (
  { email, password, pin = '' }: Pick<Client, 'email' | 'password'> & Partial<Client>,
  { id, name, phone }: { id: number; name: string; phone: string },
  accounts: Account[] = [],
): Client => ({
  email,
  password,
  pin,
  isEmailVerified: true,
  mustChangePassword: false,
  allows: { deposit: false, withdrawal: false, overbook: false },
  user: {
    personal_info: { user_id: id, name, email, mobile_phone: phone },
    customer_info: { lifecycle_code: 'DEMO', lifecycle_name: 'Demo' },
    corporate_info: { is_corporate: false },
    referral: { can_be_referral: true, process_status: '', total_client: 0 },
    redirect_info: { is_redirect: false },
    regenerate_info: { is_show_regenerate: false },
    welcome_message_detail: { id: 'Selamat datang di QIVA' },
    mt4_account_name: name,
    picture_url: '',
    is_show_agreement_privacy_policy: false,
  },
  accounts: Object.fromEntries(accounts.map((account) => [account.login, account])),
});
