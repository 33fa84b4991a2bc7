import type { ApiReply } from '@/model/api';
import { store } from '@/store';
import {
  setAccountLists,
  setListAccountData,
  setNotificationData,
  setPersonalInfo,
  setRefreshAccountDataLoading,
} from '@/store/session';
import { getLiveList } from './api/accounts';
import { allNotifificationCount } from './api/notifications';
import { getDashboardInitialData } from './api/user';
import { sessionEra } from './session/eras';

/**
 * Readers that bring the store up to date. They never reject: a read that fails, or is answered after the session
 * has ended, leaves the store as it is and gives null.
 */
const read = async <Reply extends ApiReply>(
  ask: () => Promise<Reply | undefined>,
  put: (data: NonNullable<Reply['data']>, reply: Reply) => void,
): Promise<Reply | null> => {
  const isCurrent = sessionEra.witness();
  try {
    const reply = await ask();
    if (!reply?.data || !isCurrent()) return null;
    put(reply.data, reply);
    return reply;
  } catch {
    return null;
  }
};

/** The client's personal data, after a form has changed it. */
export const refreshData = () =>
  read(getDashboardInitialData, ({ personal_info }) => store.dispatch(setPersonalInfo(personal_info)));

/** The client's live and demo accounts. `refreshAccountDataLoading` is true meanwhile. */
export const refreshAccountListData = async () => {
  store.dispatch(setRefreshAccountDataLoading(true));
  const reply = await read(getDashboardInitialData, (user) => store.dispatch(setAccountLists(user)));
  store.dispatch(setRefreshAccountDataLoading(false));
  return reply;
};

/** The number of unread notifications. */
export const fetchNotificationData = () =>
  read(allNotifificationCount, (_data, reply) => store.dispatch(setNotificationData(reply)));

/** The live accounts with their menus. */
export const getListData = () =>
  read(getLiveList, (_data, reply) => store.dispatch(setListAccountData(reply)));
