import { combineReducers, createAction, type Reducer } from '@reduxjs/toolkit';
import { challenge } from './challenge';
import { chart } from './chart';
import { competition } from './competition';
import { generalReducer } from './general';
import { activityLog } from './logSlice';
import { polling } from './polling';
import { profileEdit } from './profileEdit';
import { registration } from './registration';
import { sessionReducer } from './session';

const slices = combineReducers({
  authorizationReducer: sessionReducer,
  generalReducer,
  chartReducer: chart.reducer,
  createLiveAccountReducer: registration.reducer,
  competitionReducer: competition.reducer,
  qobChallengeReducer: challenge.reducer,
  updateProfileReducer: profileEdit.reducer,
  socketReducer: polling.reducer,
  activityLogReducer: activityLog.reducer,
});

export type RootState = ReturnType<typeof slices>;

/** Replaces the given keys of the slices: with stored values, or with empty ones when a session ends. */
export const restore = createAction<{ [Slice in keyof RootState]?: Partial<RootState[Slice]> }>('restore');

export const rootReducer: Reducer<RootState> = (state, action) => {
  if (!state || !restore.match(action)) return slices(state, action);
  const laid = Object.entries(action.payload).map(([slice, values]) => [
    slice,
    { ...state[slice as keyof RootState], ...values },
  ]);
  return { ...state, ...Object.fromEntries(laid) };
};
