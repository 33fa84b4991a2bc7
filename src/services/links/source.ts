import type { ApiReply } from '@/model/api';
import { platformName } from '@/platform/device';
import { getCampaignLink, getReferralCodeWp, getSalesCodeWp } from '@/services/api/referral';
import { getSiteProfile } from '@/services/api/user';
import { settle } from '@/services/request/settle';
import { tryLoad } from '@/services/request/tryLoad';
import { sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { behindLoader } from '@/store/overlays';
import { loginSessionSelector } from '@/store/selectors';
import {
  setActiveSalesCode,
  setContactSales,
  setUserDownloadPageSource,
  setUserDownloadSourceApp,
} from '@/store/session';
import { type LinkParams, paramsWithoutKeyCodes } from './parse';

const LOOKUPS = {
  sales: (alias: string) => getSalesCodeWp({ alias }),
  referral: (alias: string) => getReferralCodeWp({ alias }),
  campaign: (campaign_link: string) => getCampaignLink({ campaign_link }),
};

const isCodeType = (type = ''): type is keyof typeof LOOKUPS => Object.hasOwn(LOOKUPS, type);

/** Looks up and stores the sales, referral or campaign code of a link, for registrations to come. */
export const proccessSalesCode = async (params: LinkParams) => {
  const type = params.type ?? params.code_type ?? '';
  if (!isCodeType(type)) return;
  const code = params.sales_code ?? '';
  const link_params = paramsWithoutKeyCodes(params);
  const session = sessionScope.current();
  const wasSignedIn = loginSessionSelector(store.getState());

  const outcome = await behindLoader(() => settle<ApiReply<object>>(() => LOOKUPS[type](code)));
  if (outcome.end === 'signedOut') return;
  if (outcome.end !== 'done') return void store.dispatch(setActiveSalesCode({ link_params }));

  const origin = type === 'campaign' ? { code_type: null } : { code_type: type, code_alias: code };
  store.dispatch(setActiveSalesCode({ ...outcome.reply.data, ...origin, link_params }));
  if (wasSignedIn)
    void session.run(() =>
      tryLoad(
        () => getSiteProfile({ alias: code, alias_type: type }),
        ({ client_sales }) => store.dispatch(setContactSales(client_sales)),
      ),
    );
};

export const proccessDloadSource = ({ dloadsource = '' }: LinkParams) => {
  const appStore = platformName === 'android' ? 'Playstore' : 'Appstore';
  store.dispatch(setUserDownloadPageSource(dloadsource));
  store.dispatch(setUserDownloadSourceApp(dloadsource ? 'Website' : appStore));
};
