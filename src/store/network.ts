import { createSlice } from '@reduxjs/toolkit';
import { changesOf } from './changes';

interface NetworkState {
  /** The status that ended the last session by force. While it stands, requests don't leave the app. */
  lastNetworkStatus: number | null;
  /** That end has been reported to analytics. */
  lastForceLogoutStatus: boolean;
}

const initialState: NetworkState = { lastNetworkStatus: null, lastForceLogoutStatus: false };

const { set } = changesOf(initialState);

export const network = createSlice({
  name: 'network',
  initialState,
  reducers: {
    setLastNetworkStatus: set('lastNetworkStatus'),
    setLastForceLogoutStatus: set('lastForceLogoutStatus'),
  },
});

export const { setLastNetworkStatus, setLastForceLogoutStatus } = network.actions;
