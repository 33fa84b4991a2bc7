import { ComponentBottomSheet } from './accounts/ComponentBottomSheet';
import { AlertBottomSheet } from './AlertBottomSheet';
import { DatepickerBottomSheet } from './DatepickerBottomSheet';
import { DemoPolicyBottomSheet } from './DemoPolicyBottomSheet';
import { ErrorModal } from './ErrorModal';
import { FreeSwapModal } from './FreeSwapModal';
import { ImageSourceModal } from './ImageSourceModal';
import { MaintenanceBottomSheet } from './MaintenanceBottomSheet';
import { MenuBottomSheet } from './MenuBottomSheet';
import { ModalProfileImage } from './ModalProfileImage';
import { NetworkAlertBottomSheet } from './NetworkAlertBottomSheet';
import { NoLiveAccountModal } from './NoLiveAccountModal';
import { PinBottomSheet } from './PinBottomSheet';
import { ScreenLoader } from './ScreenLoader';
import { SelectBottomSheet } from './SelectBottomSheet';
import { SelectHeaderBottomSheet } from './SelectHeaderBottomSheet';
import { SuccessModal } from './SuccessModal';
import { TooltipBottomSheet } from './TooltipBottomSheet';
import { ZoomImage } from './ZoomImage';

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
    <ZoomImage />
    <ModalProfileImage />
    <SelectBottomSheet />
    <DatepickerBottomSheet />
    <MaintenanceBottomSheet />
    <FreeSwapModal />
    <ImageSourceModal />
    <ErrorModal />
    <SuccessModal />
    <NoLiveAccountModal />
    <PinBottomSheet />
    <ScreenLoader />
    <ComponentBottomSheet />
    <AlertBottomSheet />
    <SelectHeaderBottomSheet />
    <NetworkAlertBottomSheet />
    <MenuBottomSheet />
    <TooltipBottomSheet />
    <DemoPolicyBottomSheet />
  </>
);
