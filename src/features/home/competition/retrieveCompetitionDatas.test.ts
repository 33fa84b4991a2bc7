import { getTradingCompetitionDatas, getTradingCompetitionLeaderBoard } from '@/services/api/rewards';
import { store } from '@/store';
import { retrieveCompetitionDatas } from './retrieveCompetitionDatas';

jest.mock('@/services/api/rewards');

it.each([
  [{ is_allow_register: true, is_already_register: true }, false],
  [{ is_allow_register: false, is_already_register: false }, false],
  [{ is_allow_register: false, is_already_register: true }, true],
])('reads the leaderboard of a competition with %j: %s', async (state, isRead) => {
  const competition = { status: 1, data: { id: 7, ...state } };
  const leaderboard = { status: 1, data: [{ account: '700201', total_profit_percentage: 3 }] };
  jest.mocked(getTradingCompetitionDatas).mockResolvedValue(competition);
  jest.mocked(getTradingCompetitionLeaderBoard).mockResolvedValue(leaderboard);
  await retrieveCompetitionDatas();
  expect(store.getState().competitionReducer.competitionDatas).toEqual({
    competitionDatas: competition,
    ...(isRead && { leaderboardDatas: leaderboard }),
  });
});
