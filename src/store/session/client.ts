import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AccountEntry, ActiveAccount, User } from '@/model/account';
import type { ApiReply, Fields } from '@/model/api';
import { makeid } from '@/pure/ids';
import { changesOf } from '../changes';

/** Who is signed in, and with which trading account. */
export interface ClientState {
  user: User | null;
  /** The registration in progress. */
  temporaryUser: { name: string; email: string; phone: string; token?: string; access_token?: string };
  activeAccount: ActiveAccount;
  /** The login that the last account switch chose: figures of any other are out of date. */
  idAccountChanger: { id?: string };
  siteProfile: { total_active?: number; total_position_finance_waiting?: number } & Fields;
  clientDetail: Fields;
  contactSales: ({ sales_name?: string; phone?: string; email?: string } & Fields) | null;
  upgradeStatus: unknown;
  /** The reply of the live-account list. */
  listAccountData: ApiReply<Fields[]> | null;
  refreshAccountDataLoading: boolean;
  /** Renewed to make the account screens load their lists again. */
  refreshNotifToken: string;
}

const NO_FIGURES = {
  id: '',
  balance: '',
  equity: '',
  server: '',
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
  activeAccount: { ...NO_FIGURES, usergroup: '', is_demo_account: false, live_id: '' },
  idAccountChanger: {},
  siteProfile: {},
  clientDetail: {},
  contactSales: null,
  upgradeStatus: null,
  listAccountData: null,
  refreshAccountDataLoading: false,
  refreshNotifToken: '',
};

const { set, merge, fix } = changesOf(initialState);

export const client = createSlice({
  name: 'client',
  initialState,
  reducers: {
    setUser: set('user'),
    setTemporaryUser: set('temporaryUser'),
    resetTemporaryUser: fix('temporaryUser', initialState.temporaryUser),
    setCurrentActiveAccount: merge('activeAccount'),
    setIdAccountChanger: merge('idAccountChanger'),
    setSiteProfile: set('siteProfile'),
    setClientDetail: set('clientDetail'),
    setContactSales: set('contactSales'),
    setUpgradeStatus: set('upgradeStatus'),
    setListAccountData: set('listAccountData'),
    setRefreshAccountDataLoading: set('refreshAccountDataLoading'),
    setRefreshNotifToken: {
      reducer: set('refreshNotifToken'),
      prepare: () => ({ payload: makeid(22) }),
    },
    resetAuthState: (state) => {
      state.user = null;
      state.temporaryUser = initialState.temporaryUser;
      state.activeAccount = NO_FIGURES;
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
  setIdAccountChanger,
  setSiteProfile,
  setClientDetail,
  setContactSales,
  setUpgradeStatus,
  setListAccountData,
  setRefreshAccountDataLoading,
  setRefreshNotifToken,
  resetAuthState,
  setPersonalInfo,
  setAccountLists,
} = client.actions;
