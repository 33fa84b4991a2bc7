import { documentAttribute } from '../broker/api/ekyc/documents';
import type { ParamsOf, RouteName } from '../src/services/navigation';

const instructions = [{ label: 'ATM', description_id: '<ol><li>Pilih Transfer</li></ol>' }];
const listData = [{ title: 'Status', data: [{ name: 'Open', value: 1, active: 1 }] }];
const redeemRequest = { address_type: 'domisili', sku_id: 7001, trackname: 'Koper Kabin' } as const;
const person = { id: 401, first_name: 'Arif Budiman', email: 'arif@mail.test' };
const shares = {
  markup_commission: 5,
  minimum_commission_percentage_take: 12,
  recom_commission_percentage_take: 30,
};
const lead = {
  ...person,
  ...shares,
  mobile_phone: '081234567890',
  lifecycle_name: 'Lead',
  lead_status_name: 'Belum Deposit',
  created_date: '2026-01-05 09:30:00',
};
const earned = { total_lot: 1.2, net_commission_amount: 58_500 };

/** The parameters with which the all-routes checks open a page. A page without a row gets none. */
export const routeParams: { [Name in RouteName]?: ParamsOf<Name> } = {
  EditOrder: { index: 0 },
  OrderShareProfit: {
    contentBG: 1,
    action: 'download',
    data: { symbol: 'EURUSD', profit: '12.50', 'close time': '2026.01.05 21:30:00' },
  },
  tradeScreen: { symbolId: 'EURUSD' },
  Banner: { url: 'https://qiva.test/nimbo-vps-mobile' },
  Callme: { dataAccount: { live_id: 4201, process_id: 4201 }, typeCall: 'setSchedule' },
  cameraScreen: { screenType: 'selfie' },
  DocumentListing: { liveAccountType: 'full_cdd', nationality_type_id: 1 },
  chartScreen: { symbolId: 'EURUSD' },
  DetailTiket: { id: 1 },
  DepositVA: { bankId: 99, liveId: 4201, itemDropdown: instructions },
  CreateDepositManual: {
    liveId: 4201,
    liveAccountField: 4201,
    transactionId: 7,
    currency: 'USD',
    currencyFrom: 'USD',
    tranRate: 16_250,
  },
  manualDeposit: { idTransaction: 9024 },
  EWallet: { liveId: 4201 },
  eWalletInput: { bankId: 129, liveId: 4201 },
  CreateLiveAccountFullCdd: { screen: 'InformasiHarta', typeAccount: 'full' },
  IdentityData: { liveAccountType: 'full_cdd', nationality_type_id: 1 },
  EditProfileForm: { editType: 'personal' },
  accountDetail: { accountId: 4201 },
  highLeverage: { item: { id: 4201 }, datas: {} },
  MyDocument: { liveId: 4201 },
  NewsDetail: { id_news: 9001 },
  AcademicDetail: { course_id: 1 },
  EbookDetail: { item: { id: 1, title: '', content: '', file_url: '', attachments: [{ id: 501 }] } },
  RewardDetail: { detail: { product_id: 1 }, myRewardPoint: 5000 },
  TopupDemo: { account: '800102' },
  Referral: { isShowSubReferralTab: true },
  ReferralLink: { name: 'siti', clientId: 10_103 },
  staticPage: { slug: 'terms-condition' },
  symbolDetail: { symbolId: 'EURUSD', productId: 'EURUSD', productSymbol: 'EURUSD' },
  NewOtp: { otpMode: 'addBank', addBankData: { detail: { id: 1 } } },
  OtpAddBankAccount: { dataResponse: { detail: { id: 1 } }, phone: '6281234567890' },
  otpRegistration: { registerData: { email: 'baru@qiva.test', resend_waiting_time: 90 }, secrets: {} },
  forgotPasswordConfirmation: { phone_number: '0812****7890' },
  forgotPin: { credentialMode: 'REQUEST_FORGOT_PASSWORD' },
  pinConfirmation: { mode: 'FORCE_UPDATE_PIN' },
  pinRegistration: { mode: 'CHANGE_PIN' },
  pinVerifySuccess: { mode: 'CHANGE_PIN' },
  verifyChangeEmailSuccess: { otpMode: 'phone', step: 'firstStep', request_id: 1 },
  SuksesOpenOrder: { symbolUri: 'EURUSD', type: 'open', mode: 'buy' },
  SuksesCloseOrder: { symbolUri: 'EURUSD', type: 'close', ticket: 1 },
  StaticWebview: { url: 'https://qiva.test/promo-point-mobile' },
  AfterReactiveAccount: { status: 'success' },
  HighLeverageAgreement: {
    item: { id: 4201 },
    dataAgreement: {
      data: {
        high_leverage_agreement: '<p>Pernyataan</p>',
        identity_type_name: 'KTP',
        identity_no: '3171234567890001',
        client_full_name: 'Arif Budiman',
      },
    },
  },
  InvestorPassword: { account: '700201', investorPassword: {} },
  ResetPasswordMt4: { account: '700201', type: 'Live' },
  ResetPasswordMt5: { account: '700202', type: 'Live' },
  DepositDetail: { itemRoute: instructions },
  DepositOptions: { liveId: 4201, account: '700201' },
  DepositScreen: { initialAccount: { account: '700201' } },
  EWalletTopUp: {
    liveId: 4201,
    eWallet: {
      bank_id: 129,
      bank_name: 'Dompet',
      bank_image: '',
      linked_ewallets: [{ balance: 500_000, phone_number: '081234567890', ewallet_bank_id: 1 }],
    },
  },
  eWalletWebview: {
    authUrl: 'https://qiva.test/pay',
    bankName: 'Dompet',
    verifyType: 'deposit',
    reference_no: 'EW1',
  },
  eWalletConfirmation: { s: '1', r: 'EW1', bankId: 129, bankName: 'Dompet' },
  SuccessTopUpEWallet: { isSuccess: '1', referenceId: 'EW1', bankName: 'Dompet' },
  claSelectDocument: {
    accountPreparation: { data: { client: { age: 19 } } },
    liveAccountData: { data: { detail: { info_type_account: 'full_cdd' } } },
  },
  EditRegisterForm: { editType: 'dataIdentitas' },
  DocumentListingNotif: {
    liveAccountType: 'full_cdd',
    attributesData: { id: 1, attributes: [{ ...documentAttribute('', 'document_photo'), value: '' }] },
  },
  informationBankNotif: {
    notifData: { pending_type: 'pending_data_bank', live_id: 4201 },
    attributesData: { id: 1 },
  },
  successPage: {
    dataContent: {
      data: { info: { account: '700501', is_auto_approve: true }, content_text: '<p>Aktif</p>' },
    },
  },
  NotificationDetail: {
    id: 90_001,
    dataNotifDetail: { id: 90_001, subject: 'Info', created_date: '2026-01-05', message: '<p>Halo</p>' },
  },
  Help: { link: '' },
  ReplyTicket: { id: 1 },
  reviewTiket: { tiketId: 1 },
  filterTiket: { listData, multipleSelect: true, useSelectAll: true },
  Filter: { listData, title: 'Filter' },
  AturMarkup: { type: 'subreferral', id: person.id, name: person.first_name },
  commissionDetail: {
    detail: {
      ...earned,
      client_first_name: person.first_name,
      client_email: person.email,
      account: '710401',
      transaction_type_name: 'Komisi',
      detail: { data: [{ ...earned, date: '2026-01-05' }] },
    },
  },
  dataTransactionReferral: { account: '710401' },
  MyLeadDetail: { detail: lead },
  MyLeadShareDetail: { detail: lead, rebate: { sisa_rebate: '10%' } },
  ReferralDetail: {
    detail: {
      ...person,
      actived_date: '2026-01-05',
      sales_first_name: 'Rina',
      total_lifetime_account: 7,
      total_lifetime_lot: 49.8,
      referral_setting_gold_commission: { ...shares, rebate: '20%' },
    },
  },
  ReferralAgreement: { data: {} },
  referralDocuments: {
    documents: ['file_upload_identity', 'file_upload_npwp'],
    data: { pending_type: 'referral' },
    attributesData: { id: 1 },
  },
  ReferralStatus: { type: 'reject', reason: 'Dokumen buram' },
  SuksesUbahReferral: { pageName: 'Referral' },
  eventDetail: {
    detail: {
      data: {
        id: 1,
        event_name: 'Prospek Emas',
        event_participant_type_name: 'Semua Nasabah',
        event_location: 'Webinar',
        event_time_start: '19:00',
        event_time_end: '21:00',
        event_type_name: 'Online',
      },
    },
  },
  SearchReward: {
    rewardPoint: { data: { total_point: 3000, total_point_expiring: 0, expiring_period: '' } },
  },
  TukarRewards: { dataRewards: redeemRequest },
  KonfirmasiRewards: { valuesDomisili: redeemRequest },
  SpreadoutVideo: { course_id: 4, video_id: 401 },
};
