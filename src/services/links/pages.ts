import { CLIENT_PATH } from '@/config/settings';
import { openUrl } from '@/platform/linking/openUrl';
import { isForeignPage, isSafePage } from '@/platform/linking/webPages';
import { makeid } from '@/pure/ids';
import { calledEkycUpgrades, checkEmailVerification } from '@/services/guards';
import { jumpHandler, navigate, type ParamsFor, push, reset, type RouteName } from '@/services/navigation';
import { tradeableSymbolSelector } from '@/store/selectors';
import {
  askReferralConsent,
  callParams,
  checkPpaLinkOwner,
  openAcademyCourse,
  openBanner,
  openCallSchedule,
  openGlintaraMobilePage,
  openManualDeposit,
  openMarketMenu,
  openNewTrade,
  openNotificationTab,
  openPendingDocuments,
  openReferralByStatus,
  openRewardDetail,
  openSymbolPage,
  openWebSitePath,
  orderTab,
  personalInfoSelector,
} from './actions';
import { openCompetitionPage } from './competition';
import type { LinkParams } from './parse';
import { reactivateAccount, reactivateReferral } from './reactivation';
import {
  openForgotPassword,
  openLogin,
  openPasswordReset,
  openSettingsOn,
  openSignUp,
  signOut,
} from './signInPages';
import { later, whenLoaded, whenSignedIn } from './waiting';

type Action = (params: LinkParams) => unknown;

/** An action that needs a session: while signed out, it waits for the next sign-in. */
const deferred =
  (action: Action): Action =>
  (params) =>
    whenSignedIn(() => action(params));

const page = <Name extends RouteName>(name: Name, ...params: ParamsFor<Name>) =>
  deferred(() => navigate(name, ...params));

/** The new token shows the history again, and reloads it, when the page is open already. */
const moneyHistory = (name: 'WithDraw' | 'OverBook') =>
  deferred(() => navigate(name, { activeTabIndex: 1, screenToken: makeid(22) }));

/** Anyone can write a link, so a foreign site opens in the browser, which shows its address. */
const webPage = (parameter: string, show: (address: string) => void) =>
  deferred(({ [parameter]: address = '' }) => (isForeignPage(address) ? openUrl(address) : show(address)));

/** Every page key that a link can name. Mails, pushes and web pages use them as they stand, case included. */
export const PAGES = {
  // With or without a session
  signup: openSignUp,
  login: openLogin,
  logout: signOut,
  forgotpw: openForgotPassword,
  resetpw: openPasswordReset,
  iossettings: openSettingsOn('ios'),
  androidsettings: openSettingsOn('android'),

  // The first step at once, the rest after the sign-in
  reactivateacc: reactivateAccount,
  referral_reactivation: reactivateReferral,
  homepage_referral_dt: askReferralConsent,

  // Home and campaigns
  homepage: deferred(() => reset('Dashboard')),
  start: page('Dashboard'),
  tradingcompetition: deferred(openCompetitionPage),
  tradingchallenge: page('StaticQobWebview'),
  urlpage: webPage('url', openBanner),
  glintara: deferred(() => openBanner(`${CLIENT_PATH}/glintara`)),
  glintaramobile: deferred(openGlintaraMobilePage),
  openbrowser: deferred(openWebSitePath),

  // Markets and signals
  marketfx: deferred(openMarketMenu('1')),
  marketfav: deferred(openMarketMenu('2')),
  favorites: deferred(openMarketMenu('2')),
  watchlist: deferred(openMarketMenu('2')),
  marketindex: deferred(openMarketMenu('3')),
  marketkomoditi: deferred(openMarketMenu('4')),
  chart: deferred(openSymbolPage()),
  symboldetail: deferred(openSymbolPage(1)),
  product_signal: deferred(openSymbolPage(2)),
  calendar: deferred(openSymbolPage(5)),
  tradenew: deferred(openNewTrade),
  signal: page('SignalScreen', { activeTabIndex: 0 }),
  signalperformance: deferred(() => later(() => navigate('SignalScreen', { activeTabIndex: 1 }))),
  topvolume: page('TopVolume'),
  topmover: deferred(() =>
    whenLoaded(
      (state) => tradeableSymbolSelector(state).length > 0,
      () => navigate('TopMoverScreen'),
    ),
  ),

  // Orders
  tradelist: deferred(() => jumpHandler('Order', orderTab(0))),
  orderlist: deferred(() => jumpHandler('Order', orderTab(1))),
  tradehistory: deferred(() => jumpHandler('Order', orderTab(2))),
  trade_list: deferred(() => navigate('Order', orderTab(2))),

  // Money
  dp: page('DepositScreen', { activeTabIndex: 0 }),
  deposit_virtual_account: page('DepositScreen', { activeTabIndex: 0 }),
  dphistory: deferred(() => navigate('DepositScreen', { activeTabIndex: 1, pageToken: makeid(22) })),
  deposit_manual: deferred(openManualDeposit),
  ewallet_list: deferred(({ live_id }) => navigate('EWallet', { liveId: live_id })),
  virtual_deposit_options: deferred(({ live_id = '' }) => navigate('DepositOptions', { liveId: live_id })),
  wd: page('WithDraw'),
  wdhistory: moneyHistory('WithDraw'),
  ob: page('OverBook'),
  obhistory: moneyHistory('OverBook'),
  bankinfo: page('manageBankAccount'),

  // Accounts and their opening
  account_list: page('MyAccount'),
  rebate: page('Rebate'),
  verificationPpa: deferred(checkPpaLinkOwner),
  createLiveAccount: deferred(() =>
    whenLoaded(personalInfoSelector, () => navigate('CreateLiveAccountRevamp')),
  ),
  verify_email_page: deferred(() =>
    whenLoaded(personalInfoSelector, ({ email }) => checkEmailVerification(email, 'CreateLiveAccountRevamp')),
  ),
  upgradeform: deferred(({ account = '', account_mode }) =>
    later(() => calledEkycUpgrades({ account, account_mode })),
  ),
  pending_document: deferred(openPendingDocuments),
  callme: deferred((params) => navigate('Callme', callParams(params))),
  setSchedule: deferred(openCallSchedule),

  // Notifications and the More tab
  accountnotification: page('Notification', { activeTabIndex: 0 }),
  notification: deferred(openNotificationTab),
  account: deferred(() => jumpHandler('More')),
  settings: page('settings'),
  ubahpw: page('ChangePassword', { type: 'normal' }),
  support: deferred(({ protips }) => navigate('Help', { link: '', protips })),
  referral: deferred(openReferralByStatus),
  rewards: page('reward'),
  reward_detail: deferred(openRewardDetail),

  // News and education
  news: page('News'),
  articledetail: deferred(({ news_id = '' }) => push('NewsDetail', { id_news: news_id })),
  educationcourse: page('Academic'),
  educationtutorial: page('Academic', { activeTabIndex: 1 }),
  educationebook: page('Academic', { activeTabIndex: 2 }),
  educationevent: page('Academic', { activeTabIndex: 3 }),
  academydetail: deferred(openAcademyCourse),
  educationtutorialplay: webPage('uri', (uri) =>
    navigate('SpreadoutVideo', { url: undefined, uri: isSafePage(uri) ? uri : undefined }),
  ),
} satisfies Record<string, Action>;

export type PageKey = keyof typeof PAGES;
