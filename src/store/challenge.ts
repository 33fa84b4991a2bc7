import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiReply } from '@/model/api';
import type { QobChallengeProgress, QobChallengeStatus } from '@/model/campaigns';

/** The trading challenge: whether the active account takes part, and how far it has come. */
interface ChallengeState {
  qobChallengeStatus: QobChallengeStatus | null;
  /** The whole reply: a refusal tells that there is nothing to show. */
  qobChallengeDatas: ApiReply<QobChallengeProgress> | null;
}

const initialState: ChallengeState = { qobChallengeStatus: null, qobChallengeDatas: null };

export const challenge = createSlice({
  name: 'challenge',
  initialState,
  reducers: {
    /** "" clears the value, here and in the next reducer. */
    setQobChallengeStatus: (state, { payload }: PayloadAction<{ status?: QobChallengeStatus | '' }>) => {
      state.qobChallengeStatus = payload.status || null;
    },
    setQobChallengeDatas: (
      state,
      { payload }: PayloadAction<{ datas?: ApiReply<QobChallengeProgress> | '' }>,
    ) => {
      state.qobChallengeDatas = payload.datas || null;
    },
  },
});

export const { setQobChallengeStatus, setQobChallengeDatas } = challenge.actions;

const NONE = {};
type Root = { qobChallengeReducer: ChallengeState };

export const getQobChallengeStatusSelector = ({ qobChallengeReducer }: Root): Partial<QobChallengeStatus> =>
  qobChallengeReducer.qobChallengeStatus ?? NONE;
export const getQobChallengeDatasSelector = ({ qobChallengeReducer }: Root): ApiReply<QobChallengeProgress> =>
  qobChallengeReducer.qobChallengeDatas ?? NONE;
