import { createPublicKey, verify } from 'node:crypto';
import type { Fields } from '@/model/api';
import type { Client } from '../clients';
import { publicKey } from '../credentials';
import { open, signedIn } from '../http/operations';
import { remember } from '../memory';
import { refuseUnless } from '../refusal';
import type { World } from '../world';
import { checkCode, masked } from './oneTimeCode';
import { checkProof, checkSecret } from './proof';
import { tokens } from './session';

/** The public half of the key that each client's device keeps behind a fingerprint or a face. */
const deviceKeys = remember((_client: Client) => ({ key: '' }));

const clientBehind = (world: World, { refresh_token }: Fields) => {
  const session = world.sessions.of(refresh_token);
  refuseUnless(session, 'Sesi Anda telah habis. Silakan login kembali.', { redirect_to: 'LOGIN_PAGE' });
  return session.client;
};

const setPin = (client: Client, pin: unknown, confirmation: unknown) => {
  refuseUnless(typeof pin === 'string' && /^\d{6}$/.test(pin), 'PIN harus terdiri dari 6 angka.');
  refuseUnless(pin === confirmation, 'Konfirmasi PIN tidak sama.');
  client.pin = pin;
};

/** The device's key comes as PEM or as the bare base64 inside one; it signs with SHA-256. */
const isSigned = (text: string, signature: string, key: string) => {
  try {
    const der = Buffer.from(key.replace(/-----[^-]+-----/g, ''), 'base64');
    const holder = createPublicKey({ key: der, format: 'der', type: 'spki' });
    return verify('sha256', Buffer.from(text), holder, Buffer.from(signature, 'base64'));
  } catch {
    return false;
  }
};

export const pin = {
  ...open({
    'GET /v3/client-pin/public-key': async () => ({ keys: [{ key: await publicKey() }] }),

    'POST /v3/client-pin/verify-pin': async ({ world, body }) => {
      const { client, event } = await checkProof(world, body);
      return event === 'LOGIN' ? tokens(world.sessions.open(client)) : {};
    },

    'POST /v3/client-pin/biometric-setup': ({ world, body }) => {
      deviceKeys(clientBehind(world, body)).key = String(body.public_key);
      return {};
    },

    'POST /v3/client-pin/biometric-verify': ({ world, body }) => {
      const { key } = deviceKeys(clientBehind(world, body));
      const isValid = isSigned(String(body.refresh_token), String(body.signature), key);
      refuseUnless(isValid, 'Verifikasi biometrik gagal. Silakan masukkan PIN Anda.');
      return { is_valid_biometric: true, redirect_to: 'AUTOFILL_PIN' };
    },
  }),

  ...signedIn({
    'POST /v3/client-pin/store': ({ client, body }) => {
      refuseUnless(!client.pin, 'Anda sudah memiliki PIN.');
      setPin(client, body.pin, body.pin_confirmation);
      return {};
    },

    'POST /v3/client-pin/update': ({ client, body }) => {
      checkSecret(client, 'pin', body.pin);
      setPin(client, body.pin_new, body.pin_confirmation);
      return { message: { id: 'PIN Anda berhasil diubah.' } };
    },

    'POST /v3/client-pin/forgot-pin': ({ client, body }) => {
      checkSecret(client, 'password', body.password);
      const phone = masked(client.user.personal_info.mobile_phone);
      return { message: { id: `Kode OTP telah dikirim ke nomor +${phone}.` } };
    },

    'POST /v3/client-pin/verify-otp': ({ client, body }) => {
      checkCode(body.otp_code);
      setPin(client, body.pin_new, body.pin_confirmation);
      return {};
    },
  }),
};
