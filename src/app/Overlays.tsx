import { AlertBottomSheet } from '@/overlays/AlertBottomSheet';
import { ErrorModal } from '@/overlays/ErrorModal';
import { MaintenanceBottomSheet } from '@/overlays/MaintenanceBottomSheet';
import { NetworkAlertBottomSheet } from '@/overlays/NetworkAlertBottomSheet';
import { PinBottomSheet } from '@/features/auth/pin/PinBottomSheet';
import { ScreenLoader } from '@/overlays/ScreenLoader';
import { SelectBottomSheet } from '@/overlays/SelectBottomSheet';
import { SuccessModal } from '@/overlays/SuccessModal';
import { useSignedIn } from './loadSignedIn';

/** The root overlays, mounted once. Each selects its own part of the state; the newest is on top. */
export const Overlays = () => (
  <>
    <SelectBottomSheet />
    <MaintenanceBottomSheet />
    <ErrorModal />
    <SuccessModal />
    <PinBottomSheet />
    <ScreenLoader />
    <AlertBottomSheet />
    <NetworkAlertBottomSheet />
    <LazyOverlays />
  </>
);

const LazyOverlays = () => {
  const signedIn = useSignedIn();
  return signedIn && <signedIn.SignedInOverlays />;
};
