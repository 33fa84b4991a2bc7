import { z } from 'zod';
import type { Client } from '../../../clients';
import { accepts, anyText, id } from '../../../http/fields';
import { signedIn } from '../../../http/operations';
import { refuseUnless } from '../../../refusal';
import { activePartner, MARKUPS } from './partner';

/** User input: an invalid value gets a message for the partner, not a schema error. */
const typed = z.union([anyText, z.number()]).transform(String);
const shares = { minimum_commission_percentage_take: typed, recom_commission_percentage_take: typed };
const ofLead = { referral_id: id, client_id: id, markup_commission: id, contact_id: id };
const takeAndMarkup = { commission_percentage_take: typed, markup_commission: id };

const percent = (value: string) => {
  refuseUnless(/^(\d+\.?\d*|\.\d+)$/.test(value) && Number(value) <= 100, 'Take harus antara 0 dan 100%.');
  return Number(value);
};

const markup = (value: string) => {
  refuseUnless(Object.hasOwn(MARKUPS, value), 'Markup tidak tersedia.');
  return Number(value);
};

const readShares = (body: Record<keyof typeof shares, string>) => ({
  minimum_commission_percentage_take: percent(body.minimum_commission_percentage_take),
  recom_commission_percentage_take: percent(body.recom_commission_percentage_take),
});

const readTakeAndMarkup = (body: Record<keyof typeof takeAndMarkup, string>) => ({
  take: percent(body.commission_percentage_take),
  markup_commission: markup(body.markup_commission),
});

const member = <Member extends { id: number }>(
  members: Member[],
  wanted: string,
  isEditable: (member: Member) => boolean,
) => {
  const found = members.find((one) => String(one.id) === wanted);
  refuseUnless(found, 'Klien tidak ditemukan.');
  refuseUnless(isEditable(found), 'Markup klien ini tidak dapat diubah.');
  return found;
};

const account = (client: Client, wanted: string) =>
  member(activePartner(client).accounts, wanted, (one) => one.canSetMarkup);
const lead = (client: Client, wanted: string) =>
  member(activePartner(client).leads, wanted, (one) => one.is_show_setting_lead);
const subReferral = (client: Client, wanted: string) =>
  member(activePartner(client).subReferrals, wanted, (one) => one.is_show_setting_referral);

export const partnerMarkups = signedIn({
  'POST /v3/referral/update-default-markup': accepts({ json: { default_markup: id } }, ({ client, body }) => {
    activePartner(client).defaultMarkup = markup(body.default_markup);
    return {};
  }),

  'POST /v3/referral/set-gold-commission-setting-submit': accepts(
    { json: { referral_id: id, default_commission_percentage_take: typed } },
    ({ client, body }) => {
      const partner = activePartner(client);
      refuseUnless(
        partner.isGold && body.referral_id === String(partner.referralId),
        'Take tidak dapat diubah.',
      );
      partner.defaultTake = percent(body.default_commission_percentage_take);
      return {};
    },
  ),

  'GET /v3/referral/update-markup-account-attributes': accepts(
    { query: { live_id: id } },
    ({ client, query }) => ({
      markup_commission_list: MARKUPS,
      markup_commission: account(client, query.live_id).markup,
    }),
  ),

  'POST /v3/referral/update-markup-account': accepts(
    { json: { live_id: id, commission_markup: id } },
    ({ client, body }) => {
      account(client, body.live_id).markup = markup(body.commission_markup);
      return {};
    },
  ),

  'GET /v3/referral/set-gold-commission-setting-referral-attributes': accepts(
    { query: { referral_id: id } },
    ({ client, query }) => {
      const { markup_commission, take } = subReferral(client, query.referral_id);
      return {
        markup_list: MARKUPS,
        default_markup_commission: markup_commission,
        commission_percentage_take: take,
      };
    },
  ),

  'POST /v3/referral/set-gold-commission-setting-referral-submit': accepts(
    {
      json: z.union([
        z.strictObject({ referral_id: id, ...takeAndMarkup }),
        z.strictObject({ referral_id: id, ...shares }),
      ]),
    },
    ({ client, body }) => {
      const change = 'markup_commission' in body ? readTakeAndMarkup(body) : readShares(body);
      Object.assign(subReferral(client, body.referral_id), change);
      return {};
    },
  ),

  'GET /v3/referral/set-markup-lead-commission-percentage-attributes': accepts(
    { query: { contact_id: id } },
    ({ client, query }) => {
      const { markup_commission, take } = lead(client, query.contact_id);
      return {
        markup_list: MARKUPS,
        markup_commission,
        commission_percentage_take: take,
        is_show_commission_percentage_take: activePartner(client).isGold,
        is_show_markup_commission: true,
      };
    },
  ),

  'POST /v3/referral/set-markup-lead': accepts({ json: ofLead }, ({ client, body }) => {
    lead(client, body.contact_id).markup_commission = markup(body.markup_commission);
    return {};
  }),

  'POST /v3/referral/set-markup-lead-commission-percentage': accepts(
    {
      json: z.union([
        z.strictObject({ contact_id: id, ...takeAndMarkup }),
        z.strictObject({ ...ofLead, ...shares }),
      ]),
    },
    ({ client, body }) => {
      const change =
        'client_id' in body
          ? { ...readShares(body), markup_commission: markup(body.markup_commission) }
          : readTakeAndMarkup(body);
      Object.assign(lead(client, body.contact_id), change);
      return {};
    },
  ),
});
