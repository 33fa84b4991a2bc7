import type { ComponentType } from 'react';
import { ENUM_PIN } from '@/config/constants';
import type { RouteName } from '@/services/navigation';
import { ROUTES } from '@/services/navigation/routeNames';
import { lazyPage as lazy } from './lazyPage';
import { loadedSignedIn, loadSignedIn } from './loadSignedIn';
import type { routeOptions } from './routeOptions';

interface Route {
  /** Only for the pages before the sign-in. All others are listed in `signedIn/screens.ts`. */
  screen?: ReturnType<typeof lazy>;
  /** Without an entry the screen sets its own header. */
  options?: keyof typeof routeOptions;
  initialParams?: object;
}

const table = {
  // The dashboard
  Dashboard: { options: 'dashboard' },

  // Sign-in and security
  ChangePassword: {
    screen: lazy(() => import('@/features/auth/password/ChangePassword')),
    options: 'ChangePassword',
  },
  ForceUpdatePassword: {
    screen: lazy(() => import('@/features/auth/password/ForceUpdatePassword')),
    options: 'ForceUpdatePassword',
  },
  forgotPassword: {
    screen: lazy(() => import('@/features/auth/password/ForgotPassword')),
    options: 'forgotPassword',
  },
  forgotPasswordConfirmation: {
    screen: lazy(() => import('@/features/auth/password/ForgotPasswordConfirmation')),
    options: 'forgotPasswordConfirmation',
  },
  forgotPasswordPin: {
    screen: lazy(() => import('@/features/auth/pin/ForgotPasswordPin')),
    options: 'forgotPasswordPin',
  },
  forgotPin: { screen: lazy(() => import('@/features/auth/pin/ForgotPin')), options: 'forgotPin' },
  Login: { screen: lazy(() => import('@/features/auth/Login')), options: 'Login' },
  NewOtp: { screen: lazy(() => import('@/features/auth/otp/NewOtp')), options: 'newOtp' },
  otpRegistration: {
    screen: lazy(() => import('@/features/auth/otp/OtpRegistration')),
    options: 'otpRegistration',
  },
  pinConfirmation: {
    screen: lazy(() => import('@/features/auth/pin/PinConfirmation')),
    options: 'pinConfirmation',
  },
  pinOTP: { screen: lazy(() => import('@/features/auth/otp/PinOtp')), options: 'pinOtp' },
  pinRegistration: {
    screen: lazy(() => import('@/features/auth/pin/PinRegistration')),
    options: 'pinRegistration',
    initialParams: { mode: ENUM_PIN.VERIFY_PIN },
  },
  pinVerifySuccess: {
    screen: lazy(() => import('@/features/auth/pin/PinVerifySuccess')),
    options: 'pinVerifySuccess',
  },
  recomendationPin: {
    screen: lazy(() => import('@/features/auth/pin/RecomendationPin')),
    options: 'recomendationPin',
  },
  Register: { screen: lazy(() => import('@/features/auth/registration/Register')), options: 'Register' },
  signupVideoScreen: {
    screen: lazy(() => import('@/features/auth/videos/SignupVideoScreen')),
    options: 'signupVideoScreen',
  },
  staticPage: {
    screen: lazy(() => import('@/features/auth/registration/StaticPage')),
    options: 'staticPage',
  },
  Verification: { screen: lazy(() => import('@/features/auth/Verification')), options: 'Verification' },
  verifySuccess: {
    screen: lazy(() => import('@/features/auth/otp/VerifySuccess')),
    options: 'verifySuccess',
  },
  videoOnboarding: {
    screen: lazy(() => import('@/features/auth/videos/VideoOnboarding')),
    options: 'videoOnboarding',
  },

  // Markets
  SearchProduct: { options: 'SearchProduct' },
  symbolDetail: { options: 'symbolDetail' },

  // Chart
  chartScreen: { options: 'chartScreen' },
  orderDetail: { options: 'reward' },

  // Trading
  EditOrder: { options: 'Trade' },
  OrderShareProfit: { options: 'OrderShareProfit' },
  SuksesCloseOrder: { options: 'SuksesCloseOrder' },
  SuksesOpenOrder: { options: 'SuksesOpenOrder' },
  Trade: { options: 'Trade' },
  tradeScreen: { options: 'tradeScreen' },

  // Home and campaigns
  Banner: { options: 'Banner' },
  StaticQobWebview: { options: 'staticQobWebview' },
  StaticWebview: { options: 'staticWebview' },

  // Signals and top movers
  SignalScreen: { options: 'SignalScreen' },
  TopMoverScreen: { options: 'TopMoverScreen' },
  TopVolume: { options: 'TopVolume' },

  // Trading accounts
  accountDetail: { options: 'AccountData' },
  AccountSelection: { options: 'AccountSelection' },
  AfterReactiveAccount: { options: 'AfterReactiveAccount' },
  highLeverage: { options: 'HighLeverageOnboarding' },
  HighLeverageAgreement: { options: 'HighLeverageAgreement' },
  InvestorPassword: { options: 'InvestorPassword' },
  MyAccount: { options: 'MyAccount' },
  MyDocument: { options: 'MyDocument' },
  NimboVps: { options: 'NimboVPS' },
  ppaAgreement: { options: 'ppaAgreement' },
  ReactiveDemo: { options: 'ReactiveDemo' },
  Rebate: { options: 'Rebate' },
  ResetPasswordMt4: { options: 'ResetPasswordMt4' },
  ResetPasswordMt5: { options: 'ResetPasswordMt5' },
  TopupDemo: { options: 'TopupDemo' },

  // Deposits
  CreateDepositManual: { options: 'createManual' },
  DepositDetail: { options: 'DetailDeposit' },
  DepositForm: { options: 'DepositForm' },
  depositHistory: { options: 'depositHistory' },
  DepositOptions: { options: 'DepositOptions' },
  DepositScreen: { options: 'depositScreen' },
  DepositVA: { options: 'DepositVA' },
  EWallet: { options: 'EWallet' },
  eWalletConfirmation: { options: 'EWallet' },
  eWalletInput: { options: 'EWallet' },
  EWalletTopUp: { options: 'EWalletGesture' },
  eWalletWebview: { options: 'EWallet' },
  howToDeposit: { options: 'howToDeposit' },
  manualDeposit: { options: 'manualDeposit' },
  SuccessTopUpEWallet: { options: 'SuccessTopUpEWallet' },

  // Withdrawals and bank accounts
  addBankAccount: { options: 'addBankAccount' },
  manageBankAccount: { options: 'manageBankAccount' },
  OtpAddBankAccount: {
    screen: lazy(() => import('@/features/auth/otp/OtpAddBankAccount')),
    options: 'OtpAddBankAccount',
  },
  OverBook: { options: 'OverBook' },
  RiwayatBank: { options: 'RiwayatBank' },
  SuccessAddBankAccount: { options: 'SuccessAddBankAccount' },
  WithDraw: { options: 'WithDraw' },

  // Opening a live account
  claSelectDocument: { options: 'claSelectDocument' },
  CreateLiveAccountFullCdd: { options: 'CreateLiveAccountFullCdd' },
  CreateLiveAccountIntroduction: { options: 'CreateLiveAccountIntroduction' },
  CreateLiveAccountRevamp: { options: 'CreateLiveAccountRevamp' },
  EditRegisterForm: { options: 'EditRegisterForm' },
  IdentityData: { options: 'identityData' },
  RegisterDemo: { options: 'Register' },

  // Documents, agreements and verification
  Callme: { options: 'SuksesCloseOrder' },
  cameraScreen: { options: 'cameraScreen' },
  DocumentListing: {},
  DocumentListingNotif: { options: 'documentListing' },
  informationBankNotif: { options: 'informationBankNotif' },
  successPage: { options: 'SuccessPage' },
  SuksesReupload: { options: 'SuksesReupload' },

  // Notifications
  Notification: { options: 'Notification' },
  NotificationDetail: { options: 'NotificationDetail' },
  pushNotifscreen: { options: 'pushNotifScreen' },
  SettingPushNotif: { options: 'SettingPushNotif' },
  settingsPushNotif: { options: 'settingsPushNotif' },

  // Profile, settings and support
  CreateTicket: { options: 'CreateTicket' },
  DetailTiket: { options: 'DetailTicket' },
  EditProfile: { options: 'EditProfile' },
  EditProfileForm: { options: 'EditProfileForm' },
  filterTiket: { options: 'FilterTiket' },
  Help: { options: 'Help' },
  ReplyTicket: { options: 'ReplyTicket' },
  ReviewScreen: { options: 'ReviewScreen' },
  reviewTiket: { options: 'reviewTiket' },
  settings: { options: 'settings' },
  SocialMedia: { options: 'SocialMedia' },
  TiketHome: { options: 'TiketHome' },
  verifyChangeEmailSuccess: {},

  // Referral programme
  AturMarkup: { options: 'AturMarkup' },
  commissionDetail: { options: 'commissionDetail' },
  dataTransactionReferral: { options: 'dataTransactionReferral' },
  MyLeadDetail: { options: 'ReferralDetail' },
  MyLeadShareDetail: { options: 'MyLeadShareDetail' },
  newReferralDashboard: { options: 'IBDashBoard' },
  Referral: { options: 'Referral' },
  ReferralDetail: { options: 'ReferralDetail' },
  ReferralLink: { options: 'ReferralLink' },

  // Becoming a referral partner
  ProgramReferral: { options: 'programReferral' },
  ReferralAgreement: { options: 'ReferralAgreement' },
  referralDocuments: { options: 'referralDocuments' },
  ReferralStatus: { options: 'ReferralStatus' },
  RegisterReferral: { options: 'RegisterReferral' },
  RegisterReferralAgreement: { options: 'RegisterReferralAgreement' },
  SuksesUbahReferral: { options: 'SuksesUbahReferral' },

  // Rewards and events
  eventDetail: { options: 'EventDetail' },
  KonfirmasiRewards: { options: 'KonfirmasiRewards' },
  reward: { options: 'reward' },
  RewardDetail: { options: 'RewardDetail' },
  SearchReward: { options: 'SearchReward' },
  SuksesRedeem: { options: 'SuksesRedeem' },
  TukarRewards: { options: 'TukarReward' },

  // News and education
  Academic: { options: 'Academic' },
  AcademicDetail: { options: 'AcademicDetail' },
  Calendar: { options: 'Calendar' },
  EbookDetail: { options: 'EbookDetail' },
  Filter: { options: 'Filter' },
  News: { options: 'News' },
  NewsDetail: { options: 'NewsDetail' },
  SearchAcademy: { options: 'SearchAcademy' },
  SearchTutorial: { options: 'SearchTutorial' },
  SpreadoutVideo: { options: 'SpreadoutVideo' },
} satisfies Record<RouteName, Route>;

/** Every page of the app. */
export const routes: Record<RouteName, Route> = table;

/** The routes that name no screen here: the lazy file must export one for each. */
type SignedInRoute = {
  [Name in RouteName]: (typeof table)[Name] extends { screen: unknown } ? never : Name;
}[RouteName];

const signedInScreen = (name: SignedInRoute) => {
  const pick = (file?: { screens: Record<SignedInRoute, ComponentType> }) => file?.screens[name];
  return lazy(
    async () => ({ default: pick(await loadSignedIn())! }),
    () => pick(loadedSignedIn()),
  );
};

export const screens = Object.fromEntries(
  ROUTES.map((name) => [name, routes[name].screen ?? signedInScreen(name as SignedInRoute)]),
) as Record<RouteName, ReturnType<typeof lazy>>;
