import type { HeaderOptions } from '@/ui/page/NavigationHeader';
import { theme } from '@/ui/theme';

export interface RouteOptionEntry extends HeaderOptions {
  /** The page has no header, or draws its own. */
  headerShown?: false;
  /** The background shown until the page has rendered. */
  contentStyle?: { backgroundColor: string };
  /** The page can't be swiped away. */
  gestureEnabled?: false;
  /** What screen analytics and product analytics call the page. */
  track?: string;
  mxpTrack?: string;
}

const dark = { backgroundColor: theme.dark1 };

/** The header and the analytics names of each page. What a page calls its tabs and steps is in `tracks`. */
// prettier-ignore -- a row a line
export const routeOptions = {
  // The dashboard
  dashboard: { headerShown: false },

  // Sign-in and security
  ChangePassword: {
    translateKey: 'ChangePassword',
    track: 'Profile_Change Password',
    mxpTrack: 'Other Change Password',
  },
  ForceUpdatePassword: { backShow: false, translateKey: 'accountSecurity' },
  forgotPassword: { title: 'Lupa Password' },
  forgotPasswordConfirmation: { title: 'Reset Password', track: 'forgot_password_confirmation' },
  forgotPasswordPin: { contentStyle: dark, title: 'Lupa Password', track: 'forgot_password_pin' },
  forgotPin: { contentStyle: dark, title: 'Lupa PIN', track: 'forgot_pin' },
  Login: { contentStyle: dark, headerShown: false, track: 'Login FaceID' },
  newOtp: { title: 'Verifikasi OTP' },
  otpRegistration: { title: 'OTP Verification', track: 'Register Demo_Verif', mxpTrack: 'Otp Verification' },
  pinConfirmation: { contentStyle: dark },
  pinOtp: { contentStyle: dark, title: 'Verifikasi OTP' },
  pinRegistration: { contentStyle: dark, headerShown: false, track: 'pin_registration' },
  pinVerifySuccess: { contentStyle: dark, headerShown: false, track: 'pin_verify_success' },
  recomendationPin: { contentStyle: dark, headerShown: false, track: 'recomendation_pin' },
  Register: { translateKey: 'registration', track: 'Register Demo' },
  signupVideoScreen: { headerShown: false, gestureEnabled: false },
  staticPage: { title: 'Static Page' },
  Verification: { translateKey: 'Verification', mxpTrack: 'Email Verification' },
  verifySuccess: { backShow: false, gestureEnabled: false, title: 'Verifikasi Berhasil' },
  videoOnboarding: { contentStyle: dark, headerShown: false },

  // Markets
  SearchProduct: { translateKey: 'SearchProduct', track: 'SearchProduct', mxpTrack: 'Market Search' },
  symbolDetail: { contentStyle: dark, headerShown: false, title: 'Product Detail' },

  // Chart
  chartScreen: { headerShown: false, title: 'Chart', track: 'Product Detail_Chart' },
  reward: { translateKey: 'reward' },

  // Trading
  Trade: { title: 'NZDUSD' },
  OrderShareProfit: { headerShown: false },
  SuksesCloseOrder: { headerShown: false },
  SuksesOpenOrder: { headerShown: false },
  tradeScreen: { title: 'TradeNow' },

  // Home and campaigns
  Banner: { track: 'Banner' },
  staticQobWebview: { title: 'QIVA Trading Challenge' },
  staticWebview: {},

  // Signals and top movers
  SignalScreen: { translateKey: 'qiva-signal' },
  TopMoverScreen: { title: 'Top Mover', track: 'Top Mover' },
  TopVolume: { translateKey: 'qiva-top-volume', track: 'Top Volume', mxpTrack: 'Top Volume' },

  // Trading accounts
  AccountData: { translateKey: 'AccountData', track: 'Account Data' },
  AccountSelection: {
    backShow: false,
    translateKey: 'selectYourAcc',
    track: 'AccountSelection',
    mxpTrack: 'Account Selection',
  },
  AfterReactiveAccount: { translateKey: 'AfterReactiveAccount', track: 'AfterReactiveAccount' },
  HighLeverageOnboarding: { translateKey: 'highLeverage' },
  HighLeverageAgreement: { translateKey: 'HighLeverageAgreement' },
  InvestorPassword: { translateKey: 'InvestorPassword', track: 'MyAccounts_InvestorPassword' },
  MyAccount: { translateKey: 'MyAccount', track: 'MyAccounts', mxpTrack: 'Other Account List' },
  MyDocument: {
    translateKey: 'MyDocument',
    track: 'MyDocument',
    mxpTrack: 'Other Account List Document Agreement',
  },
  NimboVPS: { title: 'Nimbo VPS' },
  ppaAgreement: { backShow: false, translateKey: 'perjanjian' },
  ReactiveDemo: { headerShown: false, track: 'ReactiveDemo' },
  Rebate: { translateKey: 'Rebate', track: 'Rebate' },
  ResetPasswordMt4: { translateKey: 'MT4', track: 'MyAccounts_ChangeMT4Pass' },
  ResetPasswordMt5: { translateKey: 'MT5', track: 'MyAccounts_ChangeMT5Pass' },
  TopupDemo: { translateKey: 'UbahDemoBalance', track: 'TopupDemo', mxpTrack: 'Change Demo Balance' },

  // Deposits
  createManual: { translateKey: 'deposit', track: 'createManual' },
  DetailDeposit: { translateKey: 'Deposit', track: 'DepositDetail' },
  DepositForm: { translateKey: 'deposit' },
  depositHistory: { title: 'Riwayat Deposit', track: 'Deposit_History', mxpTrack: 'Deposit Create' },
  DepositOptions: { translateKey: 'deposit', track: 'DepositOptions', mxpTrack: 'Deposit Create VA' },
  depositScreen: { translateKey: 'deposit' },
  DepositVA: { translateKey: 'deposit', track: 'DepositVA' },
  EWallet: { translateKey: 'ewallet', track: 'EWallet' },
  EWalletGesture: { gestureEnabled: false, translateKey: 'ewallet', track: 'EWallet' },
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
  identityData: { title: 'Data Identitas' },

  // Documents, agreements and verification
  cameraScreen: { translateKey: 'selfie' },
  documentListing: { title: 'Foto Dokumen' },
  informationBankNotif: { title: 'Informasi Bank', track: 'information_bank_notif' },
  SuccessPage: { headerShown: false },
  SuksesReupload: { backShow: false, translateKey: 'document' },

  // Notifications
  Notification: { translateKey: 'notification', track: 'Notification', mxpTrack: 'Notification' },
  NotificationDetail: { translateKey: 'notificationDetail', track: 'Notification_Detail' },
  pushNotifScreen: { title: 'Notifikasi Push' },
  SettingPushNotif: { translateKey: 'ForexSignalSetting', track: 'Setting Push Notif' },
  settingsPushNotif: { translateKey: 'settingsPushNotif' },

  // Profile, settings and support
  CreateTicket: { translateKey: 'CreateTicket', track: 'CreateTicket' },
  DetailTicket: { translateKey: 'detailTiket', track: 'DetailTicket' },
  EditProfile: { translateKey: 'EditProfile', track: 'Profile', mxpTrack: 'Other Profile View Detail' },
  EditProfileForm: { translateKey: 'EditProfile', track: 'AccountData_Edit' },
  FilterTiket: { translateKey: 'filterTiket', track: 'filterTiket' },
  Help: { translateKey: 'Help', track: 'Help', mxpTrack: 'Other Support Center' },
  ReplyTicket: { translateKey: 'ReplyTicket', track: 'ReplyTicket' },
  ReviewScreen: { headerShown: false },
  reviewTiket: { translateKey: 'reviewTiket', track: 'reviewTiket' },
  settings: { translateKey: 'settings', track: 'Setting', mxpTrack: 'Other Configuration' },
  SocialMedia: { translateKey: 'SocialMedia', track: 'Social Media' },
  TiketHome: { translateKey: 'Tiket', track: 'TiketMenu', mxpTrack: 'Other Ticket' },

  // Referral programme
  AturMarkup: { translateKey: 'AturMarkup' },
  commissionDetail: { translateKey: 'commissionDetail' },
  dataTransactionReferral: { title: 'Data Transaksi', track: 'data_transaction_referral' },
  ReferralDetail: { translateKey: 'rebateSetting' },
  MyLeadShareDetail: { translateKey: 'MyLeadsDetail', track: 'Referral_RebateSetting' },
  IBDashBoard: { title: 'Referral' },
  Referral: { translateKey: 'Referral', track: 'Referral Program' },
  ReferralLink: { translateKey: 'ReferralLink', track: 'Referral Link' },

  // Becoming a referral partner
  programReferral: { translateKey: 'programReferral' },
  ReferralAgreement: { translateKey: 'ReferralAgreement', track: 'Referral Agreement 3' },
  referralDocuments: { title: 'Referral', track: 'upload document referral' },
  ReferralStatus: { title: 'Referral' },
  RegisterReferral: { translateKey: 'RegisterReferral', track: 'Referral Register Form' },
  RegisterReferralAgreement: { translateKey: 'RegisterReferral' },
  SuksesUbahReferral: { title: 'Ubah Rekening Referral' },

  // Rewards and events
  EventDetail: { translateKey: 'Academic' },
  KonfirmasiRewards: { translateKey: 'KonfirmasiRewards' },
  RewardDetail: { translateKey: 'ProductDetail', track: 'Reward_Detail' },
  SearchReward: { translateKey: 'SearchReward', track: 'SearchReward', mxpTrack: 'Rewards Search' },
  SuksesRedeem: { headerShown: false, gestureEnabled: false },
  TukarReward: { translateKey: 'tukarReward' },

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
