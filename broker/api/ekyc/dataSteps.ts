import { z } from 'zod';
import { ageCalculator } from '@/pure/dates';
import type { Client } from '../../clients';
import { accepts, anyText, oneOf, parse, text } from '../../http/fields';
import { type ClientCall, signedIn } from '../../http/operations';
import { checkMobilePhone, isSalesPhone, national } from '../profile/phones';
import { type Answers, applicationOf, isUnder21, startedApplication } from './application';
import { attributesOf, firstRefusal, FieldRefusal, type Form, type FormName, FORMS } from './forms';

const isIdentityForm = (name: FormName) => name.endsWith('-cdd');

/** A new application's identity form sends these even if its attribute list lacks them, but empty. */
const unlisted = Object.fromEntries(
  [
    'full_name',
    'place_of_birth',
    'date_of_birth',
    'job_type_id',
    'job_type_description',
    'npwp_no',
    'identity_type_id',
  ].map((name) => [name, oneOf('').optional()]),
);

/** The identity form leaves out what is null; the other steps send every attribute. */
const readBody = (name: FormName, form: Form, body: object) => {
  const fields = Object.entries(form).map(([attribute, { type }]) => [
    attribute,
    isIdentityForm(name) ? type.optional() : type.nullable(),
  ]);
  const others = isIdentityForm(name) ? { ...unlisted, app_instance_id: text.optional() } : {};
  return parse({ ...others, ...Object.fromEntries(fields) } as Record<string, z.ZodType>, body) as Answers;
};

const checkIdentity = (client: Client, answers: Answers) => {
  if (!(ageCalculator(answers.date_of_birth, new Date()) >= 17))
    throw new FieldRefusal('date_of_birth', 'Usia minimal untuk membuka Akun Live adalah 17 tahun.');
  if (isUnder21(answers) && !applicationOf(client).documents.ktp_orang_tua_wali)
    throw new FieldRefusal('date_of_birth', 'Upload foto identitas orang tua atau wali Anda.');
};

const checkEmergencyContact = ({ emergency_phone, mobile_phone_number }: Answers) => {
  if (national(String(emergency_phone)) === national(String(mobile_phone_number)))
    throw new FieldRefusal(
      'emergency_phone',
      'Nomor kontak darurat tidak boleh sama dengan nomor handphone Anda.',
    );
};

const store = (name: FormName): ((call: ClientCall) => unknown) =>
  accepts({ json: z.looseObject({}) }, ({ client, body }) => {
    const application = startedApplication(client);
    const form: Form = FORMS[name](application);
    const sent = readBody(name, form, body);
    const answers = { ...application.answers };
    for (const [attribute, { isReadOnly }] of Object.entries(form)) {
      // The employment step sends "-" for the description that the identity form asked for.
      const isPlaceholder = name === 'profile-job' && attribute === 'job_type_description';
      const value = sent[attribute] ?? '';
      if (!isReadOnly && !isPlaceholder) answers[attribute] = value === '' || value === '-' ? null : value;
    }

    const fault = firstRefusal(form, answers);
    if (fault) throw fault;
    if (name === 'simple-cdd' || name === 'standard-cdd') checkIdentity(client, answers);
    if (name === 'profile-emergency') checkEmergencyContact(answers);
    application.answers = answers;
    if (!isIdentityForm(name)) return {};
    client.user.personal_info.name = String(answers.full_name);
    return { detail: { is_age_under_21: isUnder21(answers) } };
  });

const attributes =
  (name: FormName) =>
  ({ client }: ClientCall) => {
    const application = applicationOf(client);
    return { attributes: attributesOf(FORMS[name](application), application.answers) };
  };

/** Two operations for each form: reading its attributes with the stored answers, and saving them. */
export const dataSteps = signedIn({
  ...Object.fromEntries(
    (Object.keys(FORMS) as FormName[]).flatMap((name) => [
      [`GET /v3/ekyc/${name}-attributes`, attributes(name)],
      [`POST /v3/ekyc/${name}-store`, store(name)],
    ]),
  ),

  'POST /v3/ekyc/check-phone-number': accepts(
    { json: { phone_number: anyText.optional(), identity_no: anyText.optional() } },
    ({ world, client, body }) => {
      checkMobilePhone(world, body.phone_number ?? '', client, { is_allowed_register: false });
      return { is_allowed_register: true };
    },
  ),

  'POST /v3/live/check-sales-phone': accepts({ json: { phone_number: text } }, ({ body }) => ({
    is_sales_phone: isSalesPhone(body.phone_number),
  })),
});
