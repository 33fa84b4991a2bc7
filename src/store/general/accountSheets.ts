import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { keyReducers, closed, type Sheet } from '../keyReducers';

/** Sheets about the client's accounts, profile and sign-in. */
export interface AccountSheetsState {
  accountBottomSheet: Sheet;
  modalProfile: Sheet;
  closeNoLiveAccountModal: Sheet;
  freeSwapModal: { type: string; message: string } & Sheet;
  /** `packLogic` runs after the agreement pages. */
  ppaAgreementBottomSheet: { packLogic?: () => void } & Sheet;
  referralBottomSheet: ReferralConsent & Sheet;
  detailInfo: { data?: { title?: string; description?: string } } & Sheet;
  /**
   * `type` is "setting" when the settings page opens the sheet. `finish` is the step that waits for the
   * user's answer. It resolves to false if the server refused it and the user has been told why.
   */
  pinBottomSheet: { type?: 'setting'; finish?: () => Promise<unknown> } & Sheet;
  changeEmailPhoneBottomSheet: ChangeData & Sheet;
}

export interface ReferralConsent {
  type?: 'on' | 'off' | 'cta';
  dataContent?: { agreement_header?: string; agreement_body?: string };
  account?: string | number;
  onPress?: () => void;
  submitting?: boolean;
}

type ChangeStep = 'firstInputPassword' | 'lastInputPassword' | 'otpVerification' | 'verificationViaEmail';

export interface ChangeData {
  flow: 'email' | 'phone';
  step: ChangeStep | '';
  /** The change request. */
  id: string | number;
  /** The new address or number. */
  newData: string;
}

const initialState: AccountSheetsState = {
  accountBottomSheet: closed,
  modalProfile: closed,
  closeNoLiveAccountModal: closed,
  freeSwapModal: { ...closed, type: '', message: '' },
  ppaAgreementBottomSheet: closed,
  referralBottomSheet: closed,
  detailInfo: closed,
  pinBottomSheet: closed,
  changeEmailPhoneBottomSheet: { ...closed, flow: 'email', step: 'firstInputPassword', id: '', newData: '' },
};

const { merge, open, close } = keyReducers(initialState);

export const accountSheets = createSlice({
  name: 'accountSheets',
  initialState,
  reducers: {
    openAccountBottomSheet: open('accountBottomSheet'),
    closeAccountBottomSheet: close('accountBottomSheet'),
    setModalProfile: merge('modalProfile'),
    setNoLiveAccountModal: merge('closeNoLiveAccountModal'),
    setFreeSwapModal: merge('freeSwapModal'),
    setPpaAgreementBottomSheet: merge('ppaAgreementBottomSheet'),
    openAgreementReferralBottomSheet: open('referralBottomSheet'),
    closeAgreementReferralBottomSheet: close('referralBottomSheet'),
    openDetailInfoBottomSheet: open('detailInfo'),
    closeDetailInfoBottomSheet: close('detailInfo'),
    openPinBottomSheet: open('pinBottomSheet'),
    closePinBottomSheet: close('pinBottomSheet'),
    /** Without a `step` the sheet goes on where it was left. */
    openChangeEmailPhoneBottomSheet: (
      { changeEmailPhoneBottomSheet: sheet },
      { payload }: PayloadAction<Pick<ChangeData, 'flow'> & Partial<Pick<ChangeData, 'step'>>>,
    ) => {
      Object.assign(sheet, { visible: true, flow: payload.flow, step: payload.step || sheet.step });
    },
    setChangeEmailPhoneBottomSheet: (
      { changeEmailPhoneBottomSheet: sheet },
      { payload: { step, newData = '' } }: PayloadAction<{ step: ChangeStep; newData?: string }>,
    ) => {
      Object.assign(sheet, { step, newData });
    },
    closeChangeEmailPhoneBottomSheet: (
      { changeEmailPhoneBottomSheet: sheet },
      {
        payload: { id = '', step = '' } = {},
      }: PayloadAction<Partial<Pick<ChangeData, 'id' | 'step'>> | undefined>,
    ) => {
      Object.assign(sheet, { visible: false, id, step });
    },
  },
});

export const {
  openAccountBottomSheet,
  closeAccountBottomSheet,
  setModalProfile,
  setNoLiveAccountModal,
  setFreeSwapModal,
  setPpaAgreementBottomSheet,
  openAgreementReferralBottomSheet,
  closeAgreementReferralBottomSheet,
  openDetailInfoBottomSheet,
  closeDetailInfoBottomSheet,
  openPinBottomSheet,
  closePinBottomSheet,
  openChangeEmailPhoneBottomSheet,
  setChangeEmailPhoneBottomSheet,
  closeChangeEmailPhoneBottomSheet,
} = accountSheets.actions;
