import type { EkycStatus } from '@/model/registration';
import { accountsOf } from '../../clients';
import { accepts, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { refuseUnless } from '../../refusal';

export const reviewStatus = signedIn({
  /** Refused unless one of the client's applications is under review. */
  'GET /v3/ekyc/account-status-ekyc': accepts(
    { query: { account_mode: oneOf('demo', 'live'), account_id: id } },
    ({ client }): EkycStatus => {
      const application = accountsOf(client, 'live').find(({ status }) => status === 'process');
      refuseUnless(application, 'Tidak ada pengajuan akun yang sedang diproses.');
      return {
        status_code: 'LIVE_STANDARD_CDD_RANDOM_CALL',
        hint_sub_title: 'Menunggu Verifikasi',
        hint_description:
          'Data Anda sudah kami terima. Lakukan verifikasi melalui telepon agar Akun Live Anda segera aktif.',
        feedback_data: { process_id: application.id, live_id: application.id },
      };
    },
  ),
});
