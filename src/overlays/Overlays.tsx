import { AlertBottomSheet } from './AlertBottomSheet';
import { ErrorModal } from './ErrorModal';
import { FreeSwapModal } from './FreeSwapModal';
import { MaintenanceBottomSheet } from './MaintenanceBottomSheet';
import { NetworkAlertBottomSheet } from './NetworkAlertBottomSheet';
import { NoLiveAccountModal } from './NoLiveAccountModal';
import { ScreenLoader } from './ScreenLoader';
import { SuccessModal } from './SuccessModal';

/**
 * Everything that can show itself over any page, mounted once. Each watches its own part of the state.
 *
 * The order: TutorialScreen, ZoomImage, ModalProfileImage, SymbolBottomSheet, SelectBottomSheet,
 * DatepickerBottomSheet, ProductBottomSheet, PendingOrderModal, OpenOrderList, MaintenanceBottomSheet,
 * VideoConfirmBottomSheet, VideoAgreeBottomSheet, TradeAlertChips, FreeSwapModal, ImageSourceModal, ErrorModal,
 * SuccessModal, NoLiveAccountModal, DisclaimerModal, ScreenLoader, ComponentBottomSheet, AlertBottomSheet,
 * SelectHeaderBottomSheet, NetworkAlertBottomSheet, MenuBottomSheet, AgreementReferralBottomSheet,
 * PpaBottomSheet, TooltipBottomSheet, DemoPolicyBottomSheet.
 */
export const Overlays = () => (
  <>
    <MaintenanceBottomSheet />
    <FreeSwapModal />
    <ErrorModal />
    <SuccessModal />
    <NoLiveAccountModal />
    <ScreenLoader />
    <AlertBottomSheet />
    <NetworkAlertBottomSheet />
  </>
);
