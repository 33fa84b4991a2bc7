import { CheckPopupReferralAgreement } from '@/services/api/referral';
import { tryLoad } from '@/services/session/tryLoad';
import { store } from '@/store';
import { setDeeplinkReferrall } from '@/store/general';
import { openAgreementReferral, showToast } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';

interface Question {
  /** The active one when left out. */
  account?: string;
  /** "cta" when a link asks; the user then learns, too, why there is nothing to agree to. */
  type?: 'cta';
  keyCode?: string;
}

/** Asks for the client's consent that their referral partner sees an account's data, while it is wanted. */
export const checkPopupRefferal = ({
  account = accountIdSelector(store.getState()),
  type,
  keyCode,
}: Question = {}) =>
  tryLoad(
    () => CheckPopupReferralAgreement({ account, key_code: type && keyCode }),
    ({ is_show_popup, message, agreement }) => {
      if (is_show_popup && !message) openAgreementReferral({ dataContent: agreement, type: 'cta', account });
      else if (type && message) showToast(message, 'error');
      store.dispatch(setDeeplinkReferrall(false));
    },
  );
