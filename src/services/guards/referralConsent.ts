import { CONNECTION_TEXT } from '@/pure/replies';
import { CheckPopupReferralAgreement } from '@/services/api/referral';
import { submitRequest } from '@/services/request/submit';
import { tryLoad } from '@/services/request/tryLoad';
import { store } from '@/store';
import { setDeeplinkReferrall } from '@/store/general';
import { openAgreementReferral, showToast } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';

interface Question {
  /** The active one when left out. */
  account?: string;
  /** "cta" for a link: the user is then also told when there is nothing to agree to, or no reply. */
  type?: 'cta';
  keyCode?: string;
}

/** Asks for consent to share an account's data with the referral partner, if the server wants it. */
export const checkPopupRefferal = ({
  account = accountIdSelector(store.getState()),
  type,
  keyCode,
}: Question = {}) => {
  const ask = () => CheckPopupReferralAgreement({ account, key_code: type && keyCode });
  const follow = ({ is_show_popup, message, agreement }: Answer) => {
    // The user can't agree to a text that is missing.
    if (is_show_popup && !message && agreement?.agreement_body)
      openAgreementReferral({ dataContent: agreement, type: 'cta', account });
    else if (type && (message || is_show_popup)) showToast(message || CONNECTION_TEXT, 'error');
    store.dispatch(setDeeplinkReferrall(false));
  };
  return type
    ? submitRequest(ask, { loader: true, onDone: ({ data }) => data && follow(data) })
    : tryLoad(ask, follow);
};

type Answer = NonNullable<NonNullable<Awaited<ReturnType<typeof CheckPopupReferralAgreement>>>['data']>;
