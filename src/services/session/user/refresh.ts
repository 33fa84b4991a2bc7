import { store } from '@/store';
import { setCompetitionDatas } from '@/store/competition';
import {
  setAccountLists,
  setListAccountData,
  setNotificationData,
  setPersonalInfo,
  setRefreshAccountDataLoading,
} from '@/store/session';
import { getLiveList } from '../../api/accounts';
import { allNotifificationCount } from '../../api/notifications';
import { getTradingCompetitionDatas, getTradingCompetitionLeaderBoard } from '../../api/rewards';
import { getDashboardInitialData } from '../../api/user';
import { tryLoad } from '../tryLoad';

// None of these rejects: see `tryLoad`.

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

/** The current trading competition, with the leaderboard for participants once registration has closed. */
export const retrieveCompetitionDatas = () =>
  tryLoad(
    async () => {
      const competitionDatas = await getTradingCompetitionDatas();
      if (!competitionDatas?.data) return undefined;
      const { id, is_allow_register, is_already_register } = competitionDatas.data;
      if (is_allow_register || !is_already_register) return { data: { competitionDatas } };
      const leaderboardDatas = await getTradingCompetitionLeaderBoard({ trading_competition_id: id });
      return { data: { competitionDatas, leaderboardDatas } };
    },
    (data) => store.dispatch(setCompetitionDatas(data)),
  );
