import { createSlice } from '@reduxjs/toolkit';
import { keyReducers } from './keyReducers';

/** What the steps of the live-account application share. */
interface RegistrationState {
  domisiliKtpStore: number;
  /** The consent to the use of the applicant's data by a referral partner. */
  isAgreeReferral: boolean;
}

const initialState: RegistrationState = {
  domisiliKtpStore: 0,
  isAgreeReferral: true,
};

const { set } = keyReducers(initialState);

export const registration = createSlice({
  name: 'registration',
  initialState,
  reducers: {
    setDomisiliKtpStore: set('domisiliKtpStore'),
    setAgreeReferral: set('isAgreeReferral'),
  },
});

export const { setDomisiliKtpStore, setAgreeReferral } = registration.actions;
