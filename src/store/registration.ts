import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Fields } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import type { AccountReview } from '@/model/registration';
import { keyReducers } from './keyReducers';

/** What the steps of the live-account application share. */
interface RegistrationState {
  formAttributes: FormAttribute[];
  /** All that the server holds of the application, for the pages that review it. */
  profileSummaryAttributes: AccountReview;
  /** The values submitted so far. */
  savedForm: Fields;
  submissionDetail: Fields;
  createdData: Fields;
  accountPreparation: Fields | null;
  agreements: Fields[];
  /** Agreements collected one by one. */
  agreementsList: unknown[];
  readAgainAgreements: boolean;
  domisiliKtpStore: number;
  /** The consent to the use of the applicant's data by a referral partner. */
  isAgreeReferral: boolean;
}

const initialState: RegistrationState = {
  formAttributes: [],
  profileSummaryAttributes: {},
  savedForm: {},
  submissionDetail: {},
  createdData: {},
  accountPreparation: null,
  agreements: [],
  agreementsList: [],
  readAgainAgreements: false,
  domisiliKtpStore: 0,
  isAgreeReferral: true,
};

const { set, merge, fix } = keyReducers(initialState);

export const registration = createSlice({
  name: 'registration',
  initialState,
  reducers: {
    setFormAttributes: set('formAttributes'),
    setProfileSummaryAttributes: set('profileSummaryAttributes'),
    appendSavedForm: merge('savedForm'),
    setSubmissionDetail: set('submissionDetail'),
    setCreatedData: set('createdData'),
    setAccountPreparation: set('accountPreparation'),
    setAgreements: set('agreements'),
    setAgreementsList: ({ agreementsList }, { payload }: PayloadAction<unknown>) => {
      agreementsList.push(payload);
    },
    clearAgreementsList: fix('agreementsList', []),
    setReadAgainAgreements: fix('readAgainAgreements', true),
    setDisableReadAgainAgreements: fix('readAgainAgreements', false),
    setDomisiliKtpStore: set('domisiliKtpStore'),
    setAgreeReferral: set('isAgreeReferral'),
  },
});

export const {
  setFormAttributes,
  setProfileSummaryAttributes,
  appendSavedForm,
  setSubmissionDetail,
  setCreatedData,
  setAccountPreparation,
  setAgreements,
  setAgreementsList,
  clearAgreementsList,
  setReadAgainAgreements,
  setDisableReadAgainAgreements,
  setDomisiliKtpStore,
  setAgreeReferral,
} = registration.actions;
