import { isYes } from '@/pure/forms';
import { checkEmail } from '@/services/api/auth';
import { getConfig } from '@/services/api/content';
import { getChartOneClickAgreementImprovement } from '@/services/api/markets';
import { getSiteProfile } from '@/services/api/user';
import { getSessionId } from '@/services/installation';
import type { SiteProfile } from '@/model/profile';
import { store } from '@/store';
import {
  type OneClickDisclaimer,
  setCheckEmailVerification,
  setCurrentSettings,
  setDisclaimerModel,
} from '@/store/general';
import { activeSalesCodeSelector } from '@/store/selectors';
import { setClientDetail, setContactSales, setSiteProfile } from '@/store/session';
import { tryLoad } from '@/services/request/tryLoad';

/** Loads the site profile and the one-click agreements in the background after a sign-in. */
export const prefetchUserData = () => {
  void loadSiteProfile();
  void loadDisclaimerText();
  void tryLoad(
    () => getConfig({ type: 'one_click_agreement', _content_for: 'mobile' }),
    ({ id }) => store.dispatch(setCurrentSettings({ agreement_html: id ?? '' })),
  );
  void tryLoad(
    () => getChartOneClickAgreementImprovement({ unique_id: getSessionId() }),
    (list) => {
      const list_account_oct = list.map((entry) => ({ ...entry, is_agree: isYes(entry.is_agree) }));
      store.dispatch(setCurrentSettings({ list_account_oct }));
    },
  );
};

export const loadSiteProfile = () => {
  const { sales_code, type } = activeSalesCodeSelector(store.getState())?.link_params ?? {};
  return tryLoad(() => getSiteProfile({ alias: sales_code ?? '', alias_type: type ?? '' }), storeSiteProfile);
};

export const loadDisclaimerText = () =>
  tryLoad(
    () => getConfig({ type: 'disclaimer' }),
    ({ disclaimer }) =>
      store.dispatch(
        setDisclaimerModel({ disclaimerConfig: disclaimer as OneClickDisclaimer['disclaimerConfig'] }),
      ),
  );

const storeSiteProfile = (profile: SiteProfile) => {
  const { client_sales, total_account, client_detail, info_account, is_person } = profile;
  store.dispatch(setContactSales(client_sales ?? null));
  store.dispatch(setSiteProfile(total_account ?? {}));
  store.dispatch(setClientDetail({ ...client_detail, ...info_account, is_person: !!is_person }));

  const email = client_detail?.email;
  if (!email) return;
  void tryLoad(
    () => checkEmail({ email }),
    (_data, reply) => store.dispatch(setCheckEmailVerification(reply)),
  );
};
