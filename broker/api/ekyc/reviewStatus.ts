import type { EkycStatus } from '@/model/registration';
import { accountsOf, type Client } from '../../clients';
import { accepts, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { refuseUnless } from '../../refusal';
import { needsUpgrade } from './closing';
import { pendingVerification } from './verification';

const status = (status_code: string, hint_sub_title: string, hint_description: string) => ({
  status_code,
  hint_sub_title,
  hint_description,
});

const STATUSES = {
  awaitingCall: status(
    'LIVE_STANDARD_CDD_RANDOM_CALL',
    'Menunggu Verifikasi',
    'Data Anda sudah kami terima. Lakukan verifikasi melalui telepon agar Akun Live Anda segera aktif.',
  ),
  calling: status('LIVE_STANDARD_CDD_CALL_ME_NOW', 'Sedang Dihubungi', 'Tim QIVA sedang menghubungi Anda.'),
  scheduled: status(
    'LIVE_STANDARD_CDD_CALL_ME_LATER',
    'Verifikasi Dijadwalkan',
    'Tim QIVA akan menghubungi Anda sesuai jadwal yang Anda pilih.',
  ),
  verified: status(
    'LIVE_CDD_IN_REVIEW',
    'Sedang Diperiksa',
    'Data Anda sedang kami periksa. Lihat notifikasi untuk data yang perlu dikirim ulang.',
  ),
  upgrade: status(
    'LIVE_SIMPLE_CDD_UPGRADE_REQUIRED',
    'Dokumen Belum Lengkap',
    'Lengkapi data dan dokumen Anda untuk menikmati seluruh layanan QIVA.',
  ),
};

/** The application under review, and what it waits for. */
export const reviewOf = (client: Client) => {
  const { stage = 'approved', account } = pendingVerification(client) ?? {};
  return account && stage !== 'approved' ? { account, stage, status: STATUSES[stage] } : undefined;
};

export const reviewStatus = signedIn({
  /** Refused unless an application is under review, or a simple account waits for its upgrade. */
  'GET /v3/ekyc/account-status-ekyc': accepts(
    { query: { account_mode: oneOf('demo', 'live'), account_id: id } },
    ({ client }): EkycStatus => {
      const review = reviewOf(client);
      if (review) {
        const { id } = review.account;
        return { ...review.status, feedback_data: { process_id: id, live_id: id } };
      }
      const [simple] = accountsOf(client, 'live');
      refuseUnless(simple && needsUpgrade(client), 'Tidak ada pengajuan akun yang sedang diproses.');
      return { ...STATUSES.upgrade, feedback_data: { account: simple.login, account_mode: 'live' } };
    },
  ),
});
