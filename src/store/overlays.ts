import type { ReactNode } from 'react';
import { setThemeChart } from './chart';
import * as general from './general';
import { store } from './index';

/** Turns an action creator into a function with which any code can open or close a root overlay. */
const bind =
  <Args extends unknown[]>(creator: (...args: Args) => Parameters<typeof store.dispatch>[0]) =>
  (...args: Args): void => {
    store.dispatch(creator(...args));
  };

// Messages
const dispatchToastController = bind(general.setToastController);
export const removeToastController = bind(general.resetToastController);
export const showToast = (
  message: string,
  type?: general.Toast['type'],
  duration = 3000,
  color = '',
  customItem?: () => ReactNode,
) => {
  removeToastController();
  dispatchToastController({ message, type, duration, color, customItem });
};
/** Like `bind`, but first removes a toast, which would lie above the error. Toasts about errors stay. */
const bindError: typeof bind = (creator) => {
  const open = bind(creator);
  return (...args) => {
    const { visible, type } = store.getState().generalReducer.toastController;
    if (visible && type !== 'error') removeToastController();
    open(...args);
  };
};
const covers = new Set<object>();
/** Covers the screen until the returned function is called, and longer when something else covers it too. */
export const showLoader = () => {
  const cover = {};
  covers.add(cover);
  store.dispatch(general.showScreenLoader());
  return () => {
    covers.delete(cover);
    if (!covers.size) store.dispatch(general.closeScreenLoader());
  };
};
/** Covers the screen while something runs, however it ends. */
export const behindLoader = async <Result>(run: () => Promise<Result>) => {
  const uncover = showLoader();
  try {
    return await run();
  } finally {
    uncover();
  }
};
export const openAlert = bindError(general.openAlertBottomSheet);
export const alertError = (description?: string) => openAlert({ type: 'ERROR_ALERT', description });
export const closeAlert = bind(general.closeAlertBottomSheet);
export const openNetworkAlert = bindError(general.openNetworkBottomSheet);
export const closeNetworkAlert = bind(general.closeNetworkBottomSheet);
export const openMaintenanceBottomSheetAlert = bind(general.openMaintenanceBottomSheet);
export const openErrorAlert = (message: string, extras: { title?: string; customImage?: ReactNode } = {}) =>
  bindError(general.openErrorModal)({ message, ...extras });
export const closeErrorAlert = bind(general.closeErrorModal);
export const openSuccessAlert = (message: string) => bind(general.openSuccessModal)({ message });
export const closeSuccessAlert = bind(general.closeSuccessModal);
/** @public Shows a text through `TradeAlertChips`; no screen does at present. */
export const tradeAlert = (message: string) =>
  bind(general.setAlertChip)({ visible: true, message: { message } });
export const removeAlertTrade = () => bind(general.setAlertChip)({ visible: false, message: '' });
export const dispatchTradeToastController = bind(general.setTradeToastController);
export const removeTradeToastController = bind(general.resetTradeToastController);

// Choices
export const openSelectDialog = bind(general.openSelectBottomSheet);
export const closeSelectDialog = bind(general.closeSelectBottomSheet);
export const openHeaderSelectDialog = bind(general.openHeaderBottomSheet);
export const closeHeaderSelectDialog = bind(general.closeHeaderBottomSheet);
export const openDatepicker = bind(general.openDatepickerBottomSheet);
export const closeDatepicker = bind(general.closeDatepickerBottomSheet);
export const openTimepicker = bind(general.openTimepickerBottomSheet);
export const closeTimepicker = bind(general.closeTimepickerBottomSheet);
export const openMenuDialog = bind(general.openMenuBottomSheet);
export const closeMenuDialog = bind(general.closeMenuBottomSheet);
export const openTooltip = bind(general.openTooltipBottomSheet);
export const closeTooltip = bind(general.closeTooltipBottomSheet);
export const handleOpenImagePicker = bind(general.openImageSourceModal);
export const handleCloseImagePicker = bind(general.closeImageSourceModal);

// Accounts, products and the profile
export const openAccountSlider = bind(general.openAccountBottomSheet);
export const closeAccountSlider = bind(general.closeAccountBottomSheet);
export const openSymbolSlider = bind(general.openSymbolBottomSheet);
export const closeSymbolSlider = bind(general.closeSymbolBottomSheet);
export const openProductSlider = bind(general.openProductBottomSheet);
export const closeProductSlider = bind(general.closeProductBottomSheet);
export const closeSentimentSlider = () =>
  bind(general.setSentimenBottomSheet)({ visible: false, type: null });
export const closeAdrInformation = () => bind(general.setAdrInformation)({ visible: false, type: null });
export const openPinDialog = bind(general.openPinBottomSheet);
export const closePinDialog = bind(general.closePinBottomSheet);
export const openChangeEmailPhoneModal = bind(general.openChangeEmailPhoneBottomSheet);
export const closeChangeEmailPhoneModal = bind(general.closeChangeEmailPhoneBottomSheet);
export const setChangeEmailPhoneModal = bind(general.setChangeEmailPhoneBottomSheet);
export const openAgreementReferral = bind(general.openAgreementReferralBottomSheet);
export const closeAgreementReferral = bind(general.closeAgreementReferralBottomSheet);
export const openDetailInfo = bind(general.openDetailInfoBottomSheet);
export const closeDetailInfo = bind(general.closeDetailInfoBottomSheet);

// Orders
export const openTradeDisclaimerModal = bind(general.openDisclaimerModal);
export const closeTradeDisclamerModal = bind(general.closeDisclaimerModal);

// Other
/** Closes all sheets and the loader at the end of a session, without calling their callbacks. */
export const closeRootSheets = () => {
  covers.clear();
  store.dispatch(general.closeSheets());
};
export const getCurrentPopupStatus = () => store.getState().generalReducer.videoAgreeBottomSheet.popupStatus;
export const setOverhaulSetting = bind(general.setSettingOverhaul);
export const setThemeCharting = bind(setThemeChart);
