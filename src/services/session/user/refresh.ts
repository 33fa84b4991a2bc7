import { getLiveList } from '@/services/api/accounts';
import { allNotifificationCount } from '@/services/api/notifications';
import { getDashboardInitialData } from '@/services/api/user';
import { tryLoad } from '@/services/request/tryLoad';
import { store } from '@/store';
import {
  setAccountLists,
  setListAccountData,
  setNotificationData,
  setPersonalInfo,
  setRefreshAccountDataLoading,
} from '@/store/session';

// None of the functions below rejects.

/** The client's personal data, after a form has changed it. */
export const refreshData = () =>
  tryLoad(getDashboardInitialData, ({ personal_info }) => store.dispatch(setPersonalInfo(personal_info)));

/** The client's live and demo accounts. `refreshAccountDataLoading` is true meanwhile. */
export const refreshAccountListData = async () => {
  store.dispatch(setRefreshAccountDataLoading(true));
  const reply = await tryLoad(getDashboardInitialData, (user) => store.dispatch(setAccountLists(user)));
  store.dispatch(setRefreshAccountDataLoading(false));
  return reply;
};

/** The number of unread notifications. */
export const fetchNotificationData = () =>
  tryLoad(allNotifificationCount, (_data, reply) => store.dispatch(setNotificationData(reply)));

/** The live accounts with their menus. */
export const getListData = () =>
  tryLoad(getLiveList, (_data, reply) => store.dispatch(setListAccountData(reply)));
