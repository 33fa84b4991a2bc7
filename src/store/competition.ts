import { createSlice } from '@reduxjs/toolkit';
import type { ApiReply } from '@/model/api';
import { changesOf } from './changes';

interface CompetitionState {
  /** The replies about the running competition; a leaderboard once registration is closed. */
  competitionDatas: { competitionDatas?: ApiReply; leaderboardDatas?: ApiReply } | null;
}

const initialState: CompetitionState = { competitionDatas: null };

export const competition = createSlice({
  name: 'competition',
  initialState,
  reducers: { setCompetitionDatas: changesOf(initialState).set('competitionDatas') },
});

export const { setCompetitionDatas } = competition.actions;
