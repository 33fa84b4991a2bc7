import { randomUUID } from 'node:crypto';
import { newClient } from '../../clients';
import { demoAccount } from '../../fixtures/accounts';
import { accepts, anyText, id, text } from '../../http/fields';
import { open } from '../../http/operations';
import { sendMail } from '../../mails';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { checkMobilePhone } from '../profile/phones';
import { partnerOf } from '../referral/dashboard/partner';
import { addLead, partnerBehind } from '../referral/dashboard/referred';
import { checkCode, masked, otpChannel, RESEND_SECONDS } from './otp';
import { checkNewPassword } from './password';

interface Applicant {
  email: string;
  name: string;
  password?: string;
  phone?: string;
  alias?: string;
}

const SALES_CODE = 'QIVA01';

/** The alias of a sales or referral code; undefined for any other. */
export const aliasOf = (world: World, code = '') => {
  if (code.toUpperCase() === SALES_CODE) return SALES_CODE;
  const partner = partnerBehind(world, code);
  return partner && partnerOf(partner).alias;
};

/** Unfinished demo registrations, by their temporary token. */
const applicants = remember((_world: World) => new Map<unknown, Applicant>());

export const applicant = (world: World, token: unknown) => {
  const found = applicants(world).get(token);
  refuseUnless(found, 'Registrasi Anda sudah kedaluwarsa. Silakan ulangi.');
  return found;
};

const sentCode = ({ email, name, phone = '' }: Applicant) => ({
  data: { email, name, resend_waiting_time: RESEND_SECONDS, mobile_phone_masking: masked(phone) },
});

const createClient = (world: World, { email, name, password = '', phone = '', alias = '' }: Applicant) => {
  const number = world.clients.length;
  const account = demoAccount({ login: String(800_200 + number), id: 5200 + number, balance: 10_000 });
  const client = newClient({ email, password }, { id: 10_200 + number, name, phone }, [account]);
  client.isEmailVerified = false;
  const partner = partnerBehind(world, alias);
  if (partner) addLead(world, partner, client);
  world.clients.push(client);
};

const optional = anyText.nullish();

const registration = {
  name: text,
  email: text,
  phone: text,
  password: anyText,
  confirm_password: text,
  platform: text,
  token: text,
  alias: anyText,
  alias_type: optional,
  campaign_id: id.or(anyText).nullish(),
  download_source_app: optional,
  page_source: optional,
  gclid: optional,
  m: optional,
  utm_source: optional,
  utm_medium: optional,
  utm_content: optional,
  utm_campaign: optional,
  utm_term: optional,
};

const otpRequest = { name: text, email: text, token: text, verify_type: otpChannel.optional() };

export const signUp = open({
  'POST /registration/generate-api-token': accepts(
    { query: { email: text, name: text } },
    ({ world, query }) => {
      const token = randomUUID();
      applicants(world).set(token, { email: query.email.toLowerCase(), name: query.name });
      return { data: token };
    },
  ),

  'POST /v3/registration/register': accepts({ json: registration }, ({ world, body }) => {
    const person = applicant(world, body.token);
    const alias = body.alias.trim();
    refuseUnless(!alias || aliasOf(world, alias), 'Invalid referral code');
    refuseUnless(
      body.email === person.email && !world.findClient(person.email),
      'Email sudah terdaftar. Silakan login atau gunakan email lain.',
    );
    const phone = checkMobilePhone(world, body.phone);
    Object.assign(person, { phone, alias, password: checkNewPassword(body.password, body.confirm_password) });
    return sentCode(person);
  }),

  'POST /v3/registration/generate-new-otp-key': accepts({ json: otpRequest }, ({ world, body }) =>
    sentCode(applicant(world, body.token)),
  ),

  'POST /v3/registration/verify-otp': accepts(
    { json: { ...otpRequest, otp_key: text } },
    ({ world, body }) => {
      const person = applicant(world, body.token);
      checkCode(body.otp_key);
      refuseUnless(
        person.password && !world.findClient(person.email),
        'Registrasi Anda belum lengkap. Silakan ulangi dari awal.',
      );
      createClient(world, person);
      applicants(world).delete(body.token);
      return {};
    },
  ),

  'POST /v3/registration/check-email-data': accepts({ json: { email: text } }, ({ world, body }) => ({
    is_email_verified: Boolean(world.findClient(body.email)?.isEmailVerified),
  })),

  /** Verifies the address at once. The mail's link only leads to the application for a live account. */
  'POST /v3/registration/send-email-verification': accepts(
    { json: { email: text, platform: text } },
    ({ world, body, origin }) => {
      const client = world.findClient(body.email);
      refuseUnless(client, 'Email Anda tidak terdaftar.');
      client.isEmailVerified = true;
      sendMail(world, client, origin, { subject: 'Verifikasi Email Anda', link: 'kzap://verify_email_page' });
      return {};
    },
  ),
});
