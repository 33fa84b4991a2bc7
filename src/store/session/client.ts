import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AccountEntry, ActiveAccount, User } from '@/model/account';
import type { LiveListEntry } from '@/model/accountList';
import type { ApiReply, Fields } from '@/model/api';
import type { SiteProfile } from '@/model/profile';
import { makeid } from '@/pure/ids';
import { keyReducers } from '../keyReducers';

/** Who is signed in, with which trading account, and what the server says of them. */
export interface ClientState {
  user: User | null;
  /** The registration in progress. */
  temporaryUser: { name: string; email: string; phone: string; token?: string; access_token?: string };
  activeAccount: ActiveAccount;
  /** How many accounts the client has. */
  siteProfile: NonNullable<SiteProfile['total_account']>;
  clientDetail: Fields;
  contactSales: SiteProfile['client_sales'] | null;
  /** Whole replies: the list of live accounts, and the count of unread notifications. */
  listAccountData: ApiReply<LiveListEntry[]> | null;
  notificationData: ApiReply<{ total_notification_unread: number | string }> | null;
  refreshAccountDataLoading: boolean;
  /** Renewed to make the account screens load their lists again. */
  refreshNotifToken: string;
}

/** An account's figures before the first poll, so that the previous account's never show under its number. */
export const UNKNOWN_FIGURES = {
  balance: '',
  equity: '',
  margin: '',
  credit: '',
  lossratio: '',
  margin_free: '',
  margin_level: '',
  profit: '',
  winratio: '',
};

const initialState: ClientState = {
  user: null,
  temporaryUser: { name: '', email: '', token: '', phone: '' },
  activeAccount: {
    ...UNKNOWN_FIGURES,
    id: '',
    server: '',
    usergroup: '',
    is_demo_account: false,
    live_id: '',
  },
  siteProfile: {},
  clientDetail: {},
  contactSales: null,
  listAccountData: null,
  notificationData: null,
  refreshAccountDataLoading: false,
  refreshNotifToken: '',
};

const { set, merge, setTo } = keyReducers(initialState);

const countUnread = (by: number) => (state: ClientState) => {
  const count = state.notificationData?.data;
  if (count)
    count.total_notification_unread = Math.max(0, (Number(count.total_notification_unread) || 0) + by);
};

export const client = createSlice({
  name: 'client',
  initialState,
  reducers: {
    setUser: set('user'),
    setTemporaryUser: set('temporaryUser'),
    resetTemporaryUser: setTo('temporaryUser', initialState.temporaryUser),
    setCurrentActiveAccount: merge('activeAccount'),
    setSiteProfile: set('siteProfile'),
    setClientDetail: set('clientDetail'),
    setContactSales: set('contactSales'),
    setListAccountData: set('listAccountData'),
    setNotificationData: set('notificationData'),
    addNotification: countUnread(1),
    substractNotification: countUnread(-1),
    setRefreshAccountDataLoading: set('refreshAccountDataLoading'),
    setRefreshNotifToken: {
      reducer: set('refreshNotifToken'),
      prepare: () => ({ payload: makeid(22) }),
    },
    setPersonalInfo: (state, { payload }: PayloadAction<User['personal_info']>) => {
      if (state.user) state.user.personal_info = payload;
    },
    setAccountLists: (
      state,
      { payload }: PayloadAction<{ live_accounts?: AccountEntry[]; demo_accounts?: AccountEntry[] }>,
    ) => {
      if (!state.user) return;
      state.user.live_accounts = payload.live_accounts;
      state.user.demo_accounts = payload.demo_accounts;
    },
  },
});

export const {
  setUser,
  setTemporaryUser,
  resetTemporaryUser,
  setCurrentActiveAccount,
  setSiteProfile,
  setClientDetail,
  setContactSales,
  setListAccountData,
  setNotificationData,
  addNotification,
  substractNotification,
  setRefreshAccountDataLoading,
  setRefreshNotifToken,
  setPersonalInfo,
  setAccountLists,
} = client.actions;
