import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { keyReducers } from '../keyReducers';

/** One-time flags, permissions and the installation's ids. */
export interface FlowState {
  viewPrelogin: boolean;
  viewSignupVideo: boolean;
  watchSignupVideoFirstTime: boolean;
  initialEventTracked: boolean;
  notifPermissionAllowed: boolean;
  /** The platform's answer to the request for push permission. */
  pushNotifStatus: string | null;
  firstTutorHome: boolean;
  isDemoPolicyInvalid: boolean;
  /** A referral link waits for its consent check. */
  deeplinkReferral: boolean;
  is_reactivation_referral: { isReactivation: boolean; visible?: boolean };
  /** When the app last asked for a review. */
  reviewTimes: { review_date: string };
  /** The id of this installation, made at its first start. */
  appSessionId: string;
  appInstanceId: { appInstanceID?: string } | null;
  /** The script update that runs in the background. */
  codepushStatus: {
    backgroundStatus: number | null;
    backgroundPercentage: { receivedBytes?: number; totalBytes?: number };
  };
}

const initialState: FlowState = {
  viewPrelogin: false,
  viewSignupVideo: false,
  watchSignupVideoFirstTime: true,
  initialEventTracked: false,
  notifPermissionAllowed: false,
  pushNotifStatus: null,
  firstTutorHome: false,
  isDemoPolicyInvalid: false,
  deeplinkReferral: false,
  is_reactivation_referral: { isReactivation: false },
  reviewTimes: { review_date: '' },
  appSessionId: '',
  appInstanceId: null,
  codepushStatus: { backgroundStatus: null, backgroundPercentage: {} },
};

const { set, merge, setTo } = keyReducers(initialState);

export const flow = createSlice({
  name: 'flow',
  initialState,
  reducers: {
    setViewPrelogin: setTo('viewPrelogin', true),
    setViewSignupVideo: setTo('viewSignupVideo', true),
    resetViewSignupVideo: setTo('viewSignupVideo', false),
    turnOffWatchVideoFirstTime: setTo('watchSignupVideoFirstTime', false),
    setInitialEventTracked: setTo('initialEventTracked', true),
    setNotifPermissionAllowed: set('notifPermissionAllowed'),
    setPushNotifStatus: set('pushNotifStatus'),
    setFirstTutor: set('firstTutorHome'),
    setDemoInvalidPolicy: set('isDemoPolicyInvalid'),
    setDeeplinkReferrall: set('deeplinkReferral'),
    setIsActivationReferral: merge('is_reactivation_referral'),
    setReviewTimes: {
      reducer: set('reviewTimes'),
      prepare: () => ({ payload: { review_date: new Date().toISOString() } }),
    },
    setAppSessionId: set('appSessionId'),
    setAppInstanceId: merge('appInstanceId'),
    setCodepushBackgroundStatus: (state, { payload }: PayloadAction<number | null>) => {
      state.codepushStatus.backgroundStatus = payload;
    },
    setCodepushBackgroundProgress: (
      state,
      { payload }: PayloadAction<FlowState['codepushStatus']['backgroundPercentage']>,
    ) => {
      state.codepushStatus.backgroundPercentage = payload;
    },
  },
});

export const {
  setViewPrelogin,
  setViewSignupVideo,
  resetViewSignupVideo,
  turnOffWatchVideoFirstTime,
  setInitialEventTracked,
  setNotifPermissionAllowed,
  setPushNotifStatus,
  setFirstTutor,
  setDemoInvalidPolicy,
  setDeeplinkReferrall,
  setIsActivationReferral,
  setReviewTimes,
  setAppSessionId,
  setAppInstanceId,
  setCodepushBackgroundStatus,
  setCodepushBackgroundProgress,
} = flow.actions;
