import type { ParamsOf, RouteName } from '../../src/services/navigation';

/** What `routes.walk.ts` opens a page with. A page without a row gets no parameters. */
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
  DepositVA: { bankId: 99, liveId: 4201, itemDropdown: [] },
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
  TopupDemo: { account: '800102' },
  staticPage: { slug: 'terms-condition' },
  symbolDetail: { symbolId: 'EURUSD', productId: 'EURUSD', productSymbol: 'EURUSD' },
};
