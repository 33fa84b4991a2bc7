import type { PinMode } from '@/config/constants';
import type { LeverageAgreement, PpaAgreement } from '@/model/accountList';
import type { ApiReply, Fields, Id } from '@/model/api';
import type { CourseRecord, CourseVideo, Ebook, NewsItem } from '@/model/content';
import type { CameraRequest } from '@/model/documents';
import type { FilterOption, FilterParams } from '@/model/filter';
import type { DepositAccount } from '@/model/deposit';
import type { EwalletBank } from '@/model/ewallet';
import type { Instructions } from '@/model/guide';
import type { CommissionRow, ReferralLead, SubReferralMember } from '@/model/partners';
import type {
  AccountPreparation,
  AccountStoreDetail,
  Applicant,
  ApplicationIds,
  FinishReply,
  StepParams,
} from '@/model/registration';
import type { EventRecord, RedeemRequest, RegionLabels, RewardPoints } from '@/model/rewards';
import type { ResultParams, ShareProfitParams, TradeScreenParams } from '@/model/trade';
import type { ReferralData } from '@/model/referral';
import type { FeedbackData, NotificationListItem, NotificationView } from '@/model/notifications';
import type { Sealed } from '@/pure/sealed';
import type { RouteName, TabName } from './routeOptions';

/** What the user authenticates with, for `verifyPinData` and `userAuthorize`. */
export type PinSecret = { pin: string } | { password: string };

/**
 * What happens once the user has authenticated. Every page of the flow (PIN, password, one-time code) passes
 * it to the next.
 */
export interface PinFlow {
  /** The step that needs the PIN or password. Rejects when the server finds it wrong. */
  functionCallback?: (secret: PinSecret) => Promise<unknown>;
  /** For a step that only needs the client to have a PIN: runs instead, once one has been set. */
  pinSetCallback?: () => Promise<unknown>;
  /** Navigates on after that step. */
  navigationCallback?: () => void;
  /** The page that started the flow, for analytics. */
  origin?: 'Home' | 'Overbook' | 'Withdrawal' | 'Other Change PIN';
}

/** What the user has typed on the earlier pages of a flow. */
export interface PinSecrets {
  currentPin?: string;
  /** The new PIN, as typed the first time. */
  previousPin?: string;
  /** The new PIN has been sent, and the server may have it. */
  isSent?: true;
  password?: string;
}

export interface SignUpRequest {
  otpMode?: 'registration';
  registerData: { email: string; resend_waiting_time?: number };
  secrets: Sealed<{ password: string }>;
}

/** A bank account that is added for a manual deposit leads back to that form. */
interface BankAccountOrigin {
  origin?: 'manualDeposit';
}

export interface BankAccountCodeRequest extends BankAccountOrigin {
  otpMode: 'addBank';
  addBankData: { detail?: { id: Id } };
}

export interface NewPasswordRequest {
  otpMode: 'resetPassword';
  /** The number that the code is sent to, masked. */
  phone_number?: string;
  secrets: Sealed<NewPassword>;
}

/** The new PIN is `previousPin`. */
export type NewPinRequest = PinFlow & { otpMode: 'forgot_pin'; secrets: Sealed<PinSecrets> };

/** The request and the new address or number are in the store. */
export type ChangeStep = `${'first' | 'last'}OtpChange${'Email' | 'Phone'}`;

/** What a one-time code is asked for. */
export type CodeRequest = { themeMode?: 'light' | 'dark' } & (
  SignUpRequest | BankAccountCodeRequest | NewPasswordRequest | NewPinRequest | { otpMode: ChangeStep }
);

/** The fields that reset a forgotten password, with the key code from the mail. */
export type NewPassword = Record<'key_code' | 'new_password' | 'new_password_confirm', string>;

/** A product's page, on its chart unless told otherwise. */
export interface SymbolDetailParams {
  symbolId?: string;
  productId?: string;
  productSymbol?: string;
  /** Counts only with a fresh `refreshId`. */
  activeTabIndex?: number;
  refreshId?: string;
  /** Whether the page was opened from a signal, which the next fields describe. */
  isSignal?: boolean;
  isExpiredSignal?: boolean;
  articleId?: Id;
  period_id?: Id;
  /** Who made the signal. Set only when it was opened from Home's table of the best-performing ones. */
  source?: string;
  mixpanelPageSource?: 'Top Volume';
  /** An order that is changed on the chart. */
  changeOrderItem?: { type: 'edit-order' | 'edit-pending-order'; ticket?: Id } & Fields;
  directEmitter?: boolean;
}

/** A form (tab 0) beside its history (tab 1). A new `screenToken` shows the tab again and reloads it. */
interface MoneyTabsParams {
  activeTabIndex?: number;
  screenToken?: string;
}

/** The parameters of each route. A route without a row accepts any record. */
export interface RouteParams {
  /** 1 tutorials, 2 e-books, 3 events. */
  Academic: { activeTabIndex?: number };
  /** `position` is the video shown first. A video as `detail` is played at once. */
  AcademicDetail: {
    detail?: Partial<CourseRecord & CourseVideo>;
    course_id: Id;
    user_id?: Id;
    position?: number;
  };
  accountDetail: { accountId: Id };
  AccountSelection: { packLogic?: () => void };
  addBankAccount: BankAccountOrigin;
  AfterReactiveAccount: { status: 'success' };
  /** An address or headers with the user's token come sealed. */
  Banner: { url: string | Sealed<string>; header?: Sealed<Record<string, string>> };
  /** `sourceSchedule` and `dataType`, the application's mode, are for analytics. */
  Callme: Applicant & {
    dataAccount?: ApplicationIds;
    typeCall?: 'setSchedule';
    sourceSchedule?: string;
    dataType?: string;
  };
  cameraScreen: CameraRequest;
  ChangePassword: { authCallback?: () => void; type?: 'normal' };
  chartScreen: { symbolId: string };
  claSelectDocument: {
    accountPreparation: ApiReply<AccountPreparation>;
    liveAccountData: ApiReply<{ detail?: AccountStoreDetail }>;
  };
  CreateLiveAccountFullCdd: StepParams;
  /** The trading account to fund. `typeMessage` has the keys of its transfer notes. */
  CreateDepositManual: Record<'liveAccountField' | 'liveId' | 'transactionId', Id> & {
    currency: string;
    currencyFrom: string;
    tranRate: number;
    typeMessage?: DepositAccount['deposit_manual_note_key'];
  };
  Dashboard: { screen?: TabName; params?: object };
  DepositDetail: { itemRoute: Instructions };
  DepositOptions: { liveId: Id; account?: string };
  /** Tab 1 or 2 is the history. A new `pageToken` loads both tabs anew. */
  DepositScreen: { initialAccount?: { account?: Id }; activeTabIndex?: number; pageToken?: string };
  DepositVA: { itemDropdown: Instructions; bankId: Id; liveId?: Id };
  DetailTiket: { id: Id };
  /**
   * An edit mode shows only `documentEditData`'s documents. `attributesData` is the upgrade check's reply.
   */
  DocumentListing: Applicant & {
    liveAccountType: string;
    documentEditData?: string[];
    attributesData?: Applicant['notifUpgradeAttributes'];
    liveAccountData?: unknown;
  };
  DocumentListingNotif: Applicant & { liveAccountType: string; attributesData: NotificationView };
  EbookDetail: { item: Ebook };
  /** The position's place in the list of open orders. */
  EditOrder: { index: number };
  EditRegisterForm: { editType: string };
  EditProfileForm: { editType: 'personal' | 'job' | 'emergency' | 'purpose' };
  EWallet: { liveId?: Id };
  /** The query of the result address: `s` is the outcome, `r` the reference. */
  eWalletConfirmation: { s?: string; r?: string; bankId?: number; bankName?: string };
  eWalletInput: { bankId: number; liveId?: Id };
  EWalletTopUp: { eWallet: EwalletBank; liveId?: Id };
  /** With `verifyType` the page is for a payment, without it for linking the wallet. */
  eWalletWebview: {
    authUrl?: string;
    bankName: string;
    bankId?: number;
    verifyType?: 'deposit';
    reference_no?: string;
  };
  eventDetail: { detail: EventRecord };
  /** `level` preselects a value of the first group, `tutorialLevel` exactly these options. */
  Filter: FilterParams & { title?: string; level?: FilterOption['value']; tutorialLevel?: FilterOption[] };
  filterTiket: FilterParams & { initialSelectAll?: boolean; initialMultipleSelect?: FilterOption[] };
  ForceUpdatePassword: { authCallback?: () => void };
  forgotPasswordPin: Pick<PinFlow, 'origin'>;
  forgotPin: PinFlow & { credentialMode: 'REQUEST_FORGOT_PASSWORD' | 'LOGIN' | 'REDIRECT_PIN' };
  /** `link` is a full address, or "" for the support centre's home page. */
  Help: { link: string; protips?: string };
  /** `item.id` is the live id. */
  highLeverage: { item?: { id: Id }; datas: ApiReply<{ leverage_status_id?: string }> };
  HighLeverageAgreement: { item?: { id: Id }; dataAgreement: ApiReply<LeverageAgreement> };
  /** "simple_cdd", "full_cdd", "full_cdd_2nd", "upgrade", "upgrade2Account", or "edit_<mode>_cdd". */
  IdentityData: Applicant & { liveAccountType: string };
  informationBankNotif: { notifData?: FeedbackData; attributesData: NotificationView };
  InvestorPassword: { account: string; investorPassword: Sealed<string | undefined> };
  /** `isPreviousPageManual`: the request was made just now, and there is no way back to its form. */
  manualDeposit: { idTransaction: Id; isPreviousPageManual?: boolean };
  /**
   * A digital reward has `dataRewards`, one for the profile's address `valuesDomisili`, any other `values`
   * and `label`.
   */
  KonfirmasiRewards: Partial<Record<'dataRewards' | 'valuesDomisili' | 'values', RedeemRequest>> & {
    type?: 'digital';
    label?: RegionLabels;
  };
  MyDocument: { liveId?: Id };
  /** `activeMenu` names a category. The same record again does nothing. */
  Market: { activeMenu?: { id: string } };
  forgotPasswordConfirmation: { secrets?: Sealed<{ key_code: string }>; phone_number?: string };
  NewOtp: CodeRequest;
  /** `page` and `item` are for analytics. Breaking news has no related articles. */
  NewsDetail: { id_news?: Id; breaking?: 'breaking-news'; page?: string; item?: NewsItem; symbolId?: string };
  /** 0 account, 1 transactions, 2 updates. */
  Notification: { activeTabIndex?: number };
  /** `onOpen` is called when this visit has marked the notification as read. */
  NotificationDetail: { id: Id; dataNotifDetail: NotificationListItem; onOpen?: () => void };
  /** A new `refreshId` shows `activeTab`: 0 open, 1 pending, 2 history. The lists ignore the other fields. */
  Order: {
    activeTab?: number | 'unset';
    refreshId?: string;
    orderInject?: object;
    pendingInject?: object;
    reviews?: string;
  };
  OtpAddBankAccount: { dataResponse: BankAccountCodeRequest['addBankData']; phone?: string };
  otpRegistration: Pick<SignUpRequest, 'registerData' | 'secrets'>;
  OrderShareProfit: ShareProfitParams;
  OverBook: MoneyTabsParams;
  pinConfirmation: PinFlow & { mode?: PinMode };
  pinOTP: { secrets?: Sealed<PinSecrets> };
  pinRegistration: PinFlow & { mode?: PinMode; secrets?: Sealed<PinSecrets> };
  pinVerifySuccess: PinFlow & { mode: PinMode; sendMode?: 'sms' | 'whatsapp' };
  ppaAgreement: { datas?: ApiReply<PpaAgreement>; packLogic?: () => void };
  /** `data` is the application. With the type "old", an active partner only renews the agreements. */
  ReferralAgreement: { data?: Fields; referral_agreement_type?: string };
  /** The pending fields, the feedback, and the notification that carries it. */
  referralDocuments: { documents: string[]; data: FeedbackData; attributesData: { id: Id } };
  /** `onBackButton` runs in place of going back. */
  ReferralStatus: { type: 'process' | 'reject' | 'suspend'; reason?: string; onBackButton?: () => void };
  /** `noHeader` removes the page's back button. */
  Register: { noHeader?: boolean };
  ReplyTicket: { id: Id };
  reviewTiket: { tiketId: Id };
  ReactiveDemo: { redirect: RouteName; params?: object; packLogic?: () => unknown };
  RiwayatBank: BankAccountOrigin;
  SuccessAddBankAccount: BankAccountOrigin;
  ResetPasswordMt4: { account: string; type: 'Live' | 'Demo' };
  ResetPasswordMt5: RouteParams['ResetPasswordMt4'];
  reward: { activeTabIndex?: number };
  RewardDetail: { detail: { product_id: Id }; myRewardPoint?: Id };
  SearchAcademy: { level?: number };
  SearchReward: { rewardPoint?: ApiReply<RewardPoints> };
  SearchTutorial: { tutorialLevel?: FilterOption[] };
  /** Tab 1 is the performance. `source` tells analytics that Home's table led here. */
  SignalScreen: { activeTabIndex?: number; source?: 'performaSignal' };
  /** `skipLogic` leads to the next page. */
  signupVideoScreen: { skipLogic?: () => void };
  /** The page at `url`, else the one at `uri`, else the course's video on the broker's site. */
  SpreadoutVideo: Partial<
    Record<'course_id' | 'video_id' | 'user_id', Id> &
      Record<'url' | 'uri' | 'ip_address' | 'autoPlay', string>
  >;
  staticPage: { slug: string };
  SuccessTopUpEWallet: { isSuccess?: string; referenceId?: string; bankName?: string };
  successPage: Applicant & { dataContent: ApiReply<FinishReply>; typeAccount?: 'simple' };
  SuksesReupload: { title?: string; desc?: string; labelButton?: string };
  SuksesCloseOrder: ResultParams;
  SuksesOpenOrder: ResultParams;
  SuksesUbahReferral: { pageName: RouteName; isApprove?: boolean };
  StaticWebview: { url: string };
  symbolDetail: SymbolDetailParams;
  /** The active account when left out. */
  TopupDemo: { account?: Id };
  tradeScreen: TradeScreenParams;
  TukarRewards: { dataRewards: RedeemRequest };
  verifyChangeEmailSuccess: { otpMode?: 'email' | 'phone'; step: 'firstStep' | 'lastStep'; request_id: Id };
  /** `submitCallback` finishes what the code was for, and is what the page's button does. */
  verifySuccess: { otpMode?: CodeRequest['otpMode']; submitCallback: () => Promise<unknown> };
  WithDraw: MoneyTabsParams;

  // The partner's dashboard
  /** With `isShowSubReferralTab` the partner is of the gold tier. `activeTabIndex` counts the tabs shown. */
  Referral: { isShowSubReferralTab?: boolean; referralData?: ReferralData; activeTabIndex?: number };
  AturMarkup: { type: 'subreferral' | 'leads' | 'myclient'; name: string; id: Id };
  commissionDetail: { detail: CommissionRow };
  dataTransactionReferral: { account: Id };
  MyLeadDetail: { detail: ReferralLead };
  MyLeadShareDetail: { detail: ReferralLead; rebate: { sisa_rebate?: Id } };
  ReferralDetail: { detail: SubReferralMember };
  /** `name` is the present alias. */
  ReferralLink: { name?: string; clientId?: Id };
}

export type ParamsOf<Name extends RouteName | TabName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object;

/** What `navigate` and the others take after the name. Optional where the page needs no parameters. */
export type ParamsFor<Name extends RouteName | TabName> =
  Partial<ParamsOf<Name>> extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
