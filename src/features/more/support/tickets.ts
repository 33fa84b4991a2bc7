import { dayjs } from '@/pure/dates';
import { navigate } from '@/services/navigation';
import { openAlert } from '@/store/overlays';

export const CLOSED = { name: 'Ditutup', value: 3, color: 'suspended' } as const;

export const STATUSES = [
  { name: 'Aktif', value: 1, color: 'blue1' },
  { name: 'Dijawab', value: 2, color: 'inComplete' },
  CLOSED,
] as const;

export const ticketDate = (date?: string) => (date ? `${dayjs(date).format('DD MMM YYYY | H:mm')} WIB` : '-');

export const backToTickets = () => navigate('TiketHome');

export const alertFailure = (description: string) => openAlert({ type: 'ERROR_ALERT', description });
