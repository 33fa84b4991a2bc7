import { closeBeneath, getCurrentRoute, navigate, replace, type RouteName } from '@/services/navigation';

export const CLOSED = { name: 'Ditutup', value: 3, color: 'suspended' } as const;

export const STATUSES = [
  { name: 'Aktif', value: 1, color: 'blue1' },
  { name: 'Dijawab', value: 2, color: 'inComplete' },
  CLOSED,
] as const;

export const backToTickets = () => navigate('TiketHome');

/** Reloads the open list after a change that was still being saved when the user came back to it. */
export const refreshTickets = () => {
  if (getCurrentRoute()?.name === 'TiketHome') replace('TiketHome');
};

/** Closes a form that was left while it was being sent, unless it is in front again with the next message. */
export const finishUnseen = (form: RouteName) => {
  closeBeneath([form]);
  refreshTickets();
};
