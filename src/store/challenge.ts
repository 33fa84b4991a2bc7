import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Fields } from '@/model/api';

/** The trading challenge: whether the active account takes part, and how far it has come. */
interface ChallengeState {
  qobChallengeStatus: Fields | null;
  qobChallengeDatas: Fields | null;
}

const initialState: ChallengeState = { qobChallengeStatus: null, qobChallengeDatas: null };

export const challenge = createSlice({
  name: 'challenge',
  initialState,
  reducers: {
    setQobChallengeStatus: (state, { payload }: PayloadAction<{ status?: Fields | null }>) => {
      state.qobChallengeStatus = payload.status ?? null;
    },
    setQobChallengeDatas: (state, { payload }: PayloadAction<{ datas?: Fields | null }>) => {
      state.qobChallengeDatas = payload.datas ?? null;
    },
  },
});

export const { setQobChallengeStatus, setQobChallengeDatas } = challenge.actions;

const NONE: Fields = {};
type Root = { qobChallengeReducer: ChallengeState };

export const getQobChallengeStatusSelector = ({ qobChallengeReducer }: Root) =>
  qobChallengeReducer.qobChallengeStatus ?? NONE;
export const getQobChallengeDatasSelector = ({ qobChallengeReducer }: Root) =>
  qobChallengeReducer.qobChallengeDatas ?? NONE;
