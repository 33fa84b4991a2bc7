import type { Client } from '../../clients';
import { accepts, anyText, text } from '../../http/fields';
import { open, signedIn } from '../../http/operations';
import { sendMail } from '../../mails';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { CODE, checkCode, masked, otpChannel, RESEND_SECONDS } from './otp';

const RULES: [string, RegExp][] = [
  ['Minimal 8 karakter', /.{8}/],
  ['Mengandung huruf besar', /[A-Z]/],
  ['Mengandung huruf kecil', /[a-z]/],
  ['Mengandung angka', /\d/],
  ['Mengandung simbol, misalnya # atau !', /[^A-Za-z0-9]/],
];

const failedRules = (password: string) =>
  RULES.filter(([, pattern]) => !pattern.test(password)).map(([rule]) => rule);

export const checkNewPassword = (password: string, confirmation: string) => {
  const [failed] = failedRules(password);
  refuseUnless(!failed, `Password belum memenuhi syarat: ${failed}.`);
  refuseUnless(password === confirmation, 'Password yang Anda masukkan tidak sama.');
  return password;
};

/** Remembers who last asked for a new password, because the key code is the same in every mail. */
const recovery = remember((_world: World) => ({ client: undefined as Client | undefined }));

const recovering = (world: World, keyCode: string) => {
  const { client } = recovery(world);
  refuseUnless(client && keyCode === CODE, 'Key Code tidak valid atau sudah kedaluwarsa.');
  return client;
};

const newPassword = { key_code: text, new_password: anyText, new_password_confirm: text };

export const password = {
  ...open({
    'POST /v3/registration/validate-password-rule': accepts({ json: { password: anyText } }, ({ body }) => {
      const errors = failedRules(body.password);
      return { is_error: errors.length > 0, errors };
    }),

    'POST /v3/site/forget-password-store': accepts(
      { json: { email: anyText } },
      ({ world, body, origin }) => {
        refuseUnless(body.email.trim(), 'Email harus diisi.');
        const client = world.findClient(body.email.trim());
        refuseUnless(client, 'Email Anda tidak terdaftar.');
        recovery(world).client = client;
        sendMail(world, client, origin, {
          subject: 'Reset Password',
          link: `kzap://resetpw?keycode=${CODE}`,
        });
        return { message: { id: 'Silakan cek email Anda untuk melanjutkan proses reset password.' } };
      },
    ),

    'POST /v3/site/forget-password-check-key-code': accepts(
      { json: { key_code: text } },
      ({ world, body }) => ({
        phone_number: masked(recovering(world, body.key_code).user.personal_info.mobile_phone),
      }),
    ),

    'POST /v3/site/forget-password-verify-check': accepts({ json: newPassword }, ({ world, body }) => {
      recovering(world, body.key_code);
      checkNewPassword(body.new_password, body.new_password_confirm);
      return {};
    }),

    'POST /v3/site/forget-password-resend-otp': accepts(
      { json: { key_code: text, verify_type: otpChannel } },
      ({ world, body }) => {
        recovering(world, body.key_code);
        return { resend_waiting_time: RESEND_SECONDS };
      },
    ),

    'POST /v3/site/save-password-store': accepts(
      { json: { ...newPassword, otp_code: text } },
      ({ world, body }) => {
        const client = recovering(world, body.key_code);
        checkCode(body.otp_code);
        client.password = checkNewPassword(body.new_password, body.new_password_confirm);
        recovery(world).client = undefined;
        return {};
      },
    ),
  }),

  ...signedIn({
    'POST /v3/profile/change-password': accepts(
      { json: { old_password: text, new_password: anyText, confirm_password: text } },
      ({ client, body }) => {
        const isRight = body.old_password === client.password;
        refuseUnless(isRight, 'Password saat ini salah.', { internal_code: 'invalid_old_password' });
        client.password = checkNewPassword(body.new_password, body.confirm_password);
        client.mustChangePassword = false;
        return {};
      },
    ),
  }),
};
