import { getTradingCompetitionDatas, getTradingCompetitionLeaderBoard } from '@/services/api/rewards';
import { settle } from '@/services/request/settle';
import { store } from '@/store';
import { setCompetitionDatas } from '@/store/competition';

/**
 * Stores the current trading competition, and its leaderboard if the client takes part and registration has
 * closed. Resolves with false when no reply came.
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
