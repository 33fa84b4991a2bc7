/**
 * The screen-analytics names of tabs and steps, which their screens track. Pages are tracked automatically.
 */
export const tracks = {
  // Tabs of the dashboard
  home: 'Home',
  market: 'Market',
  more: 'More',
  ordersOpen: 'Orders_Open',
  ordersPending: 'Orders_Pending',
  ordersHistory: 'Orders_History',

  // Trading
  symbolDetail: {
    chart: 'Product Detail_Overview_Chart',
    overview: 'Product Detail_Overview',
    signal: 'Product Detail_Signal',
    sentiment: 'Product Detail_Sentiment',
    news: 'Product Detail_News',
    calendar: 'Product Detail_Calendar',
  },
  tradeDefault: 'NewTrade_Default',
  tradeSignal: 'Trade_Signal_MarketPrice',
  tradeEdit: 'Trade_edit',
  AllSignals: 'Signal View All',
  SignalPerformance: 'Trading Signal_Performance',

  // News and education
  latestNews: 'Latest_News',
  forexNews: 'Forex_News',
  commodityNews: 'Commodity_News',
  indexNews: 'Index_News',
  academyCourse: 'QIVA Academy_Courses',
  academyTutorial: 'QIVA Academy_Tutorial',
  academyEbook: 'QIVA Academy_EBook',
  academyEvent: 'QIVA Academy_Events',

  // Money and rewards
  depositCreate: 'Deposit_Create',
  depositHistory: 'Deposit_History',
  howToDeposit: 'Deposit_How to Deposit',
  requestWd: 'request Wd',
  historywd: 'history Wd',
  rewardGallery: 'Reward',
  rewardHistory: 'Reward_PoinHistory',
  rewardRedeemHistory: 'Reward_RedeemHistory',

  // Referral programme
  referralDashboard: 'Referral',
  referralMyclients: 'Referral_MyClient',
  referralSubReferral: 'Referral_MySubRef',
  referralMyLeads: 'Referral_MyLeads',
  referralCommission: 'Referral_Commission',

  // Opening a live account
  documentPreparationStandard: 'Create Live 2 - Document Preparation_Standard',
  documentPreparationSimple: 'Create Live 2 - Document Preparation_Simple',
  fullCddDataPribadi: 'Full CDD - 1.1 Data Pribadi',
  fullCddDataDomisili: 'Full CDD - 1.2 Data Domisili',
  fullCddTujuan: 'Full CDD - 1.3 Tujuan',
  fullCddDataPekerjaan: 'Full CDD - 2. Data Pekerjaan',
  fullCddInformasiHarta: 'Full CDD - 3. Informasi Pendapatan',
  fullCddKontakDarurat: 'Full CDD - 4. Kontak Darurat',
  fullCddInformasiBank: 'Full CDD - 5. Informasi Bank',
  fullCddUnggahDokumen: 'Full CDD - 6. Unggah Dokumen',
  fullCddSelfieKtp: 'Full CDD - 6. Unggah Dokumen_SelfieKTP',
  fullCddDocument: 'Full CDD - 6. Unggah Dokumen_FotoKTP',
  fullCddPerjanjian: 'Full CDD - 7. Perjanjian',
  fullCddTinjauan: 'Full CDD - 8. Tinjauan',
  fullCddPerjanjianVideo: 'Full CDD - 9. Perjanjian Video',
  fullCddSukses: 'Full CDD - Sukses',
  simpleCddDataPribadi: 'Simple CDD - 1.1 Data Pribadi',
  simpleCddDataDomisili: 'Simple CDD - 1.2 Data Domisili',
  simpleCddTujuan: 'Simple CDD - 1.3 Tujuan',
  simpleCddDataPekerjaan: 'Simple CDD - 2. Data Pekerjaan',
  simpleInformasiBank: 'Simple CDD - 3. Informasi Bank',
  simplecddUnggahDocument: 'Simple CDD - 4. Unggah Dokumen',
  simpleCddPerjanjian: 'Simple CDD - 5. Perjanjian',
  upgradeCddDataPribadi: 'Upgrade CDD - 1. Data Pribadi',
  upgradeCddDataPekerjaan: 'Upgrade CDD - 2. Data Pekerjaan',
  upgradeCddInformasiHarta: 'Upgrade CDD - 3. Informasi Pendapatan',
  upgradeCddKontakDarurat: 'Upgrade CDD - 4. Kontak Darurat',
  upgradeCddUnggahDokumen: 'Upgrade CDD - 5. Dokumen Tambahan',
  upgradeCddPerjanjianVideo: 'Upgrade CDD - 6. AgreementVideo',
  upgradeCddSukses: 'Upgrade CDD - Sukses',
} as const;
