import type { PpaAgreement } from '@/model/accountList';
import { accountsOf } from '../../clients';
import { clientAgreement } from '../../fixtures/agreements/clientAgreement';
import { accepts, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { refuseUnless } from '../../refusal';

export const ppa = signedIn({
  'GET /v3/account/check-agreement-ppa': ({ client }): PpaAgreement => ({
    title: 'Pembaruan Perjanjian Pemberian Amanat',
    description:
      'Perjanjian Anda telah diperbarui. Mohon baca dan setujui kembali perjanjian untuk akun berikut:',
    account: accountsOf(client, 'live').map(({ login }) => login),
    agreement_mobile_explode: clientAgreement(client.user.personal_info.name),
  }),

  'POST /v3/account/submit-agreement-ppa': accepts(
    {
      json: {
        case_dispute: oneOf(1, 2),
        agreement_date: text.regex(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
        is_agree: oneOf(1),
      },
    },
    ({ client }) => {
      refuseUnless(client.user.regenerate_document_ppa, 'Tidak ada perjanjian yang perlu disetujui.');
      client.user.regenerate_document_ppa = false;
      return {};
    },
  ),
});
