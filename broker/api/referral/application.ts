import type { Client } from '../../clients';
import { accepts, anyText, file, id, oneOf, type Parsed, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { type Notification, notify } from '../../inbox';
import { sendMail } from '../../mails';
import { remember } from '../../memory';
import { keepUpload } from '../../pages/uploads';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { documentAttribute } from '../ekyc/documents';
import { listOf } from '../ekyc/optionLists';
import { type BankAccount, bankAccountsOf, COMMISSION, ownBankAccount } from '../funds/bankAccounts';
import { AGREEMENTS } from './agreements';
import { APPLICATION_FIELDS, type ApplicationForm, attributesOf, checkDomicile } from './applicationForm';
import { activePartner, partnerOf, refuseTakenAlias, statusOf } from './dashboard/partner';

const REVIEW_SECONDS = 10;
const MINIMUM_AGE = 18;
const STATEMENTS = ['referral-statement-as-company', 'referral-statement-as-employee'];
export const PHOTOS = ['file_upload_identity', 'file_upload_npwp'] as const;
type Photos = Partial<Record<(typeof PHOTOS)[number], File | string>>;

export const referralApplicationOf = remember((_client: Client) => ({
  /** The codes of the agreements that were accepted since the last application. */
  consents: new Set<string>(),
  /** The address of each photo, by field. */
  photos: {} as Record<string, string>,
  underReview: undefined as { form: ApplicationForm; bank: BankAccount } | undefined,
  /** The latest request for photos. */
  request: undefined as Notification | undefined,
  rejection: 'dokumen identitas Anda tidak dapat diverifikasi.',
}));

const setStatus = ({ user }: Client, process_status: string) => {
  user.referral = { ...user.referral, process_status };
};

const checkEligible = (client: Client) => {
  refuseUnless(client.user.referral?.can_be_referral, 'Akun Anda belum memenuhi syarat Program Referral.');
  refuseUnless(statusOf(client) !== 'progress', 'Pendaftaran Anda sebelumnya masih diproses.');
  refuseUnless(
    ['', 'new', 'rejected'].includes(statusOf(client) ?? ''),
    'Anda sudah memiliki Akun Referral.',
  );
};

const checkConsents = (client: Client, codes: string[]) =>
  refuseUnless(
    codes.every((code) => referralApplicationOf(client).consents.has(code)),
    'Anda belum menyetujui semua perjanjian.',
  );

const checkAlias = (world: World, client: Client, alias: string) => {
  refuseUnless(/^\w{3,20}$/.test(alias), 'Url Referral harus terdiri dari 3 sampai 20 huruf atau angka.');
  refuseTakenAlias(world, client, alias);
};

const keepPhotos = (world: World, client: Client, origin: string, sent: Photos) => {
  const { photos } = referralApplicationOf(client);
  for (const name of PHOTOS) {
    const photo = sent[name];
    if (!photo || photo === photos[name]) continue;
    refuseUnless(
      typeof photo !== 'string' && photo.type.startsWith('image/') && photo.size > 0,
      'Foto tidak dapat dibaca, silakan ulangi.',
    );
    photos[name] = origin + keepUpload(world, photo);
  }
};

const commissionAccount = (client: Client, form: ApplicationForm): BankAccount => {
  const { client_profile_bank_id, bank_account_no, bank_account_name, bank_branch = '' } = form;
  refuseUnless(
    client_profile_bank_id === form.client_profile_bank_account_list,
    'Rekening Komisi harus dipilih.',
  );
  if (client_profile_bank_id) return ownBankAccount(client, client_profile_bank_id);
  const bank = listOf('bank').find((one) => one.id === form.bank_id);
  const type = listOf('bankaccounttype').find((one) => one.id === form.bank_account_type_id);
  refuseUnless(bank && type && bank_account_no && bank_account_name, 'Data rekening komisi belum lengkap.');
  return {
    id: client.user.personal_info.user_id * 10 + 9,
    bank_id: bank.id,
    bank_name: bank.name,
    bank_branch,
    bank_account_no,
    bank_account_name,
    bank_account_type_name: type.name,
    bank_currency_code: 'IDR',
    bank_commission_status_id: COMMISSION.none,
  };
};

const isAdult = (world: World, { date_of_birth }: ApplicationForm) => {
  const birthday = new Date(date_of_birth);
  return birthday.setUTCFullYear(birthday.getUTCFullYear() + MINIMUM_AGE) <= Number(world.now());
};

/** The review waits for the answer. A new request replaces an open one. */
export const askForReferralPhotos = (world: World, client: Client, pending_fields: string[]) => {
  const application = referralApplicationOf(client);
  const { referralId } = partnerOf(client);
  const ids = { kyc_task_id: referralId * 10, referral_id: referralId };
  delete application.request?.feedback;
  application.request = notify(world, client, {
    type: 'account',
    subject: 'Lengkapi Dokumen Referral Anda',
    message: '<p>Foto dokumen Anda belum lengkap atau kurang jelas. Mohon kirimkan kembali.</p>',
    feedback: { feedback_data: { ...ids, pending_type: 'referral', pending_fields }, attributes: [] },
  });
  return application.request;
};

/** The back office's decision. */
const review = (world: World, client: Client, origin: string) => {
  const application = referralApplicationOf(client);
  if (!application.underReview || application.request?.feedback || statusOf(client) !== 'progress') return;
  const { form, bank } = application.underReview;
  const tell = (subject: string, message: string) => {
    notify(world, client, { type: 'account', subject, message });
    sendMail(world, client, origin, { subject, link: 'kzap://referral' });
  };
  if (!isAdult(world, form)) {
    application.rejection = `usia Anda belum mencapai ${MINIMUM_AGE} tahun.`;
    setStatus(client, 'rejected');
    const message = `<p>Pendaftaran Anda belum dapat kami setujui karena ${application.rejection}</p>`;
    tell('Akun Referral Belum Disetujui', message);
  } else if (/[1-9]/.test(form.npwp_no) && !application.photos.file_upload_npwp)
    askForReferralPhotos(world, client, ['file_upload_npwp']);
  else {
    const banks = bankAccountsOf(client);
    if (!banks.includes(bank)) banks.push(bank);
    for (const one of banks)
      one.bank_commission_status_id = one === bank ? COMMISSION.active : COMMISSION.none;
    setStatus(client, 'active');
    const message =
      '<p>Selamat, Anda kini Referral QIVA. Buka <a href="Referral">dashboard referral</a> untuk membagikan link Anda.</p>';
    tell('Akun Referral Anda Sudah Aktif', message);
  }
};

export const REFERRAL_FEEDBACK = {
  kyc_task_id: id,
  referral_id: id,
  pending_type: oneOf('referral'),
  file_upload_identity: file.optional(),
  file_upload_npwp: file.optional(),
};

/** Takes the photos that a notification has asked for. */
export const answerReferralFeedback = (
  { world, client, origin }: { world: World; client: Client; origin: string },
  notificationId: number,
  answer: Parsed<typeof REFERRAL_FEEDBACK>,
) => {
  const notification = referralApplicationOf(client).request;
  const asked = notification?.feedback?.feedback_data;
  refuseUnless(
    notification?.id === notificationId &&
      String(asked?.referral_id) === answer.referral_id &&
      String(asked?.kyc_task_id) === answer.kyc_task_id,
    'Permintaan ini sudah tidak berlaku.',
  );
  refuseUnless(
    PHOTOS.every((name) => !!answer[name] === asked?.pending_fields?.includes(name)),
    'Mohon untuk upload dokumen',
  );
  keepPhotos(world, client, origin, answer);
  delete notification.feedback;
  world.backOffice.schedule(() => review(world, client, origin));
  return {};
};

const consent = { is_agree: oneOf(1), agreement_code: oneOf(...AGREEMENTS.map((one) => one.agreement_code)) };
const signer = {
  'attributes[name]': text.optional(),
  'attributes[tipe_identitas]': oneOf('KTP', 'PASPOR').optional(),
  'attributes[no_identitas]': text.optional(),
  'attributes[alamat]': text.optional(),
  'attributes[jabatan]': oneOf('Referral Silver').optional(),
};

/** Becoming a partner. */
export const application = signedIn({
  'GET /v3/referral/referral-submission-check-eligible': accepts(
    { query: { alias: text.optional(), alias_type: oneOf('sales') } },
    ({ client }) => {
      checkEligible(client);
      return {};
    },
  ),

  'GET /v3/referral/referral-submission-attributes': ({ client }) => ({
    ...attributesOf(client, referralApplicationOf(client).photos),
    agreement_list: AGREEMENTS,
  }),

  'GET /v3/referral/upload-attributes': ({ origin }) => {
    const other = documentAttribute(origin, 'document_other_1');
    const guideline = { ...(other.guideline as object), title: 'Panduan Foto NPWP' };
    return {
      attributes: [
        { ...documentAttribute(origin, 'document_identity'), attribute: 'file_upload_identity' },
        { ...other, attribute: 'file_upload_npwp', label: 'Foto NPWP', guideline },
      ],
    };
  },

  'POST /v3/referral/check-referral-link': accepts(
    { json: { alias: anyText } },
    ({ world, client, body }) => {
      checkAlias(world, client, body.alias);
      return {};
    },
  ),

  'POST /v3/referral/referral-submission-agreement': accepts(
    { json: { ...consent, ...signer } },
    ({ client, body }) => {
      checkEligible(client);
      referralApplicationOf(client).consents.add(body.agreement_code);
      return {};
    },
  ),

  'POST /v3/referral/referral-submission': accepts(
    { form: APPLICATION_FIELDS },
    ({ world, client, origin, body }) => {
      checkEligible(client);
      checkConsents(client, [...STATEMENTS, 'referral-agreement']);
      checkAlias(world, client, body.alias_link);
      checkDomicile(body);
      refuseUnless(
        (body.nationality_type_id === '1') === (body.identity_type_id === '1'),
        'Jenis identitas tidak sesuai.',
      );
      const bank = commissionAccount(client, body);
      keepPhotos(world, client, origin, body);

      referralApplicationOf(client).underReview = { form: body, bank };
      referralApplicationOf(client).consents.clear();
      partnerOf(client).alias = body.alias_link;
      setStatus(client, 'progress');
      world.backOffice.schedule(() => review(world, client, origin), REVIEW_SECONDS);
      return {};
    },
  ),

  'POST /v3/referral/referral-active-submission-agreement': accepts({ json: consent }, ({ client, body }) => {
    activePartner(client);
    referralApplicationOf(client).consents.add(body.agreement_code);
    return {};
  }),

  'POST /v3/referral/referral-active-submission-agreement-final': ({ client }) => {
    activePartner(client);
    checkConsents(client, STATEMENTS);
    return {};
  },
});
