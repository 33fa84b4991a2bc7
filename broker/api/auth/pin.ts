import { createPublicKey, verify } from 'node:crypto';
import type { Client } from '../../clients';
import { publicKey } from '../../credentials';
import { accepts, text } from '../../http/fields';
import { open, signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { checkCode, masked, otpChannel } from './otp';
import { checkCredentials, checkSecret, credentialFields } from './secrets';
import { tokens } from './session';

/** The public key of each client's biometric key pair. */
const deviceKeys = remember((_client: Client) => ({ key: '' }));

const clientOf = (world: World, { refresh_token }: { refresh_token: string }) => {
  const session = world.sessions.of(refresh_token);
  refuseUnless(session, 'Sesi Anda telah habis. Silakan login kembali.', { redirect_to: 'LOGIN_PAGE' });
  return session.client;
};

const setPin = (client: Client, pin: string, confirmation: string) => {
  refuseUnless(/^\d{6}$/.test(pin), 'PIN harus terdiri dari 6 angka.');
  refuseUnless(pin === confirmation, 'Konfirmasi PIN tidak sama.');
  client.pin = pin;
};

/** `key` is a PEM, or only the base64 text inside one. The device signs with SHA-256. */
const isSigned = (text: string, signature: string, key: string) => {
  try {
    const der = Buffer.from(key.replace(/-----[^-]+-----/g, ''), 'base64');
    const deviceKey = createPublicKey({ key: der, format: 'der', type: 'spki' });
    return verify('sha256', Buffer.from(text), deviceKey, Buffer.from(signature, 'base64'));
  } catch {
    return false;
  }
};

export const pin = {
  ...open({
    'GET /v3/client-pin/public-key': async () => ({ keys: [{ key: await publicKey() }] }),

    'POST /v3/client-pin/verify-pin': accepts({ json: credentialFields }, async ({ world, body }) => {
      const { client, event } = await checkCredentials(world, body);
      return event === 'LOGIN' ? tokens(world.sessions.open(client)) : {};
    }),

    'POST /v3/client-pin/biometric-setup': accepts(
      { json: { biometry_type: text, public_key: text, refresh_token: text } },
      ({ world, body }) => {
        deviceKeys(clientOf(world, body)).key = body.public_key;
        return {};
      },
    ),

    'POST /v3/client-pin/biometric-verify': accepts(
      { json: { signature: text, refresh_token: text, biometry_type: text, type: text } },
      ({ world, body }) => {
        const { key } = deviceKeys(clientOf(world, body));
        const isValid = isSigned(body.refresh_token, body.signature, key);
        refuseUnless(isValid, 'Verifikasi biometrik gagal. Silakan masukkan PIN Anda.');
        return { is_valid_biometric: true, redirect_to: 'AUTOFILL_PIN' };
      },
    ),
  }),

  ...signedIn({
    'POST /v3/client-pin/store': accepts(
      { json: { pin: text, pin_confirmation: text } },
      ({ client, body }) => {
        refuseUnless(!client.pin, 'Anda sudah memiliki PIN.');
        setPin(client, body.pin, body.pin_confirmation);
        return {};
      },
    ),

    'POST /v3/client-pin/update': accepts(
      { json: { pin: text, pin_new: text, pin_confirmation: text } },
      ({ client, body }) => {
        checkSecret(client, 'pin', body.pin);
        setPin(client, body.pin_new, body.pin_confirmation);
        return { message: { id: 'PIN Anda berhasil diubah.' } };
      },
    ),

    'POST /v3/client-pin/forgot-pin': accepts(
      { json: { password: text, send_otp_via: otpChannel } },
      ({ client, body }) => {
        checkSecret(client, 'password', body.password);
        const phone = masked(client.user.personal_info.mobile_phone);
        return { message: { id: `Kode OTP telah dikirim ke nomor +${phone}.` } };
      },
    ),

    'POST /v3/client-pin/verify-otp': accepts(
      { json: { pin_new: text, pin_confirmation: text, otp_code: text } },
      ({ client, body }) => {
        checkCode(body.otp_code);
        setPin(client, body.pin_new, body.pin_confirmation);
        return {};
      },
    ),
  }),
};
