import { createSlice } from '@reduxjs/toolkit';
import type { ApiReply } from '@/model/api';
import type { LeaderboardEntry, TradingCompetition } from '@/model/campaigns';
import { keyReducers } from './keyReducers';

interface CompetitionState {
  /** The replies about the running competition; a leaderboard once registration is closed. */
  competitionDatas: {
    competitionDatas?: ApiReply<TradingCompetition>;
    leaderboardDatas?: ApiReply<LeaderboardEntry[]> & { my_data?: LeaderboardEntry[] };
  } | null;
}

const initialState: CompetitionState = { competitionDatas: null };

export const competition = createSlice({
  name: 'competition',
  initialState,
  reducers: { setCompetitionDatas: keyReducers(initialState).set('competitionDatas') },
});

export const { setCompetitionDatas } = competition.actions;

type Root = { competitionReducer: CompetitionState };

export const competitionSelector = ({ competitionReducer }: Root) =>
  competitionReducer.competitionDatas?.competitionDatas?.data;
export const leaderboardSelector = ({ competitionReducer }: Root) =>
  competitionReducer.competitionDatas?.leaderboardDatas;
