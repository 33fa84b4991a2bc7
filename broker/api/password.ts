import type { Client } from '../clients';
import { open, signedIn } from '../http/operations';
import { remember } from '../memory';
import { refuseUnless } from '../refusal';
import type { World } from '../world';
import { CODE, checkCode, masked, RESEND_SECONDS } from './oneTimeCode';

const RULES: [string, RegExp][] = [
  ['Minimal 8 karakter', /.{8}/],
  ['Mengandung huruf besar', /[A-Z]/],
  ['Mengandung huruf kecil', /[a-z]/],
  ['Mengandung angka', /\d/],
  ['Mengandung simbol, misalnya # atau !', /[^A-Za-z0-9]/],
];

const failedRules = (password: unknown) =>
  RULES.filter(([, pattern]) => !pattern.test(String(password ?? ''))).map(([rule]) => rule);

export const checkNewPassword = (password: unknown, confirmation: unknown) => {
  const [failed] = failedRules(password);
  refuseUnless(!failed, `Password belum memenuhi syarat: ${failed}.`);
  refuseUnless(password === confirmation, 'Password yang Anda masukkan tidak sama.');
  return String(password);
};

/** Who asked for a new password last: every mail carries the same key code. */
const recovery = remember((_world: World) => ({ client: undefined as Client | undefined }));

const recovering = (world: World, keyCode: unknown) => {
  const { client } = recovery(world);
  refuseUnless(client && keyCode === CODE, 'Key Code tidak valid atau sudah kedaluwarsa.');
  return client;
};

export const password = {
  ...open({
    'POST /v3/registration/validate-password-rule': ({ body }) => {
      const errors = failedRules(body.password);
      return { is_error: errors.length > 0, errors };
    },

    'POST /v3/site/forget-password-store': ({ world, body }) => {
      const client = world.findClient(String(body.email).trim());
      refuseUnless(client, 'Email Anda tidak terdaftar.');
      recovery(world).client = client;
      return { message: { id: 'Silakan cek email Anda untuk melanjutkan proses reset password.' } };
    },

    'POST /v3/site/forget-password-check-key-code': ({ world, body }) => ({
      phone_number: masked(recovering(world, body.key_code).user.personal_info.mobile_phone),
    }),

    'POST /v3/site/forget-password-verify-check': ({ world, body }) => {
      recovering(world, body.key_code);
      checkNewPassword(body.new_password, body.new_password_confirm);
      return {};
    },

    'POST /v3/site/forget-password-resend-otp': ({ world, body }) => {
      recovering(world, body.key_code);
      return { resend_waiting_time: RESEND_SECONDS };
    },

    'POST /v3/site/save-password-store': ({ world, body }) => {
      const client = recovering(world, body.key_code);
      checkCode(body.otp_code);
      client.password = checkNewPassword(body.new_password, body.new_password_confirm);
      recovery(world).client = undefined;
      return {};
    },
  }),

  ...signedIn({
    'POST /v3/profile/change-password': ({ client, body }) => {
      const isRight = body.old_password === client.password;
      refuseUnless(isRight, 'Password saat ini salah.', { internal_code: 'invalid_old_password' });
      client.password = checkNewPassword(body.new_password, body.confirm_password);
      client.mustChangePassword = false;
      return {};
    },
  }),
};
