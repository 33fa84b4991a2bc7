import type { Client } from '../../clients';
import { accepts, anyText, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { checkCode, otpChannel } from '../auth/otp';
import { checkSecret } from '../auth/secrets';
import { applicationOf } from '../ekyc/application';
import { checkMobilePhone } from './phones';

interface Change {
  id: number;
  attribute: 'email' | 'phone';
  value: string;
  /** OTPs verified so far: the one to the current address or number, then to the new one. */
  confirmed: 0 | 1 | 2;
}

/** An empty field is sent as false. */
const typed = text.or(oneOf(false)).transform((value) => value || '');

let latestId = 0;
const changes = remember((_client: Client) => ({
  open: undefined as Change | undefined,
  /** The password was given for the next step that needs it. */
  hasPassword: false,
}));

const changeOf = (client: Client, { request_id }: { request_id: string }, confirmed: Change['confirmed']) => {
  const { open } = changes(client);
  const isNext = open && String(open.id) === request_id && open.confirmed >= confirmed;
  refuseUnless(isNext, 'Permintaan perubahan data tidak ditemukan.');
  return open;
};

const needPassword = (client: Client) =>
  refuseUnless(changes(client).hasPassword, 'Silakan masukkan password Anda terlebih dahulu.');

const setNewValue = (client: Client, change: Change, attribute: Change['attribute'], value: string) => {
  refuseUnless(change.attribute === attribute, 'Permintaan perubahan data tidak ditemukan.');
  Object.assign(change, { value, confirmed: 1 });
  changes(client).hasPassword = false;
};

/** A new e-mail address or phone number: one request, confirmed by a code to the old and a code to the new one. */
export const changeData = signedIn({
  'POST /v3/change-data-request/check-password': accepts(
    { json: { password: anyText } },
    ({ client, body }) => {
      checkSecret(client, 'password', body.password);
      changes(client).hasPassword = true;
      return {};
    },
  ),

  'POST /v3/change-data-request/request': accepts(
    { json: { attribute_key: oneOf('email', 'phone'), old_value: anyText } },
    ({ client, body }) => {
      needPassword(client);
      const { email, mobile_phone } = client.user.personal_info;
      refuseUnless(
        body.old_value === (body.attribute_key === 'email' ? email : mobile_phone),
        'Email atau nomor handphone lama Anda tidak sesuai.',
      );
      changes(client).open = { id: (latestId += 1), attribute: body.attribute_key, value: '', confirmed: 0 };
      return { detail: { id: latestId } };
    },
  ),

  'POST /v3/change-data-request/first-otp': accepts(
    { json: { request_id: id, verify_type: otpChannel } },
    ({ client, body }) => {
      changeOf(client, body, 0);
      return {};
    },
  ),

  'POST /v3/change-data-request/submit-first-otp': accepts(
    { json: { request_id: id, otp_key: text } },
    ({ client, body }) => {
      const change = changeOf(client, body, 0);
      checkCode(body.otp_key);
      change.confirmed = 1;
      return {};
    },
  ),

  'POST /v3/change-data-request/check-email': accepts(
    { json: { request_id: id, email: typed } },
    ({ world, client, body }) => {
      const change = changeOf(client, body, 1);
      const email = body.email.toLowerCase();
      refuseUnless(/^\S+@\S+\.\S+$/.test(email), 'Email tidak valid');
      refuseUnless(!world.findClient(email), 'Email sudah digunakan.');
      setNewValue(client, change, 'email', email);
      return {};
    },
  ),

  'POST /v3/change-data-request/check-phone': accepts(
    { json: { request_id: id, phone: typed } },
    ({ world, client, body }) => {
      const change = changeOf(client, body, 1);
      checkMobilePhone(world, body.phone, client);
      setNewValue(client, change, 'phone', body.phone);
      return {};
    },
  ),

  'POST /v3/change-data-request/second-otp': accepts(
    { json: { request_id: id, verify_type: otpChannel, new_value: text } },
    ({ client, body }) => {
      const { attribute, value } = changeOf(client, body, 1);
      const isToNewOne = (attribute === 'email') === (body.verify_type === 'email');
      refuseUnless(isToNewOne, 'Kode OTP harus dikirim ke data baru Anda.');
      refuseUnless(value === body.new_value.toLowerCase(), 'Silakan isi data baru Anda terlebih dahulu.');
      needPassword(client);
      return {};
    },
  ),

  'POST /v3/change-data-request/submit-second-otp': accepts(
    { json: { request_id: id, otp_key: text } },
    ({ client, body }) => {
      const change = changeOf(client, body, 1);
      refuseUnless(change.value, 'Silakan isi data baru Anda terlebih dahulu.');
      checkCode(body.otp_key);
      change.confirmed = 2;
      return {};
    },
  ),

  'POST /v3/change-data-request/submit-last-step': accepts(
    { json: { request_id: id } },
    ({ world, client, body }) => {
      const { attribute, value } = changeOf(client, body, 2);
      if (attribute === 'email') client.email = client.user.personal_info.email = value;
      else {
        const phone = checkMobilePhone(world, value, client);
        client.user.personal_info.mobile_phone = phone;
        applicationOf(client).answers.mobile_phone_number = phone;
      }
      Object.assign(changes(client), { open: undefined, hasPassword: false });
      return {};
    },
  ),
});
