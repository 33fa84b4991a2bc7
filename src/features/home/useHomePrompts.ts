import { useEffect, useState } from 'react';
import { wait } from '@/platform/wait';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getStatusToken } from '@/services/api/auth';
import { useDidUpdateEffect, useOnFocus } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { reset } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { checkPermission } from '@/services/push';
import { userAuthorize } from '@/services/session';
import { tryLoad } from '@/services/request/tryLoad';
import { store, useAppSelector } from '@/store';
import { openTutorialScreen, openVideoAgreeBottomSheet, setDemoInvalidPolicy } from '@/store/general';
import { getCurrentPopupStatus, showToast } from '@/store/overlays';
import { accountIdSelector, userSelector } from '@/store/selectors';
import { hasDoneTutorial } from '@/ui/tours';
import { handleCheckPopUp } from './loads';

const CONSENT_DELAY_MS = 1000;
/** The longest that Home hides sections for the tour while the permission questions before it are open. */
const PATIENCE_MS = 5000;

const resumeWithNewPin = async () => {
  if ((await userAuthorize({ mode: 'registerDashboard' })) === 'done') showToast('Berhasil Membuat Pin');
};

/** A reply that comes after the user has left Home opens nothing: the next visit to Home asks again. */
const checkPinStatus = (isHere: () => boolean) =>
  tryLoad(getStatusToken, ({ is_force_set_pin }) => {
    trackScreenView(tracks.home);
    trackMixpanelPage('Home');
    if (is_force_set_pin && isHere())
      reset('pinRegistration', {
        origin: 'Home',
        mode: 'FORCE_UPDATE_PIN',
        pinSetCallback: resumeWithNewPin,
      });
  });

const checkPolicy = () => {
  if (userSelector(store.getState()).is_show_agreement_privacy_policy)
    store.dispatch(setDemoInvalidPolicy(true));
};

/** The prompts that the server can require on Home: a new PIN, new terms, the referral consent. */
export const useHomePrompts = () => {
  const page = usePage();
  const user = useAppSelector(userSelector);
  const account = useAppSelector(accountIdSelector);

  useOnFocus((isReturn) => {
    void checkPinStatus(() => isInFront(page));
    if (isReturn) handleCheckPopUp();
    checkPolicy();
  });
  useEffect(() => {
    // A referral link asks for the consent itself.
    if (store.getState().generalReducer.deeplinkReferral) return undefined;
    const timer = setTimeout(handleCheckPopUp, CONSENT_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  useDidUpdateEffect(() => {
    if (isInFront(page)) handleCheckPopUp();
  }, [account]);
  useDidUpdateEffect(() => {
    if (isInFront(page)) checkPolicy();
  }, [user]);
};

/** Starts the Home tour when it is due. True while it shows, and for up to `PATIENCE_MS` before. */
export const useHomeTour = () => {
  const [isAwaited, setAwaited] = useState(false);
  const isShown = useAppSelector((state) => state.generalReducer.tutorial.activeTutorial === 'HOME_TUTORIAL');
  const noticeStatus = useAppSelector((state) => state.generalReducer.videoAgreeBottomSheet.popupStatus);
  if (isAwaited && isShown) setAwaited(false);

  useOnFocus((isReturn) => {
    const { firstTutorHome } = store.getState().generalReducer;
    const isDue = !hasDoneTutorial('HOME_TUTORIAL') && getCurrentPopupStatus() === 'shown' && !firstTutorHome;
    if (isReturn && isDue) store.dispatch(openTutorialScreen('HOME_TUTORIAL'));
  });
  useDidUpdateEffect(() => {
    if (noticeStatus !== 'willshow') return;
    const understandCallback = async () => {
      setAwaited(true);
      // In a browser the user can leave the question about notifications open for good.
      await Promise.race([checkPermission(), wait(PATIENCE_MS)]);
      setAwaited(false);
    };
    store.dispatch(openVideoAgreeBottomSheet({ understandCallback }));
  }, [noticeStatus]);

  return isAwaited || isShown;
};
