import type { Fields } from '@/model/api';
import type { AccountReview, StepName, StoredDocument } from '@/model/registration';
import { isYes } from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { numberWithCommas } from '@/pure/numbers';

interface ReviewRow {
  title: string;
  value: string | StoredDocument;
}

export interface ReviewCard {
  title: string;
  /** The step that edits the card. Undefined for the identity data, which have a page of their own. */
  step?: StepName;
  rows: ReviewRow[];
}

/** A row without a value is left out. */
const rows = (values: Fields): ReviewRow[] =>
  Object.entries(values).flatMap(([title, value]) => (value ? [{ title, value: String(value) }] : []));
const yesNo = (answer: unknown) => (isYes(answer) ? 'YA' : 'TIDAK');
const amount = (value: unknown) => numberWithCommas(value as number);

/** The data of an application, card by card. With `isEarlier` they are those of an earlier account. */
export const dataCards = (review: AccountReview, isEarlier: boolean): ReviewCard[] => {
  const identity = review.data_identity ?? {};
  const personal = review.data_personal ?? {};
  const purpose = review.profile_purpose ?? {};
  const job = review.profile_job ?? {};
  const wealth = review.profile_income ?? {};
  const emergency = review.profile_emergency ?? {};
  const bank = review.profile_bank ?? {};
  const hasKtp = isEarlier ? identity.identity_type_name === 'KTP' : sameId(identity.identity_type_id, 1);
  const earlierSpouse = personal.marital_type_name === 'Menikah' ? personal.relation_name : '-';

  return [
    {
      title: 'Data Identitas',
      rows: [
        ...rows({
          [hasKtp ? 'Nomor KTP' : 'Nomor Paspor']: identity.identity_no,
          'Nomor Handphone': identity.mobile_phone_number,
          'Nama Lengkap': identity.full_name,
          'Tempat, Tgl Lahir': [identity.place_of_birth, identity.date_of_birth].filter(Boolean).join(', '),
        }),
        ...Object.values(identity.document_under_21 ?? {}).map((value) => ({ title: value.label, value })),
        ...rows({
          'Jenis Kelamin': identity.gender_name,
          Pekerjaan: identity.job_type_name,
          NPWP: identity.npwp_no,
          'Alamat Domisili': identity.address,
          'Negara Domisili': identity.country_name,
          'Provinsi Domisili': identity.propinsi_name,
          'Kota/Kabupaten Domisili': identity.kabupaten_name,
          'Kecamatan Domisili': identity.kecamatan_name,
          'Kelurahan Domisili': identity.kelurahan_name,
          'Kode Pos Domisili': identity.zip_code,
        }),
      ],
    },
    {
      title: 'Data Pribadi',
      step: 'DataPribadi',
      rows: rows({
        'Nomor Telepon Rumah': personal.home_phone_number,
        'Status Kepemilikan Rumah': personal.home_owner_status_name,
        'Nama Ibu Kandung': personal.mother_name,
        'Status Perkawinan': personal.marital_type_name,
        'Nama Istri/Suami': isEarlier ? earlierSpouse : personal.relation_name || '-',
      }),
    },
    {
      title: 'Tujuan',
      step: 'Tujuan',
      rows: rows({
        'Tujuan Pembukaan Akun': purpose.purpose_account_type_name || '-',
        'Sumber Dana': purpose.wealth_income_source_name || '-',
        'Pengalaman Investasi': yesNo(purpose.has_investment_experience),
        'Investasi Utama': purpose.has_investment_experience_description || '-',
        'Apakah Anda memiliki anggota keluarga yang bekerja di BAPPEBTI/Bursa Berjangka/Kliring Berjangka?':
          yesNo(purpose.has_family_work_in_bappebti),
        'Apakah Anda telah dinyatakan pailit oleh Pengadilan?': yesNo(purpose.has_been_declared_bankrupt),
      }),
    },
    {
      title: 'Data Pekerjaan',
      step: 'DataPekerjaan',
      rows: rows({
        'Penghasilan per Tahun': job.wealth_income_type_name || '-',
        'Nama Perusahaan': job.job_company_name || '-',
        'Bidang Usaha': job.job_company_field,
        Jabatan: job.job_position,
        'Lama Bekerja (Tahun)': job.job_exp_year,
        'Lama Bekerja di Tempat Sebelumnya (Tahun)': job.job_exp_year_prev,
        'Alamat Kantor': job.job_address,
        'Kode Pos Kantor': job.job_zip_code,
        'No. Telepon Kantor': job.job_phone,
      }),
    },
    {
      title: 'Informasi Harta',
      step: 'InformasiHarta',
      rows: rows({
        'Lokasi Rumah': wealth.wealth_house_location,
        'Nilai NJOP': amount(wealth.wealth_house_njop),
        'Deposit Bank': amount(wealth.wealth_bank_deposit),
        'Total Harta Kekayaan': amount(wealth.wealth_total),
      }),
    },
    {
      title: 'Kontak Darurat',
      step: 'KontakDarurat',
      rows: rows({
        Nama: emergency.emergency_name,
        Alamat: emergency.emergency_address,
        'Kode Pos': emergency.emergency_zip_code,
        'No. Handphone': emergency.emergency_phone,
        Hubungan: emergency.emergency_relation,
      }),
    },
    {
      title: 'Informasi Bank',
      step: 'InformasiBank',
      rows: rows({
        'Nama Bank': bank.bank_name,
        'Jenis Rekening': bank.bank_account_type_name,
        'Kurs Rekening Bank': bank.bank_currency_name,
        'No. Rekening': bank.bank_account_no,
        'Nama Pemilik Rekening': bank.bank_account_name,
        'Nama Cabang': bank.bank_branch,
        'No. Telepon Bank': bank.bank_phone_number,
      }),
    },
  ];
};
