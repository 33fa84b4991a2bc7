import { createSlice } from '@reduxjs/toolkit';
import { keyReducers } from './keyReducers';

interface NetworkState {
  /** The HTTP status that forced the last sign-out. While it is set, no request is sent. */
  lastNetworkStatus: number | null;
  /** That sign-out has been reported to analytics. */
  lastForceLogoutStatus: boolean;
}

const initialState: NetworkState = { lastNetworkStatus: null, lastForceLogoutStatus: false };

const { set } = keyReducers(initialState);

export const network = createSlice({
  name: 'network',
  initialState,
  reducers: {
    setLastNetworkStatus: set('lastNetworkStatus'),
    setLastForceLogoutStatus: set('lastForceLogoutStatus'),
  },
});

export const { setLastNetworkStatus, setLastForceLogoutStatus } = network.actions;
