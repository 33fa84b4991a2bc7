import type { LiveStatus } from '@/model/account';

export const STATUS_LABELS: Record<LiveStatus, string> = {
  active: 'Aktif',
  deposit_now: 'Deposit Sekarang',
  process: 'Dalam Proses',
  incomplete: 'Belum Lengkap',
  suspended: 'Ditangguhkan',
  suspendnow: 'Ditangguhkan',
  rejected: 'Ditolak',
  inactive: 'Tidak Aktif',
};
