import { CLIENT_PATH } from '@/config/settings';
import type { ApiReply } from '@/model/api';
import type { TradeableItem } from '@/model/market';
import { openUrl } from '@/platform/linking/openUrl';
import { makeid } from '@/pure/ids';
import { seal } from '@/pure/sealed';
import { newAcademySearch } from '@/services/api/content';
import { eKycCallmeAttributes } from '@/services/api/documents';
import { getDetailNotifDesc } from '@/services/api/notifications';
import { getProgramReferral } from '@/services/api/referral';
import { getRewardItem, getRewardMyPoints } from '@/services/api/rewards';
import { getDashboardInitialData } from '@/services/api/user';
import { checkPopupRefferal, openReferralPage } from '@/services/guards';
import { NO_APPOINTMENT } from '@/services/guards/applications';
import { jumpHandler, navigate, type ParamsOf, replace, reset } from '@/services/navigation';
import { submitRequest } from '@/services/request/submit';
import { getAccessTokenObj, handleLogout } from '@/services/session';
import { store } from '@/store';
import { setDeeplinkReferrall, setPpaAgreementBottomSheet } from '@/store/general';
import { productParams } from '@/store/productFinder';
import { showToast } from '@/store/overlays';
import type { RootState } from '@/store/root';
import { activeAccountSelector, tradeableDataSelector, userSelector } from '@/store/selectors';
import type { LinkParams } from './parse';
import { isFocused } from './signInPages';
import { later, whenLoaded, whenSignedIn } from './waiting';

export const personalInfoSelector = (state: RootState) => userSelector(state).personal_info;

/** 1 forex, 2 favourites, 3 indices, 4 commodities. */
export const openMarketMenu = (id: '1' | '2' | '3' | '4') => () =>
  later(() => jumpHandler('Market', { activeMenu: { id } }));

/** 0 open, 1 pending, 2 history. */
export const orderTab = (activeTab: 0 | 1 | 2) => ({ activeTab, refreshId: makeid(12) });

/** The link's symbols that the account can trade, or the account's first one when the link names none. */
const linkedSymbols = (list?: string) => (state: RootState) => {
  const tradeable = tradeableDataSelector(state);
  const found = list
    ? [...new Set(list.split(','))].flatMap((id) => tradeable.filter(({ symbol }) => symbol === id))
    : tradeable.slice(0, 1);
  return found.length > 0 && found;
};

const symbolParams = (item: TradeableItem) => ({
  ...productParams(item),
  directEmitter: true,
  isSignal: false,
});

export const openSymbolPage =
  (activeTabIndex?: number) =>
  ({ symbol }: LinkParams) =>
    whenLoaded(linkedSymbols(symbol), (items) => {
      const open = isFocused('symbolDetail') ? replace : navigate;
      for (const item of items) {
        const tab = activeTabIndex === undefined ? {} : { activeTabIndex, refreshId: makeid(12) };
        later(() => open('symbolDetail', { ...symbolParams(item), ...tab }));
      }
    });

export const openNewTrade = ({ symbol }: LinkParams) =>
  whenLoaded(linkedSymbols(symbol), (items) => {
    for (const item of items) navigate('symbolDetail', symbolParams(item));
  });

/** The flag keeps Home from asking for the consent too. */
export const askReferralConsent = ({ key_code }: LinkParams) => {
  store.dispatch(setDeeplinkReferrall(true));
  whenSignedIn(() => {
    reset('Dashboard');
    return checkPopupRefferal({ type: 'cta', keyCode: key_code });
  });
};

/** Reads what a page needs, and then opens it. A failure shows a notice instead. */
const ask = <Reply extends ApiReply>(
  load: () => Promise<Reply | undefined>,
  open: (data: NonNullable<Reply['data']>) => unknown,
) => submitRequest(load, { loader: true, onDone: ({ data }) => data && open(data) });

export const openReferralByStatus = () =>
  submitRequest(getProgramReferral, { loader: true, onDone: ({ data }) => openReferralPage(data) });

export const checkPpaLinkOwner = ({ email }: LinkParams) => {
  const { personal_info } = userSelector(store.getState());
  if (personal_info?.email?.toLowerCase() !== email?.toLowerCase()) return handleLogout();
  // The agreement may have been signed since the sign-in.
  return ask(
    getDashboardInitialData,
    (user) => user.regenerate_document_ppa && store.dispatch(setPpaAgreementBottomSheet({ visible: true })),
  );
};

export const openPendingDocuments = ({ id = '' }: LinkParams) =>
  ask(
    () => getDetailNotifDesc({ id }),
    (view) =>
      later(() =>
        navigate('DocumentListingNotif', {
          liveAccountType: 'upgrade',
          nationality_type_id: view.feedback_data?.nationality_type_id,
          attributesData: view,
        }),
      ),
  );

/** Always sets `header`: an open page would otherwise keep its headers, and send them to the next address. */
export const openBanner = (url = '', header?: ParamsOf<'Banner'>['header']) =>
  navigate('Banner', { url, header });

export const openGlintaraMobilePage = async () => {
  const token = (await getAccessTokenObj())?.access_token;
  if (!token) return;
  const state = store.getState();
  const metaserver = activeAccountSelector(state).server ?? '';
  const userid = String(personalInfoSelector(state)?.user_id ?? '');
  openBanner(`${CLIENT_PATH}/glintara-mobile`, seal({ token, metaserver, userid }));
};

/** Without the "/" a path could continue the host's name. */
export const openWebSitePath = ({ path = '' }: LinkParams) =>
  openUrl(`${CLIENT_PATH}/${path.replace(/^\//, '')}`);

export const openNotificationTab = ({ page_type = '' }: LinkParams) => {
  const activeTabIndex = ['account', 'transaction', 'update'].indexOf(page_type);
  if (activeTabIndex >= 0) later(() => navigate('Notification', { activeTabIndex }));
};

export const openRewardDetail = ({ product_title = '' }: LinkParams) => {
  const openWith = (myRewardPoint?: number) =>
    ask(
      () => getRewardItem({ filter_title: product_title.toLowerCase() }),
      ([item]) =>
        item
          ? navigate('RewardDetail', { detail: { product_id: item.product_id }, myRewardPoint })
          : navigate('reward'),
    );
  return ask(getRewardMyPoints, ({ total_point }) => later(() => openWith(total_point)));
};

export const openManualDeposit = ({ id_transaction }: LinkParams) =>
  later(() => {
    navigate('DepositScreen', { activeTabIndex: 1, pageToken: makeid(22) });
    navigate('manualDeposit', { idTransaction: Number(id_transaction) || '' });
  });

export const openAcademyCourse = ({ track = '', position }: LinkParams) =>
  ask(
    () => newAcademySearch({ q: track.toLowerCase() }),
    ({ course: courses }) => {
      const course = courses?.data?.[0];
      if (!course) return navigate('Academic');
      const video = Math.trunc(Number(position));
      const open = isFocused('AcademicDetail') ? replace : navigate;
      open('AcademicDetail', {
        detail: course,
        course_id: course.id,
        position: video >= 1 && video <= Number(course.total_video) ? video - 1 : 0,
      });
    },
  );

export const callParams = ({ process_id = '', live_id = '' }: LinkParams) => ({
  dataAccount: { process_id, live_id },
  sourceSchedule: 'Smart CTA Home' as const,
});

export const openCallSchedule = (params: LinkParams) => {
  const { live_id = '' } = params;
  return ask(
    () => eKycCallmeAttributes({ live_id }),
    (calls) => {
      if (!calls[live_id]?.is_allow_call_later) return showToast(NO_APPOINTMENT, 'error');
      navigate('Callme', { ...callParams(params), typeCall: 'setSchedule' });
    },
  );
};
