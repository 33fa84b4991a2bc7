import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { keyReducers } from '../keyReducers';

/** The sign-in status, and what is stored for the next sign-in. */
export interface SignInState {
  /** False at every start, until the session is resumed or a sign-in succeeds. */
  inLoginSession: boolean;
  /** The sign-in may still ask for a new password or a PIN. Kept, so that a restart doesn't skip that. */
  isSignInPending: boolean;
  /** False while the client isn't authenticated with the trading gateway. */
  metaTokenResult: boolean;
  hasPublicKey: boolean;
  hasLocalPublicKey: boolean;
  hasStoredPin: boolean;
  hasRefreshToken: boolean;
  hasBiometricSignature: boolean;
  /** The answer to the question about biometric sign-in. */
  credentialStatus: 'set' | 'skipped' | null;
  userLoginData: { rememberEmailUser: string; isAgreeToRemember: boolean };
  /** Who signed in last. Kept after the session, to detect a change of user. */
  lastUserId: string;
}

const initialState: SignInState = {
  inLoginSession: false,
  isSignInPending: false,
  metaTokenResult: true,
  hasPublicKey: false,
  hasLocalPublicKey: false,
  hasStoredPin: false,
  hasRefreshToken: false,
  hasBiometricSignature: false,
  credentialStatus: null,
  userLoginData: { rememberEmailUser: '', isAgreeToRemember: false },
  lastUserId: '',
};

const { set } = keyReducers(initialState);

export const signIn = createSlice({
  name: 'signIn',
  initialState,
  reducers: {
    setInLoginSession: (state, { payload }: PayloadAction<boolean>) => {
      state.inLoginSession = payload;
      if (payload) state.isSignInPending = false;
    },
    setSignInPending: set('isSignInPending'),
    setCheckMetaTokenResult: set('metaTokenResult'),
    setHasPublicKey: set('hasPublicKey'),
    setHasLocalPublicKey: set('hasLocalPublicKey'),
    setHasStoredPin: set('hasStoredPin'),
    setHasRefreshToken: set('hasRefreshToken'),
    setHasBiometricSignature: set('hasBiometricSignature'),
    setCredentialStatus: set('credentialStatus'),
    setUserLoginData: (state, { payload }: PayloadAction<{ email: string; checkboxValue: boolean }>) => {
      state.userLoginData = { rememberEmailUser: payload.email, isAgreeToRemember: payload.checkboxValue };
    },
    setLastUserId: set('lastUserId'),
  },
});

export const {
  setInLoginSession,
  setSignInPending,
  setCheckMetaTokenResult,
  setHasPublicKey,
  setHasLocalPublicKey,
  setHasStoredPin,
  setHasRefreshToken,
  setHasBiometricSignature,
  setCredentialStatus,
  setUserLoginData,
  setLastUserId,
} = signIn.actions;
