import { getCurrentRoute, navigate, replace } from '@/services/navigation';

export const CLOSED = { name: 'Ditutup', value: 3, color: 'suspended' } as const;

export const STATUSES = [
  { name: 'Aktif', value: 1, color: 'blue1' },
  { name: 'Dijawab', value: 2, color: 'inComplete' },
  CLOSED,
] as const;

export const backToTickets = () => navigate('TiketHome');

/** For a form that was left while it was being sent: the list was read too early. */
export const refreshTickets = () => {
  if (getCurrentRoute()?.name === 'TiketHome') replace('TiketHome');
};
