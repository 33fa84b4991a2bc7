import { PpaBottomSheet } from '@/features/accounts/ppa/PpaBottomSheet';
import { ComponentBottomSheet } from '@/features/accounts/switcher/ComponentBottomSheet';
import { SymbolBottomSheet } from '@/features/markets/SymbolBottomSheet';
import { ChangeEmailPhoneBottomSheet } from '@/features/more/profile/ChangeEmailPhoneBottomSheet';
import { AgreementReferralBottomSheet } from '@/features/referral/consent/AgreementReferralBottomSheet';
import { TutorialScreen } from '@/features/tours/TutorialScreen';
import { VideoAgreeBottomSheet, VideoConfirmBottomSheet } from '@/features/tours/VideoPrompts';
import { DisclaimerModal } from '@/features/trade/overlays/DisclaimerModal';
import { OpenOrderList } from '@/features/trade/overlays/OpenOrderList';
import { PendingOrderModal } from '@/features/trade/overlays/PendingOrderModal';
import { TradeAlertChips } from '@/features/trade/overlays/TradeAlertChips';
import { DatepickerBottomSheet } from '@/overlays/DatepickerBottomSheet';
import { DemoPolicyBottomSheet } from '@/features/accounts/notices/DemoPolicyBottomSheet';
import { FreeSwapModal } from '@/features/accounts/notices/FreeSwapModal';
import { ImageSourceModal } from '@/overlays/ImageSourceModal';
import { MenuBottomSheet } from '@/overlays/MenuBottomSheet';
import { ModalProfileImage } from '@/overlays/ModalProfileImage';
import { NoLiveAccountModal } from '@/features/accounts/notices/NoLiveAccountModal';
import { SelectHeaderBottomSheet } from '@/overlays/SelectHeaderBottomSheet';
import { TooltipBottomSheet } from '@/overlays/TooltipBottomSheet';
import { ZoomImage } from '@/overlays/ZoomImage';

/** The root overlays that nothing opens before the sign-in. */
export const SignedInOverlays = () => (
  <>
    {/* General */}
    <ZoomImage />
    <DatepickerBottomSheet />
    <ImageSourceModal />
    <SelectHeaderBottomSheet />
    <MenuBottomSheet />
    <TooltipBottomSheet />

    {/* Tours */}
    <TutorialScreen />
    <VideoConfirmBottomSheet />
    <VideoAgreeBottomSheet />

    {/* Markets */}
    <SymbolBottomSheet />

    {/* Trading */}
    <PendingOrderModal />
    <OpenOrderList />
    <TradeAlertChips />
    <DisclaimerModal />

    {/* Accounts */}
    <ComponentBottomSheet />
    <PpaBottomSheet />
    <FreeSwapModal />
    <NoLiveAccountModal />
    <DemoPolicyBottomSheet />

    {/* Referral */}
    <AgreementReferralBottomSheet />

    {/* Profile */}
    <ModalProfileImage />
    <ChangeEmailPhoneBottomSheet />
  </>
);
