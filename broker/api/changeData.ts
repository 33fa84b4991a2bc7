import type { Fields } from '@/model/api';
import type { Client } from '../clients';
import { signedIn } from '../http/operations';
import { remember } from '../memory';
import { refuseUnless } from '../refusal';
import { checkCode } from './oneTimeCode';
import { checkSecret } from './proof';

interface Change {
  id: number;
  what: 'email' | 'phone';
  value: string;
  /** Codes given so far: to the present address or number, then to the new one. */
  confirmed: 0 | 1 | 2;
}

let latestId = 0;
const changes = remember((_client: Client) => ({ open: undefined as Change | undefined }));

const changeOf = (client: Client, { request_id }: Fields, confirmed: Change['confirmed']) => {
  const { open } = changes(client);
  const isNext = open && String(open.id) === String(request_id) && open.confirmed >= confirmed;
  refuseUnless(isNext, 'Permintaan perubahan data tidak ditemukan.');
  return open;
};

/** A new e-mail address or phone number: one request, confirmed by a code to the old and a code to the new one. */
export const changeData = signedIn({
  'POST /v3/change-data-request/check-password': ({ client, body }) => {
    checkSecret(client, 'password', body.password);
    return {};
  },

  'POST /v3/change-data-request/request': ({ client, body }) => {
    const what = body.attribute_key === 'email' ? 'email' : 'phone';
    changes(client).open = { id: (latestId += 1), what, value: '', confirmed: 0 };
    return { detail: { id: latestId } };
  },

  'POST /v3/change-data-request/first-otp': ({ client, body }) => {
    changeOf(client, body, 0);
    return {};
  },

  'POST /v3/change-data-request/submit-first-otp': ({ client, body }) => {
    const change = changeOf(client, body, 0);
    checkCode(body.otp_key);
    change.confirmed = 1;
    return {};
  },

  'POST /v3/change-data-request/check-email': ({ world, client, body }) => {
    const change = changeOf(client, body, 1);
    const email = String(body.email).toLowerCase();
    refuseUnless(/^\S+@\S+\.\S+$/.test(email), 'Email tidak valid');
    refuseUnless(!world.findClient(email), 'Email sudah digunakan.');
    change.value = email;
    return {};
  },

  'POST /v3/change-data-request/check-phone': ({ client, body }) => {
    const change = changeOf(client, body, 1);
    refuseUnless(/^\+?\d{9,15}$/.test(String(body.phone)), 'No handphone tidak valid.');
    change.value = String(body.phone);
    return {};
  },

  'POST /v3/change-data-request/second-otp': ({ client, body }) => {
    refuseUnless(changeOf(client, body, 1).value, 'Silakan isi data baru Anda terlebih dahulu.');
    return {};
  },

  'POST /v3/change-data-request/submit-second-otp': ({ client, body }) => {
    const change = changeOf(client, body, 1);
    checkCode(body.otp_key);
    change.confirmed = 2;
    return {};
  },

  'POST /v3/change-data-request/submit-last-step': ({ client, body }) => {
    const { what, value } = changeOf(client, body, 2);
    if (what === 'email') client.email = client.user.personal_info.email = value;
    else client.user.personal_info.mobile_phone = value;
    changes(client).open = undefined;
    return {};
  },
});
