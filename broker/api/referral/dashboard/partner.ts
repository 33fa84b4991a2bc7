import type { ReferralData } from '@/model/referral';
import type { Client } from '../../../clients';
import { LOGINS } from '../../../fixtures/logins';
import { remember } from '../../../memory';
import { refuseUnless } from '../../../refusal';
import type { World } from '../../../world';
import { createNetwork, type Network } from './network';

export const PARTNER_AGREEMENT = '/site/perjanjian-referral';
export const MARKUPS = { 0: 'No Markup', 5: 'Markup 5', 10: 'Markup 10' };

const noNetwork = (): Network => ({ accounts: [], leads: [], subReferrals: [] });

/** A partner's settings and network. New partners start with an empty network, in the silver tier. */
export const partnerOf = remember((client: Client) => {
  const { user_id } = client.user.personal_info;
  const isGold = client.email === LOGINS.partner.email;
  return {
    ...(isGold ? createNetwork() : noNetwork()),
    isGold,
    referralId: isGold ? 301 : user_id,
    alias: isGold ? 'siti' : `mitra${user_id}`,
    showsUltraLow: 1,
    defaultTake: 25,
    defaultMarkup: isGold ? 5 : 0,
    hasAskedReactivation: false,
    hasOpenedLink: false,
  };
});

export const statusOf = (client: Client) => client.user.referral?.process_status;

export const activePartner = (client: Client) => {
  refuseUnless(statusOf(client) === 'active', 'Referral not active');
  return partnerOf(client);
};

/** The aliases of sales people, and of partners who aren't among the fixtures. */
const TAKEN = ['qiva01', 'qiva', 'budi'];

export const refuseTakenAlias = (world: World, client: Client, alias: string) => {
  const others = world.clients.filter((other) => other !== client).map((other) => partnerOf(other).alias);
  refuseUnless(
    [...TAKEN, ...others].every((taken) => taken.toLowerCase() !== alias.toLowerCase()),
    'Link referral yang Anda pilih sudah digunakan.',
  );
};

export const clientsUnder = (client: Client) =>
  new Set(partnerOf(client).accounts.map(({ email }) => email)).size;

/** A partner's share of the clients' commissions, in percent. */
export const rebateOf = (client: Client) => (partnerOf(client).isGold ? 30 : 20);

/** The dashboard's fields in the programme record. */
export const dashboardRecord = (client: Client, origin: string): ReferralData => {
  const partner = partnerOf(client);
  const visible = { visible: true };
  return {
    active: Number(statusOf(client) === 'active'),
    referral_id: partner.referralId,
    client_id: client.user.personal_info.user_id,
    total_register: partner.leads.length,
    total_client: clientsUnder(client),
    total_account: partner.accounts.length,
    is_show_ultra_low_button: true,
    is_show_ultra_low: partner.showsUltraLow,
    referral_agreements: [{ agreement_label: 'Perjanjian Referral', file_url: origin + PARTNER_AGREEMENT }],
    is_show_reactivation: statusOf(client) === 'reactivation',
    reactivation_data: { is_already_submit_reactivation: partner.hasAskedReactivation },
    is_show_widget_client: visible,
    is_show_widget_leads: visible,
    is_show_widget_commission: visible,
    is_show_widget_referral_link: visible,
    is_show_rebate: true,
    referral_detail: {
      referral_type_name: partner.isGold ? 'Gold Partner' : 'Silver Partner',
      rebate: `${rebateOf(client)}%`,
      markup_list: MARKUPS,
    },
    is_show_default_commission_percentage_take: partner.isGold,
    default_commission_percentage_take: partner.defaultTake,
    is_show_default_markup_commission: true,
    default_markup_commission: partner.defaultMarkup,
  };
};
