import { createSlice } from '@reduxjs/toolkit';
import type { Fields } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import { keyReducers } from './keyReducers';

/** What the steps of the live-account application share. */
interface RegistrationState {
  formAttributes: FormAttribute[];
  /** The values submitted so far. */
  savedForm: Fields;
  domisiliKtpStore: number;
  /** The consent to the use of the applicant's data by a referral partner. */
  isAgreeReferral: boolean;
}

const initialState: RegistrationState = {
  formAttributes: [],
  savedForm: {},
  domisiliKtpStore: 0,
  isAgreeReferral: true,
};

const { set, merge } = keyReducers(initialState);

export const registration = createSlice({
  name: 'registration',
  initialState,
  reducers: {
    appendSavedForm: merge('savedForm'),
    setDomisiliKtpStore: set('domisiliKtpStore'),
    setAgreeReferral: set('isAgreeReferral'),
  },
});

export const { appendSavedForm, setDomisiliKtpStore, setAgreeReferral } = registration.actions;
