import type { ThemeColor } from '@/ui/theme';

const STATUSES: Record<string, { label: string; color: ThemeColor } | undefined> = {
  1: { label: 'Menunggu', color: 'inComplete' },
  2: { label: 'Diterima', color: 'blue3' },
  3: { label: 'Tertunda', color: 'inProgress' },
  4: { label: 'Ditolak', color: 'rejected' },
  5: { label: 'Diterima', color: 'blue3' },
  6: { label: 'Diproses', color: 'inProgress' },
  8: { label: 'Retur', color: 'outStock' },
};

export const depositStatus = ({ status_id, status_label }: { status_id: string; status_label: string }) =>
  STATUSES[status_id] ?? { label: status_label, color: 'rejected' as const };
