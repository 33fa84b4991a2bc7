import { z } from 'zod';
import type { FormAttribute } from '@/model/forms';
import type { Client } from '../../clients';
import { accepts, anyText, id, numeric, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { answerReferralFeedback, REFERRAL_FEEDBACK } from '../referral/application';
import { applicationOf } from './application';
import { documentAttribute, type DocumentName, keepPhoto, photoFields } from './documents';
import { firstRefusal, FORMS } from './forms';
import { approve, ownVerification, type Verification } from './verification';

const ask = (
  world: World,
  client: Client,
  verification: Verification,
  pending_type: string,
  content: { subject: string; message: string },
  documents: FormAttribute[] = [],
) => {
  const live_id = verification.account.id;
  const ids = { kyc_task_id: live_id * 10, live_account_process_id: live_id, live_id, pending_type };
  verification.feedback = notify(world, client, {
    type: 'account',
    ...content,
    feedback: {
      feedback_data: { ...ids, nationality_type_id: applicationOf(client).nationality_type_id },
      attributes: [...documents, ...Object.entries(ids).map(([attribute, value]) => ({ attribute, value }))],
    },
  });
  return verification.feedback;
};

export const askForBankData = (world: World, client: Client, verification: Verification) =>
  ask(world, client, verification, 'pending_data_bank', {
    subject: 'Perbarui Informasi Rekening Bank',
    message:
      '<p>Rekening bank Anda belum dapat kami terima. Mohon kirimkan rekening atas nama Anda sendiri.</p>',
  });

export const askForPhotos = (
  world: World,
  client: Client,
  verification: Verification,
  origin: string,
  names: DocumentName[],
) =>
  ask(
    world,
    client,
    verification,
    'reupload_document',
    {
      subject: 'Foto Ulang Dokumen Anda',
      message:
        '<p>Foto dokumen Anda kurang jelas. Mohon foto ulang agar pembukaan akun dapat kami lanjutkan.</p>',
    },
    names.map((name) => documentAttribute(origin, name, applicationOf(client).nationality_type_id)),
  );

const ids = { kyc_task_id: id, live_account_process_id: id, live_id: id };
const [choice, typed] = [numeric.optional(), anyText.optional()];
const answer = z.discriminatedUnion('pending_type', [
  z.strictObject(REFERRAL_FEEDBACK),
  z.strictObject({ ...ids, pending_type: oneOf('reupload_document'), ...photoFields }),
  z.strictObject({
    ...ids,
    pending_type: oneOf('pending_data_bank'),
    bank_id: choice,
    bank_account_type_id: choice,
    bank_currency_id: choice,
    bank_account_no: typed,
    bank_account_name: typed,
    bank_branch: typed,
    bank_phone_number: typed,
  }),
]);

export const feedback = signedIn({
  'POST /v3/notifications/feedback-store': accepts(
    { query: { id: numeric }, form: answer },
    ({ world, client, origin, query, body }) => {
      if (body.pending_type === 'referral')
        return answerReferralFeedback({ world, client, origin }, query.id, body);
      const verification = ownVerification(client, body.live_id, body.live_account_process_id);
      const notification = verification.feedback;
      const asked = notification?.id === query.id ? notification.feedback : undefined;
      refuseUnless(
        notification &&
          asked?.feedback_data.pending_type === body.pending_type &&
          String(asked.feedback_data.kyc_task_id) === body.kyc_task_id,
        'Permintaan ini sudah tidak berlaku.',
      );

      if (body.pending_type === 'reupload_document') {
        const names = asked.attributes.flatMap(({ attribute }) =>
          attribute in photoFields ? [attribute as DocumentName] : [],
        );
        refuseUnless(
          names.every((name) => body[name]),
          'Mohon untuk upload dokumen',
        );
        for (const name of names) keepPhoto(world, client, name, body[name]!);
      } else {
        const form = FORMS['profile-bank']();
        const bank = Object.fromEntries(
          Object.keys(form).map((name) => [name, body[name as keyof typeof body] ?? null]),
        );
        const fault = firstRefusal(form, bank);
        if (fault) throw fault;
        Object.assign(applicationOf(client).answers, bank);
      }
      delete notification.feedback;
      delete verification.feedback;
      world.backOffice.schedule(() => approve(world, client, verification));
      return {};
    },
  ),
});
