import type { NamedEntry } from '@/model/forms';
import { DAY, dateText } from '@/pure/dates';
import { findValueFromId, getProfileAttributeValue, getYesNoAttributeValue } from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { wholeNumberText } from '@/pure/numbers';
import type { ParamsOf } from '@/services/navigation';
import type { ProfileEditState } from '@/store/profileEdit';
import { translate, type TextKey } from '@/texts';

/** The id of "other" among the kinds of home, which comes with a description. */
export const OTHER_HOME = 4;

type Row = [label: string, value: string];

interface ProfileCard {
  title: TextKey;
  rows: Row[];
  labelButton: TextKey;
  editType: ParamsOf<'EditProfileForm'>['editType'];
}

const cardRows = (...rows: (Row | false)[]) => rows.filter((row) => !!row);

/** The cards of the profile page. */
export const listData = (state: ProfileEditState, hasLiveAccount: boolean): ProfileCard[] => {
  const { profileAttributes: profile } = state;
  if (!profile) return [];
  const value = (name: string) => getProfileAttributeValue(name, profile);
  const shown = (name: string) => String(value(name));
  const text = (label: TextKey, name: string): Row => [translate(label), shown(name)];
  const option = (label: TextKey, name: string, list: NamedEntry[]): Row => [
    translate(label),
    findValueFromId(value(name), list),
  ];
  const amount = (label: TextKey, name: string): Row => [
    translate(label),
    wholeNumberText(Number(value(name)) || 0),
  ];
  const answer = (label: TextKey, name: string): Row => [
    translate(label),
    getYesNoAttributeValue(name, profile),
  ];

  return [
    {
      title: 'Personal Detail',
      labelButton: 'ButtonEditPersonalData',
      editType: 'personal',
      rows: cardRows(
        text('Nama Lengkap', 'personal_full_name'),
        text('email', 'email'),
        option('sex', 'personal_gender', state.genderSelects),
        text('birthPlace', 'personal_place_of_birth'),
        [translate('birthDate'), dateText(shown('personal_date_of_birth'), DAY)],
        option('identityType', 'personal_identity_type', state.identitySelects),
        ['NPWP', shown('personal_npwp_no')],
        text('nomor_identitas', 'personal_identity_no'),
        text('address', 'personal_domisili'),
        text('emergency_zip', 'zip_code_domisili'),
        text('NomorTelepon', 'personal_phone'),
        text('no_fax', 'personal_fax'),
        text('NomorHp', 'personal_mobile'),
        option('StatusKepemilikanRumah', 'personal_home_type', state.homeTypeSelects),
        sameId(value('personal_home_type'), OTHER_HOME) && text('home_type_desc', 'personal_home_desc'),
        hasLiveAccount && value('personal_mother_name') !== '-' && text('IbuKandung', 'personal_mother_name'),
        option('marital_status', 'personal_marital_type', state.maritalSelects),
        text('partner_name', 'personal_relation_name'),
      ),
    },
    {
      title: 'Job Detail',
      labelButton: 'ButtonEditJobDetail',
      editType: 'job',
      rows: [
        option('Pekerjaan', 'job_type', state.jobTypeSelects),
        text('job_position', 'job_position'),
        text('job_address', 'job_address'),
        text('job_fax', 'job_fax'),
        text('NamaPerusahaan', 'job_company_name'),
        [translate('Pengalaman Kerja'), String(profile.attributes.job_exp?.value ?? '')],
        text('job_zip', 'job_zip'),
        text('company_field', 'job_company_field'),
        text('job_prev_exp', 'job_exp_prev'),
        text('job_phone', 'job_phone'),
      ],
    },
    {
      title: 'kontak_darurat',
      labelButton: 'ButtonEditEmergency',
      editType: 'emergency',
      rows: [
        text('emergency_name', 'emergency_name'),
        text('emergency_phone', 'emergency_phone'),
        text('emergency_address', 'emergency_address'),
        text('relation', 'emergency_relation'),
        text('KodePosKantor', 'emergency_zip'),
      ],
    },
    {
      title: 'Investment Purpose',
      labelButton: 'ButtonEditPurpose',
      editType: 'purpose',
      rows: [
        option('Investment Purpose', 'personal_purpose_account_type', state.purposeSelects),
        text('invesment_exp', 'personal_investment_exp_desc'),
        amount('njop', 'wealth_njop'),
        amount('deposito_bank', 'wealth_bank_deposit'),
        amount('wealth_total', 'wealth_total'),
        amount('wealth_other2', 'wealth_other'),
        answer('is_corrupt', 'personal_is_already_corrupt'),
        answer('is_bappebti', 'personal_is_bappebti'),
      ],
    },
  ];
};
