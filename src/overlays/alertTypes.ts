import type { AlertType } from '@/config/constants';
import type { IllustrationName } from '@/ui/illustrations';

interface AlertPreset {
  /** Shown when the request has no title of its own. */
  title?: string;
  titleSize?: number;
  smallText?: boolean;
  /** No text under the title. */
  titleOnly?: boolean;
  picture: { name: IllustrationName; height: number; width?: number };
  button: string;
  /** The type's button is filled instead of outlined. */
  filled?: boolean;
}

const large = { height: 200, width: 250 };
const problem = { name: 'problem', height: 175 } as const;
const success = { name: 'success', height: 75 } as const;
const failure = { name: 'failure', height: 75 } as const;
const bank = { name: 'bankAccount', height: 75 } as const;
const leverageOn = { name: 'leverageOn', height: 200 } as const;
const leverageRefused = { name: 'leverageRefused', height: 200 } as const;

export const alertTypes: Record<AlertType, AlertPreset> = {
  ERROR_ALERT: { title: 'Oops. Terjadi kesalahan', picture: problem, button: 'COBA LAGI' },
  ORDER_ALERT: {
    title: 'Sepertinya transaksi Anda mengalami gangguan',
    picture: { name: 'order', height: 175 },
    button: 'SELESAI',
  },

  SUCESS_FREE_SWAP: {
    title: 'Aktivasi Free Swap Berhasil',
    titleSize: 22,
    picture: success,
    button: 'SELESAI',
  },
  SUCESS_CANCEL_FREE_SWAP: {
    title: 'Penonaktifan Free Swap Berhasil',
    titleSize: 22,
    picture: success,
    button: 'SELESAI',
  },
  FAILED_FREE_SWAP: { title: 'Aktivasi Free Swap Gagal', titleSize: 22, picture: failure, button: 'SELESAI' },
  FAILED_CANCEL_FREE_SWAP: {
    title: 'Penonaktifan Free Swap Gagal',
    titleSize: 22,
    picture: failure,
    button: 'SELESAI',
  },
  HIGH_LEVERAGE_SUCCESS: {
    title: 'Aktivasi High Leverage Berhasil',
    titleSize: 22,
    picture: leverageOn,
    button: 'SELESAI',
  },
  HIGH_LEVERAGE_FAILED: {
    title: 'Aktivasi High Leverage Gagal',
    titleSize: 22,
    picture: leverageRefused,
    button: 'SELESAI',
  },
  HIGH_LEVERAGE_SUCCESS_DISABLED: {
    title: 'High Leverage Berhasil Dinonaktifkan',
    titleSize: 22,
    picture: leverageOn,
    button: 'SELESAI',
  },
  HIGH_LEVERAGE_NOT_COMPATIBLE: {
    title: 'Tidak memenuhi syarat',
    titleSize: 22,
    picture: leverageRefused,
    button: 'SELESAI',
  },

  CORPORATE_OPEN_LIVE: { title: 'Gagal Buka Akun Live', titleSize: 22, picture: problem, button: 'SELESAI' },
  ACCOUNT_IN_PROCESS: {
    title: 'Anda Memiliki Akun yang Sedang Diproses',
    picture: { name: 'inReview', ...large },
    button: 'Mengerti',
  },
  META_TOKEN_INVALID: {
    titleSize: 16,
    smallText: true,
    picture: { name: 'gatewayWaiting', height: 190, width: 265 },
    button: 'Tutup',
  },

  HANDLE_DEPOSIT_DEMO: {
    title: 'Belum Dapat Melakukan Deposit',
    picture: { name: 'demoDeposit', ...large },
    button: 'BUKA AKUN LIVE',
    filled: true,
  },
  INSUFFICIENT_MONEY: {
    title: 'Belum Dapat Melakukan Penarikan Dana',
    picture: { name: 'lowBalance', ...large },
    button: 'DEPOSIT SEKARANG',
    filled: true,
  },
  STOPOUT_OVERBOOK: { picture: { name: 'stoppedTransfer', height: 182, width: 290 }, button: 'Mengerti' },
  DUPLICATE_BANK: { title: 'Rekening Bank Telah Terdaftar', picture: bank, button: 'Batalkan' },
  BANK_REFERRAL_CONFIRMATION: {
    title: 'Perbarui Rekening Referral',
    titleSize: 22,
    picture: bank,
    button: 'Batalkan',
  },

  ERROR_ALERT_REFERRAL_LINK: {
    title: 'Link referral yang Anda pilih sudah digunakan.',
    picture: failure,
    button: 'OK',
  },
  SUCCESS_ALERT_REFERRAL_LINK: {
    title: 'Link referral Anda berhasil diubah.',
    titleOnly: true,
    picture: success,
    button: 'OK',
  },
  REGISTER_DEMO_REFERRAL: { title: 'Link referral tidak Aktif', picture: problem, button: 'Selesai' },
  SUCCESS_REACTIVE_REFERRAL: {
    title: 'Permintaan Reaktivasi Akun Referral Berhasil Dikirim',
    picture: { name: 'mailSent', height: 175 },
    button: 'Selesai',
  },
  FAILED_REACTIVE_REFERRAL: { picture: { name: 'sad', height: 182, width: 290 }, button: 'Selesai' },

  CREATE_LIVE_ACCOUNT: { picture: { name: 'liveAccountNeeded', height: 175 }, button: 'Selesai' },
  NOT_ELIGABLE_ACCOUNT: { picture: { name: 'notEligible', height: 175 }, button: 'Selesai' },
  NOT_ENOUGH_EQUITY: { picture: { name: 'lowEquity', height: 175 }, button: 'Selesai' },
  CLOSED_REGISTER: { picture: { name: 'registrationClosed', height: 175 }, button: 'Mengerti' },
  ALREADY_REGISTER: { picture: { name: 'alreadyRegistered', height: 175 }, button: 'Tutup' },
  SUCCESS_REGISTER_COMPETITION: {
    picture: { name: 'competitionJoined', height: 175 },
    button: 'Trading Sekarang',
    filled: true,
  },
};

/** Empty for an unknown type. */
export const alertPreset = (type: AlertType): Partial<AlertPreset> => alertTypes[type] ?? {};
