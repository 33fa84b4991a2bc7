import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LOG_LIMIT } from '@/config/constants';

/** The order of the fields is the order of the columns when the log is exported. */
export interface ActivityLogRecord {
  _id: number;
  act: string;
  typ: string;
  usr: string;
  num: string;
  ip: string;
  ts: string;
  txt: string;
  st: string;
  pl: null;
  ord: null;
  _utcs: string;
  dT: string;
  dId: string;
  dM: string;
  ald: string;
  aV: string;
  os: string;
  err: string;
  ct?: unknown;
}

interface LogState {
  /** Oldest first. */
  activityLogs: ActivityLogRecord[];
}

export const activityLog = createSlice({
  name: 'activityLog',
  initialState: { activityLogs: [] } as LogState,
  reducers: {
    /** Ids go on from the newest record, so that they keep rising after old records are gone. */
    addActivityLog: (state, { payload }: PayloadAction<Omit<ActivityLogRecord, '_id'>>) => {
      const _id = (state.activityLogs.at(-1)?._id ?? 0) + 1;
      state.activityLogs = [...state.activityLogs, { _id, ...payload }].slice(-LOG_LIMIT);
    },
  },
});

export const { addActivityLog } = activityLog.actions;

export const activityLogSelector = ({ activityLogReducer }: { activityLogReducer: LogState }) =>
  activityLogReducer.activityLogs;
