import { ANALYTIC, trackEvent, trackMixpanelPage } from '@/services/analytics';
import { store, useAppSelector } from '@/store';
import {
  closeVideoConfirmVideoLogic,
  markOpenVideoAgreeBottomSheet,
  markWillShowVideoAgreeBottomSheet,
  setViewSignupVideo,
} from '@/store/general';
import { getCurrentPopupStatus } from '@/store/overlays';
import { loginSessionSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';

/** Only their buttons close these sheets. */
const stayOpen = () => {};

const watchVideo = () => {
  const { redirectVideoLogic } = store.getState().generalReducer.videoConfirmBottomSheet;
  store.dispatch(closeVideoConfirmVideoLogic());
  if (redirectVideoLogic) {
    trackMixpanelPage('Postlogin Video');
    redirectVideoLogic();
  }
  trackEvent(ANALYTIC.introvidYes);
};

const declineVideo = () => {
  store.dispatch(closeVideoConfirmVideoLogic());
  if (getCurrentPopupStatus() === 'hidden') store.dispatch(markWillShowVideoAgreeBottomSheet());
  store.dispatch(setViewSignupVideo());
  trackEvent(ANALYTIC.introvidNo);
};

const OFFER = 'Sudah tahu cara pakai trading signal?';

/** Offers the tutorial video. */
export const VideoConfirmBottomSheet = () => {
  const visible = useAppSelector((state) => state.generalReducer.videoConfirmBottomSheet.visible);
  return (
    <Sheet visible={visible} name={OFFER} lockBackdrop onClose={stayOpen}>
      <Message
        picture={{ name: 'videoPlayer', height: 100 }}
        title={OFFER}
        text="Yuk, tonton tutorial singkat cara trading dengan mudah di aplikasi QIVA."
      >
        <Button label="Oke, saya mau lihat caranya" onPress={watchVideo} />
        <VariantButton noGradient label="Tidak perlu. Saya sudah paham." onPress={declineVideo} />
      </Message>
    </Sheet>
  );
};

const acknowledge = () => {
  const { understandCallback } = store.getState().generalReducer.videoAgreeBottomSheet;
  store.dispatch(markOpenVideoAgreeBottomSheet());
  understandCallback?.();
};

/** Tells users who declined the video where to find it. Until confirmed, it shows again after a restart. */
export const VideoAgreeBottomSheet = () => {
  const isOpen = useAppSelector(
    (state) =>
      state.generalReducer.videoAgreeBottomSheet.popupStatus === 'visible' && loginSessionSelector(state),
  );
  return (
    <Sheet visible={isOpen} name="Keren!" lockBackdrop onClose={stayOpen}>
      <Message
        picture={{ name: 'mascotWithLaptop' }}
        title={'Keren!\nKamu sudah bisa trading 👏'}
        text="Just in case kamu mau tonton video tutorial cara trading di QIVA, silakan akses menu Lainnya pada bagian pengaturan, lalu pilih Reset Tur Aplikasi."
      >
        <Button label="Mengerti" onPress={acknowledge} />
      </Message>
    </Sheet>
  );
};
