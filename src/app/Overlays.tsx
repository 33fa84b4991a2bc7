import { ComponentBottomSheet } from '@/features/accounts/switcher/ComponentBottomSheet';
import { AlertBottomSheet } from '@/overlays/AlertBottomSheet';
import { DatepickerBottomSheet } from '@/overlays/DatepickerBottomSheet';
import { DemoPolicyBottomSheet } from '@/overlays/DemoPolicyBottomSheet';
import { ErrorModal } from '@/overlays/ErrorModal';
import { FreeSwapModal } from '@/overlays/FreeSwapModal';
import { ImageSourceModal } from '@/overlays/ImageSourceModal';
import { MaintenanceBottomSheet } from '@/overlays/MaintenanceBottomSheet';
import { MenuBottomSheet } from '@/overlays/MenuBottomSheet';
import { ModalProfileImage } from '@/overlays/ModalProfileImage';
import { NetworkAlertBottomSheet } from '@/overlays/NetworkAlertBottomSheet';
import { NoLiveAccountModal } from '@/overlays/NoLiveAccountModal';
import { PinBottomSheet } from '@/features/auth/pin/PinBottomSheet';
import { ScreenLoader } from '@/overlays/ScreenLoader';
import { SelectBottomSheet } from '@/overlays/SelectBottomSheet';
import { SelectHeaderBottomSheet } from '@/overlays/SelectHeaderBottomSheet';
import { SuccessModal } from '@/overlays/SuccessModal';
import { TooltipBottomSheet } from '@/overlays/TooltipBottomSheet';
import { ZoomImage } from '@/overlays/ZoomImage';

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
