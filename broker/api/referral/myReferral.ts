import { z } from 'zod';
import type { ReferralData } from '@/model/referral';
import { accepts, id } from '../../http/fields';
import { signedIn } from '../../http/operations';

const visible = { visible: true };

/** The figures of a partner's dashboard. */
const dashboard: ReferralData = {
  ...{ active: 1, referral_id: 301, client_id: 10_103 },
  ...{ total_register: 32, total_client: 14, total_account: 19 },
  ...{ is_show_widget_client: visible, is_show_widget_leads: visible, is_show_widget_commission: visible },
  is_show_widget_referral_link: visible,
  referral_detail: {
    referral_type_name: 'Silver Partner',
    rebate: '20%',
    markup_list: { 0: '0', 5: '5', 10: '10' },
  },
};

/** Whatever the reactivation link carries. */
const linkParameters = z.record(z.string(), z.unknown());

export const myReferral = signedIn({
  /** Empty for a client who never applied. */
  'GET /v3/referral/my-referral': ({ client }) => {
    const process_status = client.user.referral?.process_status;
    return process_status ? { ...dashboard, process_status } : {};
  },

  'POST /v3/referral/reactivation-verification': accepts({ json: linkParameters }, () => ({})),

  'GET /v3/referral/check-popup': accepts({ query: { account: id } }, () => ({
    is_show_popup: false,
    message: null,
  })),
});
