import { accepts, text } from '../../http/fields';
import { open } from '../../http/operations';
import { refuseUnless } from '../../refusal';
import { aliasOf } from '../auth/signUp';

const CAMPAIGNS = new Map([['bonus-deposit', '71']]);

const lookUp = (refusal: string) =>
  accepts({ form: { alias: text.optional() } }, ({ world, body }) => {
    const alias = aliasOf(world, body.alias);
    refuseUnless(alias, refusal);
    return { alias };
  });

/** The codes of sales people, partners and campaigns that come with app links. */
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
