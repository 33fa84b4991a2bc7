import type { TextKey } from '@/texts';

/** What is known of a page before its screen has been loaded. */
export interface RouteOptionEntry {
  /** The key of the header's title. It wins over `title`; without either the screen sets its own. */
  translateKey?: TextKey;
  title?: string;
  /** The background is dark from the start. */
  dark?: true;
  /** The page has no header, or draws its own. */
  headerShown?: false;
  /** The header has no back button. */
  backShow?: false;
  /** The page can't be swiped away. */
  gestureEnabled?: false;
  /** The page's name in screen analytics and in product analytics. `tracks` has those of tabs and steps. */
  track?: string;
  mxpTrack?: string;
}

/** Every page of the root stack. Names are case-sensitive, and links and servers use them as they stand. */
export const routeOptions = {
  // The dashboard
  Dashboard: { headerShown: false },

  // Sign-in and security
  ChangePassword: {
    translateKey: 'ChangePassword',
    track: 'Profile_Change Password',
    mxpTrack: 'Other Change Password',
  },
  ForceUpdatePassword: { backShow: false, translateKey: 'accountSecurity' },
  forgotPassword: { title: 'Lupa Password' },
  forgotPasswordConfirmation: { title: 'Reset Password', track: 'forgot_password_confirmation' },
  forgotPasswordPin: { dark: true, title: 'Lupa Password', track: 'forgot_password_pin' },
  forgotPin: { dark: true, title: 'Lupa PIN', track: 'forgot_pin' },
  Login: { dark: true, headerShown: false, track: 'Login FaceID' },
  NewOtp: { title: 'Verifikasi OTP' },
  otpRegistration: { title: 'OTP Verification', track: 'Register Demo_Verif', mxpTrack: 'Otp Verification' },
  pinConfirmation: { dark: true },
  pinOTP: { dark: true, title: 'Verifikasi OTP' },
  pinRegistration: { dark: true, headerShown: false, track: 'pin_registration' },
  pinVerifySuccess: { dark: true, headerShown: false, track: 'pin_verify_success' },
  recomendationPin: { dark: true, headerShown: false, track: 'recomendation_pin' },
  Register: { translateKey: 'registration', track: 'Register Demo' },
  signupVideoScreen: { headerShown: false, gestureEnabled: false },
  staticPage: { title: 'Static Page' },
  Verification: { translateKey: 'Verification', mxpTrack: 'Email Verification' },
  verifySuccess: { backShow: false, gestureEnabled: false, title: 'Verifikasi Berhasil' },
  videoOnboarding: { dark: true, headerShown: false },

  // Markets
  SearchProduct: { translateKey: 'SearchProduct', track: 'SearchProduct', mxpTrack: 'Market Search' },
  symbolDetail: { dark: true, headerShown: false, title: 'Product Detail' },

  // Chart
  chartScreen: { headerShown: false, title: 'Chart', track: 'Product Detail_Chart' },
  orderDetail: { translateKey: 'reward' },

  // Trading
  EditOrder: { title: 'NZDUSD' },
  OrderShareProfit: { headerShown: false },
  SuksesCloseOrder: { headerShown: false },
  SuksesOpenOrder: { headerShown: false },
  Trade: { title: 'NZDUSD' },
  tradeScreen: { title: 'TradeNow' },

  // Home and campaigns
  Banner: { track: 'Banner' },
  StaticQobWebview: { title: 'QIVA Trading Challenge' },
  StaticWebview: {},

  // Signals and top movers
  SignalScreen: { translateKey: 'qiva-signal' },
  TopMoverScreen: { title: 'Top Mover', track: 'Top Mover' },
  TopVolume: { translateKey: 'qiva-top-volume', track: 'Top Volume', mxpTrack: 'Top Volume' },

  // Trading accounts
  accountDetail: { translateKey: 'AccountData', track: 'Account Data' },
  AccountSelection: {
    backShow: false,
    translateKey: 'selectYourAcc',
    track: 'AccountSelection',
    mxpTrack: 'Account Selection',
  },
  AfterReactiveAccount: { translateKey: 'AfterReactiveAccount', track: 'AfterReactiveAccount' },
  highLeverage: { translateKey: 'highLeverage' },
  HighLeverageAgreement: { translateKey: 'HighLeverageAgreement' },
  InvestorPassword: { translateKey: 'InvestorPassword', track: 'MyAccounts_InvestorPassword' },
  MyAccount: { translateKey: 'MyAccount', track: 'MyAccounts', mxpTrack: 'Other Account List' },
  MyDocument: {
    translateKey: 'MyDocument',
    track: 'MyDocument',
    mxpTrack: 'Other Account List Document Agreement',
  },
  NimboVps: { title: 'Nimbo VPS' },
  ppaAgreement: { backShow: false, translateKey: 'perjanjian' },
  ReactiveDemo: { headerShown: false, track: 'ReactiveDemo' },
  Rebate: { translateKey: 'Rebate', track: 'Rebate' },
  ResetPasswordMt4: { translateKey: 'MT4', track: 'MyAccounts_ChangeMT4Pass' },
  ResetPasswordMt5: { translateKey: 'MT5', track: 'MyAccounts_ChangeMT5Pass' },
  TopupDemo: { translateKey: 'UbahDemoBalance', track: 'TopupDemo', mxpTrack: 'Change Demo Balance' },

  // Deposits
  CreateDepositManual: { translateKey: 'deposit', track: 'createManual' },
  DepositDetail: { translateKey: 'Deposit', track: 'DepositDetail' },
  DepositForm: { translateKey: 'deposit' },
  depositHistory: { title: 'Riwayat Deposit', track: 'Deposit_History', mxpTrack: 'Deposit Create' },
  DepositOptions: { translateKey: 'deposit', track: 'DepositOptions', mxpTrack: 'Deposit Create VA' },
  DepositScreen: { translateKey: 'deposit' },
  DepositVA: { translateKey: 'deposit', track: 'DepositVA' },
  EWallet: { translateKey: 'ewallet', track: 'EWallet' },
  eWalletConfirmation: { translateKey: 'ewallet', track: 'EWallet' },
  eWalletInput: { translateKey: 'ewallet', track: 'EWallet' },
  EWalletTopUp: { gestureEnabled: false, translateKey: 'ewallet', track: 'EWallet' },
  eWalletWebview: { translateKey: 'ewallet', track: 'EWallet' },
  howToDeposit: { translateKey: 'how2deposit', track: 'Deposit_How to Deposit' },
  manualDeposit: {
    translateKey: 'depositDetail',
    track: 'manualDeposit',
    mxpTrack: 'Deposit Create Manual Request',
  },
  SuccessTopUpEWallet: { headerShown: false, gestureEnabled: false },

  // Withdrawals and bank accounts
  addBankAccount: {
    translateKey: 'addBankAccount',
    track: 'ManageBankAccount_Add',
    mxpTrack: 'Other Bank Info Add',
  },
  manageBankAccount: {
    translateKey: 'manageBankAccount',
    track: 'ManageBankAccount',
    mxpTrack: 'Other Bank Info',
  },
  OtpAddBankAccount: { translateKey: 'addBankAccount', track: 'ManageBankAccount_ADD_OTP' },
  OverBook: { translateKey: 'Overbook' },
  RiwayatBank: { translateKey: 'RiwayatBank', track: 'RiwayatBank', mxpTrack: 'Other Bank Info History' },
  SuccessAddBankAccount: { translateKey: 'addBankAccount', track: 'ManageBankAccount_ADD_Success' },
  WithDraw: { translateKey: 'Tarik Dana' },

  // Opening a live account
  claSelectDocument: { translateKey: 'createLiveAccount2' },
  CreateLiveAccountFullCdd: { translateKey: 'createLiveAccount2' },
  CreateLiveAccountIntroduction: {
    translateKey: 'createLiveAccount2',
    track: 'Create Live 1 - Choose Product',
    mxpTrack: 'Create Live Start',
  },
  CreateLiveAccountRevamp: {},
  EditRegisterForm: { title: 'Edit Tinjauan' },
  IdentityData: { title: 'Data Identitas' },
  RegisterDemo: { translateKey: 'registration', track: 'Register Demo' },

  // Documents, agreements and verification
  Callme: { headerShown: false },
  cameraScreen: { translateKey: 'selfie' },
  DocumentListing: {},
  DocumentListingNotif: { title: 'Foto Dokumen' },
  informationBankNotif: { title: 'Informasi Bank', track: 'information_bank_notif' },
  successPage: { headerShown: false },
  SuksesReupload: { backShow: false, translateKey: 'document' },

  // Notifications
  Notification: { translateKey: 'notification', track: 'Notification', mxpTrack: 'Notification' },
  NotificationDetail: { translateKey: 'notificationDetail', track: 'Notification_Detail' },
  pushNotifscreen: { title: 'Notifikasi Push' },
  SettingPushNotif: { translateKey: 'ForexSignalSetting', track: 'Setting Push Notif' },
  settingsPushNotif: { translateKey: 'settingsPushNotif' },

  // Profile, settings and support
  CreateTicket: { translateKey: 'CreateTicket', track: 'CreateTicket' },
  DetailTiket: { translateKey: 'detailTiket', track: 'DetailTicket' },
  EditProfile: { translateKey: 'EditProfile', track: 'Profile', mxpTrack: 'Other Profile View Detail' },
  EditProfileForm: { translateKey: 'EditProfile', track: 'AccountData_Edit' },
  filterTiket: { translateKey: 'filterTiket', track: 'filterTiket' },
  Help: { translateKey: 'Help', track: 'Help', mxpTrack: 'Other Support Center' },
  ReplyTicket: { translateKey: 'ReplyTicket', track: 'ReplyTicket' },
  ReviewScreen: { headerShown: false },
  reviewTiket: { translateKey: 'reviewTiket', track: 'reviewTiket' },
  settings: { translateKey: 'settings', track: 'Setting', mxpTrack: 'Other Configuration' },
  SocialMedia: { translateKey: 'SocialMedia', track: 'Social Media' },
  TiketHome: { translateKey: 'Tiket', track: 'TiketMenu', mxpTrack: 'Other Ticket' },
  verifyChangeEmailSuccess: {},

  // Referral programme
  AturMarkup: { translateKey: 'AturMarkup' },
  commissionDetail: { translateKey: 'commissionDetail' },
  dataTransactionReferral: { title: 'Data Transaksi', track: 'data_transaction_referral' },
  MyLeadDetail: { translateKey: 'rebateSetting' },
  MyLeadShareDetail: { translateKey: 'MyLeadsDetail', track: 'Referral_RebateSetting' },
  newReferralDashboard: { title: 'Referral' },
  Referral: { translateKey: 'Referral', track: 'Referral Program' },
  ReferralDetail: { translateKey: 'rebateSetting' },
  ReferralLink: { translateKey: 'ReferralLink', track: 'Referral Link' },

  // Becoming a referral partner
  ProgramReferral: { translateKey: 'programReferral' },
  ReferralAgreement: { translateKey: 'ReferralAgreement', track: 'Referral Agreement 3' },
  referralDocuments: { title: 'Referral', track: 'upload document referral' },
  ReferralStatus: { title: 'Referral' },
  RegisterReferral: { translateKey: 'RegisterReferral', track: 'Referral Register Form' },
  RegisterReferralAgreement: { translateKey: 'RegisterReferral' },
  SuksesUbahReferral: { title: 'Ubah Rekening Referral' },

  // Rewards and events
  eventDetail: { translateKey: 'Academic' },
  KonfirmasiRewards: { translateKey: 'KonfirmasiRewards' },
  reward: { translateKey: 'reward' },
  RewardDetail: { translateKey: 'ProductDetail', track: 'Reward_Detail' },
  SearchReward: { translateKey: 'SearchReward', track: 'SearchReward', mxpTrack: 'Rewards Search' },
  SuksesRedeem: { headerShown: false, gestureEnabled: false },
  TukarRewards: { translateKey: 'tukarReward' },

  // News and education
  Academic: { translateKey: 'Academic' },
  AcademicDetail: { translateKey: 'Academic_Detail', track: 'QIVA Academy_Courses_Detail' },
  Calendar: { translateKey: 'Calendar' },
  EbookDetail: { translateKey: 'EbookDetail' },
  Filter: { track: 'Filter Page' },
  News: { translateKey: 'News', track: 'QIVA News' },
  NewsDetail: { translateKey: 'News', track: 'QIVA News_Detail' },
  SearchAcademy: { translateKey: 'SearchAcademy', track: 'SearchAcademy' },
  SearchTutorial: { translateKey: 'SearchTutorial', track: 'SearchTutorial' },
  SpreadoutVideo: { translateKey: 'Video' },
} satisfies Record<string, RouteOptionEntry>;

export type RouteName = keyof typeof routeOptions;
export const ROUTES = Object.keys(routeOptions) as RouteName[];

/** The tabs of the dashboard. `Trade` is also a page of its own. */
export const TABS = ['Home', 'Market', 'Trade', 'Order', 'More'] as const;
export type TabName = (typeof TABS)[number];
