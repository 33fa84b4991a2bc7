import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ContentCard } from '@/model/messages';
import { keyReducers } from '../keyReducers';

/** The user's state for push, deep links, tours and analytics. */
export interface EngagementState {
  userLanguage: string;
  completedTutorial: TourKey[];
  notificationToken: { fcm: string; apns: string };
  trackConsent: 'disabled' | 'enabled';
  /** Where the app was installed from. */
  userDownloadSource: { pageSource: string; downloadSourceApp: string };
  /** The last opened link that carried a sales, referral or campaign code. */
  activeSalesCode: SalesCodeRecord | null;
  brazeData: { content_cards: ContentCard[]; user_tr_id: string };
  brazeProTips: { underSignal?: ContentCard[]; underBenner?: ContentCard[] };
}

interface SalesCodeRecord {
  alias?: string;
  code_type?: 'sales' | 'referral' | null;
  campaign_id?: string;
  link_params?: Partial<Record<string, string>>;
  [field: string]: unknown;
}

export type TourKey =
  | 'HOME_TUTORIAL'
  | 'CHART_TUTORIAL'
  | 'ACCOUNT_INFO_TUTORIAL'
  | 'SIGNAL_TOUR'
  | 'TOP_VOLUME_TOUR'
  | 'EDUCATION_TOUR'
  | 'TRADE_TOUR'
  | 'ORDER_TOUR'
  | 'MARKET_TOUR'
  | 'DEPOSIT_TOUR'
  | 'PRODUCT_DETAIL_TOUR'
  | 'PRODUCT_DETAIL_TOUR_SENTIMENT'
  | 'E_WALLET_TOUR'
  | 'ACCOUNT_LIST_TOUR'
  | 'REWARDS_TOUR'
  | 'PRODUCT_DETAIL_TOUR_ARD'
  | 'EDIT_CHART_TUTORIAL'
  | 'EDIT_CHART_TUTORIAL_SIGNAL';

const initialState: EngagementState = {
  userLanguage: 'en',
  completedTutorial: [],
  notificationToken: { fcm: '', apns: '' },
  trackConsent: 'disabled',
  userDownloadSource: { pageSource: '', downloadSourceApp: '' },
  activeSalesCode: null,
  brazeData: { content_cards: [], user_tr_id: '' },
  brazeProTips: {},
};

const { set, setTo } = keyReducers(initialState);

export const engagement = createSlice({
  name: 'engagement',
  initialState,
  reducers: {
    setCompleteTutorial: ({ completedTutorial }, { payload }: PayloadAction<TourKey>) => {
      if (!completedTutorial.includes(payload)) completedTutorial.push(payload);
    },
    clearCompletedTutorial: setTo('completedTutorial', []),
    setNotificationFcm: (state, { payload }: PayloadAction<string>) => {
      state.notificationToken.fcm = payload;
    },
    setNotificationApns: (state, { payload }: PayloadAction<string>) => {
      state.notificationToken.apns = payload;
    },
    setTrackConsent: set('trackConsent'),
    setUserDownloadPageSource: (state, { payload }: PayloadAction<string>) => {
      state.userDownloadSource.pageSource = payload;
    },
    setUserDownloadSourceApp: (state, { payload }: PayloadAction<string>) => {
      state.userDownloadSource.downloadSourceApp = payload;
    },
    setActiveSalesCode: set('activeSalesCode'),
    setBrazeContentCards: (state, { payload }: PayloadAction<ContentCard[]>) => {
      state.brazeData.content_cards = payload;
    },
    setUserTrId: (state, { payload }: PayloadAction<string | undefined>) => {
      state.brazeData.user_tr_id = payload ?? '';
    },
    setBrazeProTips: set('brazeProTips'),
  },
});

export const {
  setCompleteTutorial,
  clearCompletedTutorial,
  setNotificationFcm,
  setNotificationApns,
  setTrackConsent,
  setUserDownloadPageSource,
  setUserDownloadSourceApp,
  setActiveSalesCode,
  setBrazeContentCards,
  setUserTrId,
  setBrazeProTips,
} = engagement.actions;
