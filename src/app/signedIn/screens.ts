/** The screens behind the sign-in, each exported under the name of its route. */

// The dashboard
export { default as Dashboard } from '../dashboard/Dashboard';

// Markets
export { default as SearchProduct } from '@/features/markets/SearchProduct';
export { default as symbolDetail } from '@/features/product/SymbolDetail';

// Chart
export { default as chartScreen } from '@/features/chart/fullScreen/ChartScreen';
export { default as orderDetail } from '@/features/chart/fullScreen/OrderDetail';

// Trading
export { default as tradeScreen } from '@/features/trade/ticket/TradeScreen';
export { default as SuksesOpenOrder } from '@/features/trade/results/SuksesOpenOrder';
export { default as SuksesCloseOrder } from '@/features/trade/results/SuksesCloseOrder';
export { default as OrderShareProfit } from '@/features/trade/results/OrderShareProfit';
export { default as Trade } from '@/features/trade/samples/StaticTradeTicket';
export { default as EditOrder } from '@/features/trade/samples/NewTrade';

// Home and campaigns
export { default as Banner } from '@/features/home/Banner';
export { default as StaticQobWebview } from '@/features/home/campaigns/StaticQobWebview';
export { default as StaticWebview } from '@/features/home/campaigns/StaticWebview';

// Signals and top movers
export { default as SignalScreen } from '@/features/signals/SignalScreen';
export { default as TopMoverScreen } from '@/features/signals/TopMoverScreen';
export { default as TopVolume } from '@/features/signals/TopVolume';

// Trading accounts
export { default as AccountSelection } from '@/features/accounts/selection/AccountSelection';
export { default as MyAccount } from '@/features/accounts/list/AccountList';
export { default as AfterReactiveAccount } from '@/features/accounts/list/AfterReactiveAccount';
export { default as accountDetail } from '@/features/accounts/details/AccountDetail';
export { default as MyDocument } from '@/features/accounts/details/MyDocument';
export { default as NimboVps } from '@/features/accounts/notices/NimboVPS';
export { default as InvestorPassword } from '@/features/accounts/passwords/InvestorPassword';
export {
  ResetMT4 as ResetPasswordMt4,
  ResetMT5 as ResetPasswordMt5,
} from '@/features/accounts/passwords/ResetPassword';
export { default as highLeverage } from '@/features/accounts/leverage/HighLeverageOnboarding';
export { default as HighLeverageAgreement } from '@/features/accounts/leverage/HighLeverageAgreement';
export { default as ppaAgreement } from '@/features/accounts/ppa/PpaAgreement';
export { default as Rebate } from '@/features/accounts/rebate/Rebate';
export { default as TopupDemo } from '@/features/accounts/demo/TopupDemo';
export { default as ReactiveDemo } from '@/features/auth/ReactiveDemo';

// Deposits
export { default as DepositScreen } from '@/features/deposit/DepositScreen';
export { default as DepositForm } from '@/features/deposit/DepositCreate';
export { default as depositHistory } from '@/features/deposit/DepositHistory';
export { default as howToDeposit } from '@/features/deposit/How2';
export { default as DepositDetail } from '@/features/deposit/DetailDeposit';
export { default as DepositOptions } from '@/features/deposit/virtualAccount/DepositOptions';
export { default as DepositVA } from '@/features/deposit/virtualAccount/DepositVA';
export { default as CreateDepositManual } from '@/features/deposit/manual/DepositCreateManual';
export { default as manualDeposit } from '@/features/deposit/manual/DepositManual';
export { default as EWallet } from '@/features/deposit/ewallet/EWallet';
export { default as eWalletInput } from '@/features/deposit/ewallet/EWalletInput';
export { default as eWalletWebview } from '@/features/deposit/ewallet/EWalletWebView';
export { default as eWalletConfirmation } from '@/features/deposit/ewallet/EWalletConfirmation';
export { default as EWalletTopUp } from '@/features/deposit/ewallet/EWalletTopUp';
export { default as SuccessTopUpEWallet } from '@/features/deposit/ewallet/SuccessTopUpEWallet';

// Withdrawals and bank accounts
export { default as WithDraw } from '@/features/funds/withdrawal/WithDraw';
export { default as OverBook } from '@/features/funds/overbook/OverBook';
export { default as manageBankAccount } from '@/features/funds/bankAccounts/ManageBankAccount';
export { default as addBankAccount } from '@/features/funds/bankAccounts/AddBankAccount';
export { default as SuccessAddBankAccount } from '@/features/funds/bankAccounts/SuksesBank';
export { default as RiwayatBank } from '@/features/funds/bankAccounts/RiwayatBank';

// Opening a live account
export { default as CreateLiveAccountRevamp } from '@/features/ekyc/entry/CreateLiveAccountRevamp';
export { default as IdentityData } from '@/features/ekyc/identity/IdentityData';
export { default as claSelectDocument } from '@/features/ekyc/older/ClaSelectDocument';
export { default as CreateLiveAccountIntroduction } from '@/features/ekyc/older/CreateLiveAccountIntroduction';
export { default as EditRegisterForm } from '@/features/ekyc/older/EditRegisterForm';
export { default as RegisterDemo } from '@/features/ekyc/older/RegisterDemo';
export { default as CreateLiveAccountFullCdd } from '@/features/ekyc/CreateLiveAccount';

// Documents, agreements and verification
export { default as cameraScreen } from '@/features/ekyc/camera/CameraScreen';
export { default as DocumentListing } from '@/features/ekyc/documents/DocumentListing';
export { default as successPage } from '@/features/ekyc/agreements/SuccessPage';
export { default as Callme } from '@/features/ekyc/call/Callme';
export { default as DocumentListingNotif } from '@/features/ekyc/feedback/DocumentListingNotif';
export { default as informationBankNotif } from '@/features/ekyc/feedback/InformationBankNotif';
export { default as SuksesReupload } from '@/features/ekyc/feedback/SuksesReupload';

// Notifications
export { default as Notification } from '@/features/notifications/inbox/Inbox';
export { default as NotificationDetail } from '@/features/notifications/inbox/NotifDetail';
export { default as pushNotifscreen } from '@/features/notifications/settings/PushnotifScreen';
export {
  default as SettingPushNotif,
  default as settingsPushNotif,
} from '@/features/notifications/settings/SettingsPushNotif';

// Profile, settings and support
export { default as CreateTicket } from '@/features/more/support/CreateTicket';
export { default as DetailTiket } from '@/features/more/support/DetailTicket';
export { default as EditProfile } from '@/features/more/profile/EditProfile';
export { default as EditProfileForm } from '@/features/more/profile/EditProfileForm';
export { default as filterTiket } from '@/features/more/support/FilterTiket';
export { default as Help } from '@/features/more/support/Help';
export { default as ReplyTicket } from '@/features/more/support/ReplyTicket';
export { default as ReviewScreen } from '@/features/more/support/ReviewScreen';
export { default as reviewTiket } from '@/features/more/support/ReviewTiket';
export { default as settings } from '@/features/more/settings/Setting';
export { default as SocialMedia } from '@/features/more/support/SocialMedia';
export { default as TiketHome } from '@/features/more/support/TicketPage';
export { default as verifyChangeEmailSuccess } from '@/features/more/profile/VerifyChangeEmailSuccess';

// Referral programme
export { default as Referral } from '@/features/referral/dashboard/ReferralTab';
export { default as AturMarkup } from '@/features/referral/dashboard/editors/AturMarkup';
export { default as ReferralLink } from '@/features/referral/dashboard/editors/ReferralLink';
export { default as ReferralDetail } from '@/features/referral/dashboard/editors/SubReferralDetail';
export { default as commissionDetail } from '@/features/referral/dashboard/lists/CommissionDetail';
export { default as dataTransactionReferral } from '@/features/referral/dashboard/lists/DataTransactionReferral';
export { MyLeadDetail, MyLeadShareDetail } from '@/features/referral/dashboard/editors/LeadEditors';

// Becoming a referral partner
export { default as newReferralDashboard } from '@/features/referral/programme/IBDashboard';
export { default as ProgramReferral } from '@/features/referral/programme/ProgramReferral';
export { default as ReferralAgreement } from '@/features/referral/agreements/ReferralAgreement';
export { default as referralDocuments } from '@/features/referral/registration/ReferralDocuments';
export { default as ReferralStatus } from '@/features/referral/programme/ReferralStatus';
export { default as RegisterReferral } from '@/features/referral/registration/RegisterReferral';
export { default as RegisterReferralAgreement } from '@/features/referral/agreements/RegisterReferralAgreement';
export { default as SuksesUbahReferral } from '@/features/referral/programme/SuksesUbahReferral';

// Rewards and events
export { default as reward } from '@/features/rewards/Reward';
export { default as SearchReward } from '@/features/rewards/gallery/SearchReward';
export { default as RewardDetail } from '@/features/rewards/redeem/DetailProductReward';
export { default as TukarRewards } from '@/features/rewards/redeem/TukarRewards';
export { default as KonfirmasiRewards } from '@/features/rewards/redeem/KonfirmasiPenukaran';
export { default as SuksesRedeem } from '@/features/rewards/redeem/SuksesRedeem';
export { default as eventDetail } from '@/features/rewards/EventDetail';

// News and education
export { default as Filter } from '@/features/content/Filter';
export { default as News } from '@/features/content/news/NewsTab';
export { default as NewsDetail } from '@/features/content/news/DetailNews';
export { default as Calendar } from '@/features/content/news/EconomicCalendarWidget';
export { default as Academic } from '@/features/content/education/AcademicTab';
export { default as AcademicDetail } from '@/features/content/education/AcademicDetail';
export { default as SpreadoutVideo } from '@/features/content/education/SpreadoutVideo';
export { default as SearchAcademy } from '@/features/content/education/SearchAcademy';
export { default as SearchTutorial } from '@/features/content/education/SearchTutorial';
export { default as EbookDetail } from '@/features/content/education/DetailEbook';
