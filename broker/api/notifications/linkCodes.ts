import { accepts, text } from '../../http/fields';
import { open } from '../../http/operations';
import { refuseUnless } from '../../refusal';
import { REFERRAL_CODES } from '../auth/signUp';

const CAMPAIGNS = new Map([['bonus-deposit', '71']]);

const lookUp = (refusal: string) =>
  accepts({ form: { alias: text.optional() } }, ({ body }) => {
    const alias = body.alias?.toUpperCase() ?? '';
    refuseUnless(REFERRAL_CODES.includes(alias), refusal);
    return { alias };
  });

/** The codes that links carry. */
export const linkCodes = open({
  'POST /v3/registration/get-sales-wp': lookUp('Kode sales tidak ditemukan.'),
  'POST /v3/registration/get-referral-wp': lookUp('Kode referral tidak ditemukan.'),
  'POST /v3/registration/get-campaign-link': accepts(
    { form: { campaign_link: text.optional() } },
    ({ body }) => {
      const campaign_id = CAMPAIGNS.get(body.campaign_link ?? '');
      refuseUnless(campaign_id, 'Kampanye tidak ditemukan.');
      return { campaign_id };
    },
  ),
});
