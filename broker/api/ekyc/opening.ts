import { z } from 'zod';
import type { AccountStoreDetail } from '@/model/registration';
import { accountsOf, type Client } from '../../clients';
import { accepts, anyText, numeric, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { Refusal, refuseUnless } from '../../refusal';
import { checkNewPassword } from '../auth/password';
import { ACCOUNT_TYPES, accountTypesOf, PRODUCT } from './accountTypes';
import { applicationOf } from './application';
import { reviewOf } from './reviewStatus';

/** The refusal says what the earlier application still waits for. */
const refuseWhileInProcess = (client: Client) => {
  const review = reviewOf(client);
  if (review?.account.status !== 'process') return;
  const text = [
    `Pengajuan Akun Live ${review.account.login} masih kami proses.`,
    review.status.hint_description,
    review.stage === 'awaitingCall' && 'Buka pesan verifikasi di Notifikasi untuk mengatur waktunya.',
  ];
  const description = text.filter(Boolean).join(' ');
  throw new Refusal(description, {
    alert_type: 'confirmation_message',
    description: { id: description },
  });
};

/** The start of an application. A restart keeps the stored data, except the documents of another nationality. */
export const opening = signedIn({
  'GET /v3/ekyc/live-transaction-type-attributes': accepts({ query: { product_id: numeric } }, ({ query }) =>
    accountTypesOf(query.product_id),
  ),

  'GET /v3/ekyc/account-attributes': ({ client }) => {
    const { request, nationality_type_id } = applicationOf(client);
    const stored = {
      transaction_type_id: request?.accountType.id ?? null,
      product_id: PRODUCT.id,
      nationality_type_id,
    };
    return {
      attributes: Object.entries(stored).map(([attribute, value]) => ({
        attribute,
        value,
        is_required: true,
      })),
    };
  },

  'POST /v3/ekyc/account-store': accepts(
    {
      query: { alias: anyText.optional(), alias_type: anyText.optional() },
      json: {
        transaction_type_id: z.number().nullable(),
        nationality_type_id: oneOf(1, 2),
        password: text,
        app_instance_id: text.optional(),
      },
    },
    ({ client, body: { transaction_type_id, nationality_type_id, password } }) => {
      const accounts = accountsOf(client, 'live');
      refuseWhileInProcess(client);
      const accountType = ACCOUNT_TYPES.find(({ id }) => id === transaction_type_id);
      refuseUnless(accountType, 'Jenis Akun harus dipilih.');
      checkNewPassword(password, password);

      const application = applicationOf(client);
      application.request = { accountType, password };
      // The identity behind an earlier account is verified, and stays.
      if (accounts.length === 0 && application.nationality_type_id !== nationality_type_id) {
        application.nationality_type_id = nationality_type_id;
        application.documents = {};
        Object.assign(application.answers, { identity_type_id: nationality_type_id, identity_no: null });
      }
      const detail: AccountStoreDetail = {
        info_type_account: accountType.cdd_type,
        is_second_account: accounts.length > 0,
        prev_type_account: application.completedAs,
      };
      return { detail };
    },
  ),
});
