import type { AccountReview } from '@/model/registration';
import { signedIn } from '../../http/operations';
import { applicationOf, isUnder21 } from './application';
import { documentAttribute, type DocumentName, FULL_DOCUMENTS } from './documents';
import { namedAnswers } from './forms';

export const accountReview = signedIn({
  'GET /v3/ekyc/account-review': ({ client, origin }): AccountReview => {
    const application = applicationOf(client);
    const photos = (names: DocumentName[]) => {
      const entries = names
        .filter((name) => application.documents[name])
        .map((name) => {
          const { label = '', icon_png_3x = '' } = documentAttribute(
            origin,
            name,
            application.nationality_type_id,
          );
          return [
            name,
            { label, icon_png: icon_png_3x, file_url: origin + application.documents[name] },
          ] as const;
        });
      return entries.length ? Object.fromEntries(entries) : [];
    };
    return {
      document: photos(FULL_DOCUMENTS),
      data_identity: {
        ...namedAnswers('standard-cdd', application),
        document_under_21: photos(
          isUnder21(application.answers) ? ['ktp_orang_tua_wali', 'document_other_1'] : [],
        ),
      },
      data_personal: namedAnswers('data-pribadi', application),
      profile_purpose: namedAnswers('tujuan', application),
      profile_job: namedAnswers('profile-job', application),
      profile_income: namedAnswers('profile-income', application),
      profile_emergency: namedAnswers('profile-emergency', application),
      profile_bank: namedAnswers('profile-bank', application),
    };
  },
});
