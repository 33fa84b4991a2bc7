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
import { settle } from '../../request/settle';
import { tryLoad } from '@/services/request/tryLoad';

// None of these rejects.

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

/**
 * The current trading competition, with the leaderboard for participants once registration has closed. Resolves with
 * false when no reply came.
 */
export const retrieveCompetitionDatas = async () => {
  const competition = await settle(() => getTradingCompetitionDatas());
  if (competition.end !== 'done' || !competition.reply.data) return competition.end !== 'unknown';
  const competitionDatas = competition.reply;
  const { id, is_allow_register, is_already_register } = competition.reply.data;
  if (is_allow_register || !is_already_register) {
    store.dispatch(setCompetitionDatas({ competitionDatas }));
    return true;
  }
  const leaderboard = await settle(() => getTradingCompetitionLeaderBoard({ trading_competition_id: id }));
  if (leaderboard.end !== 'done') return leaderboard.end !== 'unknown';
  store.dispatch(setCompetitionDatas({ competitionDatas, leaderboardDatas: leaderboard.reply }));
  return true;
};
