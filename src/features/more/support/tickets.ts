import { closeBeneath, getCurrentRoute, navigate, replace, type RouteName } from '@/services/navigation';

export const CLOSED = { name: 'Ditutup', value: 3, color: 'suspended' } as const;

export const STATUSES = [
  { name: 'Aktif', value: 1, color: 'blue1' },
  { name: 'Dijawab', value: 2, color: 'inComplete' },
  CLOSED,
] as const;

export const backToTickets = () => navigate('TiketHome');

/** For a change that ended elsewhere: the list was read too early. */
export const refreshTickets = () => {
  if (getCurrentRoute()?.name === 'TiketHome') replace('TiketHome');
};

/** For a form that was left while it was being sent. The next message may have been begun since: it stays. */
export const finishUnseen = (form: RouteName) => {
  closeBeneath([form]);
  refreshTickets();
};
