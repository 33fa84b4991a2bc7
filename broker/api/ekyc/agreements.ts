import { applicationAgreements } from '../../fixtures/agreements/application';
import { accepts, InvalidRequest, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { applicationOf, startedApplication } from './application';
import { isSimple } from './documents';

export const agreements = signedIn({
  'GET /v3/ekyc/agreement-list-all': ({ client }) => {
    const { answers, consent } = applicationOf(client);
    return { document: applicationAgreements(answers, isSimple(client), consent?.case_dispute_id ?? 0) };
  },

  'POST /v3/ekyc/agreement-store-all': accepts(
    { json: { is_agree: oneOf(1), is_agree_referral: oneOf(0, 1), case_dispute_id: oneOf(1, 2).optional() } },
    ({ client, body: { is_agree_referral, case_dispute_id } }) => {
      const application = startedApplication(client);
      // The app sends the consents again when the reply to "finish" was lost.
      if (!application.request) return {};
      if (isSimple(client) === !!case_dispute_id)
        throw new InvalidRequest(
          'Invalid request: "case_dispute_id" belongs to every full application, and only there.',
        );
      application.consent = { is_agree_referral, case_dispute_id };
      return {};
    },
  ),
});
