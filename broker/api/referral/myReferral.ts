import { z } from 'zod';
import { accepts } from '../../http/fields';
import { open, signedIn } from '../../http/operations';
import { refuseUnless } from '../../refusal';
import { CODE } from '../auth/otp';
import { referralApplicationOf } from './application';
import { dashboardRecord, partnerOf } from './dashboard/partner';

/** Whatever the reactivation link carries. */
const linkParameters = z.record(z.string(), z.unknown());

export const myReferral = signedIn({
  'GET /v3/referral/my-referral': ({ client, origin }) => {
    const process_status = client.user.referral?.process_status;
    if (!process_status) return { process_status: 'new' };
    const reject_reason_type_name =
      process_status === 'rejected' ? referralApplicationOf(client).rejection : undefined;
    return { ...dashboardRecord(client, origin), process_status, reject_reason_type_name };
  },

  'POST /v3/referral/reactivation-verification': accepts({ json: linkParameters }, ({ client, body }) => {
    const partner = partnerOf(client);
    // The account selection confirms without the link's fields, which were checked before the sign-in.
    const isProven = 'key_code' in body ? body.key_code === CODE : partner.hasOpenedLink;
    if (partner.hasAskedReactivation && isProven) {
      partner.hasAskedReactivation = partner.hasOpenedLink = false;
      client.user.referral = { ...client.user.referral, process_status: 'active' };
    }
    return {};
  }),
});

/** The app checks the link in the mail at once, even if the partner hasn't signed in yet. */
export const reactivationLink = open({
  'POST /v3/referral/reactivation-verification-check-keycode': accepts(
    { json: linkParameters },
    ({ world, body }) => {
      refuseUnless(body.key_code === CODE, 'Link reaktivasi tidak valid atau sudah kedaluwarsa.');
      // Every mail has the same key code, so it opens the link of every partner who waits for one.
      for (const partner of world.clients.map(partnerOf))
        partner.hasOpenedLink = partner.hasAskedReactivation;
      return {};
    },
  ),
});
