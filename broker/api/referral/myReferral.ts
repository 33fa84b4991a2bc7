import { z } from 'zod';
import { accepts, id } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { dashboardRecord } from './dashboard/partner';

/** Whatever the reactivation link carries. */
const linkParameters = z.record(z.string(), z.unknown());

export const myReferral = signedIn({
  /** Empty for a client who never applied. */
  'GET /v3/referral/my-referral': ({ client, origin }) => {
    const process_status = client.user.referral?.process_status;
    return process_status ? { ...dashboardRecord(client, origin), process_status } : {};
  },

  'POST /v3/referral/reactivation-verification': accepts({ json: linkParameters }, () => ({})),

  'GET /v3/referral/check-popup': accepts({ query: { account: id } }, () => ({
    is_show_popup: false,
    message: null,
  })),
});
