import { createSlice, type PayloadAction, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { keyReducers, closed, type Sheet } from '../keyReducers';
import { setCompleteTutorial, type TourKey } from '../session';

/** The onboarding tour on screen, what it points at, and the videos offered around it. */
export interface ToursState {
  tutorial: {
    activeTutorial: TourKey | '';
    isSentiment?: boolean;
    isArd?: boolean;
    isEwallet?: boolean;
  } & Sheet;
  layoutElements: LayoutElement[];
  videoConfirmBottomSheet: { redirectVideoLogic?: () => void } & Sheet;
  /** The notice after the video offer. It is on screen while "visible". */
  videoAgreeBottomSheet: {
    popupStatus: 'hidden' | 'willshow' | 'visible' | 'shown';
    /** Not kept over a restart: the notice then only informs. */
    understandCallback?: () => void;
  };
}

/** Where a marked element of a page stands on the screen. */
export interface LayoutElement {
  key: string;
  element: Partial<Record<'fx' | 'fy' | 'width' | 'height' | 'px' | 'py', number>>;
}

const initialState: ToursState = {
  tutorial: { ...closed, activeTutorial: '' },
  layoutElements: [],
  videoConfirmBottomSheet: closed,
  videoAgreeBottomSheet: { popupStatus: 'hidden' },
};

const { merge, setTo, open, close } = keyReducers(initialState);

export const tours = createSlice({
  name: 'tours',
  initialState,
  reducers: {
    setTutorial: merge('tutorial'),
    pushLayoutElement: {
      reducer: ({ layoutElements }, { payload }: PayloadAction<LayoutElement>) => {
        const known = layoutElements.findIndex(({ key }) => key === payload.key);
        layoutElements[known < 0 ? layoutElements.length : known] = payload;
      },
      prepare: (key: string, element: LayoutElement['element'] = {}) => ({ payload: { key, element } }),
    },
    openVideoConfirmBottomSheet: open('videoConfirmBottomSheet'),
    closeVideoConfirmVideoLogic: close('videoConfirmBottomSheet'),
    openVideoAgreeBottomSheet: (state, { payload }: PayloadAction<{ understandCallback?: () => void }>) => {
      state.videoAgreeBottomSheet = { ...payload, popupStatus: 'visible' };
    },
    markOpenVideoAgreeBottomSheet: setTo('videoAgreeBottomSheet', { popupStatus: 'shown' }),
    markWillShowVideoAgreeBottomSheet: setTo('videoAgreeBottomSheet', { popupStatus: 'willshow' }),
  },
});

const { setTutorial } = tours.actions;

export const {
  pushLayoutElement,
  openVideoConfirmBottomSheet,
  closeVideoConfirmVideoLogic,
  openVideoAgreeBottomSheet,
  markOpenVideoAgreeBottomSheet,
  markWillShowVideoAgreeBottomSheet,
} = tours.actions;

const setActiveTutorial = (activeTutorial: TourKey | '' = '', variant?: 'sentiment' | 'ard' | 'e-wallet') =>
  setTutorial({
    activeTutorial,
    isSentiment: variant === 'sentiment',
    isArd: variant === 'ard',
    isEwallet: variant === 'e-wallet',
  });

type Thunk = ThunkAction<void, { generalReducer: ToursState }, unknown, UnknownAction>;

export const openTutorialScreen =
  (tour: TourKey, isSentiment = false, isEwallet = false, isArd = false): Thunk =>
  (dispatch) => {
    const variant = isEwallet ? 'e-wallet' : isSentiment ? 'sentiment' : isArd ? 'ard' : undefined;
    dispatch(setActiveTutorial(tour, variant));
    dispatch(setTutorial({ visible: true }));
  };

/** A tour that was left early counts as finished too. */
export const closeTutorialScreen = (): Thunk => (dispatch, getState) => {
  const { activeTutorial } = getState().generalReducer.tutorial;
  dispatch(setTutorial({ visible: false }));
  if (activeTutorial) dispatch(setCompleteTutorial(activeTutorial));
  dispatch(setActiveTutorial());
};

/** For a tour whose page has been left: it comes again on the next visit. */
export const abandonTutorialScreen = (): Thunk => (dispatch) => {
  dispatch(setTutorial({ visible: false }));
  dispatch(setActiveTutorial());
};
