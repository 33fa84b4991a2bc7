import { store } from '@/store';
import { setCompleteTutorial, type TourKey } from '@/store/session';
import { translate } from '@/texts';
import { homeScrollToElem, PAGE_ELEMENT, tabElement } from '@/ui/tours';
import { pictures } from './pictures';
import type { Picture, Step, Tour, TourContext } from './types';

type TextKey = Parameters<typeof translate>[0];

const step = (
  title: TextKey,
  description: TextKey,
  subject: Picture | string,
  more?: Partial<Step>,
): Step => ({
  title: translate(title),
  description: translate(description),
  ...(typeof subject === 'string' ? { element: subject } : { picture: subject }),
  ...more,
});
const tabStep = (title: TextKey, description: TextKey, bar: string, position: number) =>
  step(title, description, tabElement(bar, position), { margin: 0 });
const numbered = (name: string) => (number: number) => [`Onboarding ${name} ${number}`];
const mark = (key: TourKey) => () => void store.dispatch(setCompleteTutorial(key));

const HOME_SCROLL_DELAY_MS = 200;
const scrollHomeTo = (element: string) => ({ scroll: () => void homeScrollToElem(element) });

const home = ({ isDemo, hp, nz }: TourContext): Tour => {
  const scrollHomeToTop = () => void homeScrollToElem(PAGE_ELEMENT.homeMenu, 'homeScroll', hp(-300));
  return {
    steps: [
      step('bed', isDemo ? 'bed-desc-demo' : 'bed-desc-live', PAGE_ELEMENT.balanceHeader, {
        scroll: scrollHomeToTop,
      }),
      step('ql', 'ql-desc', PAGE_ELEMENT.homeMenu, scrollHomeTo(PAGE_ELEMENT.homeMenu)),
      step('ts', 'ts-desc', PAGE_ELEMENT.signalSlider, {
        ...scrollHomeTo(PAGE_ELEMENT.signalSlider),
        picture: pictures.tour_signal,
        top: nz(85),
      }),
      step('tm', 'tm-desc', PAGE_ELEMENT.TOPMOVER, {
        ...scrollHomeTo(PAGE_ELEMENT.TOPMOVER),
        picture: pictures.tour_top_mover,
        top: nz(85),
      }),
      step('sa', 'sa-desc', PAGE_ELEMENT.accountChoice),
      step('more', 'more-desc', PAGE_ELEMENT.moreTab),
    ],
    pages: numbered('Home'),
    delay: (from, to) => (from > 1 && to > 1 && to < 5 ? HOME_SCROLL_DELAY_MS : 0),
    onFinish: scrollHomeToTop,
  };
};

const more = ({ isDemo, hp }: TourContext): Tour => {
  const top = hp(100);
  const steps = [
    step('iia', isDemo ? 'iia-desc-demo' : 'iia-desc-live', PAGE_ELEMENT.accountHeader),
    // The state of an application can stand in the button's place.
    step('cla', 'cla-desc', PAGE_ELEMENT.claBtn, { picture: pictures.create_live_account, top }),
    step('asm', 'asm-desc', PAGE_ELEMENT.accountSummary),
    step('bnf', 'bnf-desc', PAGE_ELEMENT.accountBenefit),
    step('ep', 'ep-desc', PAGE_ELEMENT.editProfile),
    step('al', 'al-desc', PAGE_ELEMENT.accountList),
    step('bi-onboarding', 'bi-onboarding-desc', PAGE_ELEMENT.bankInformation),
    step('hl-onboarding', 'hl-onboarding-desc', PAGE_ELEMENT.accountHelp),
  ];
  return {
    steps: steps.map((one) => ({
      ...one,
      scroll: () => void homeScrollToElem(one.element ?? '', 'accountScroll', -top),
    })),
    pages: numbered('Other'),
    onFinish: () => void homeScrollToElem(PAGE_ELEMENT.claBtn, 'accountScroll', hp(-300)),
  };
};

const accountList = (): Tour => ({
  steps: [
    step('accNumber', 'accNumberDesc', PAGE_ELEMENT.accountListCard),
    step('accMore', 'accMoreDesc', PAGE_ELEMENT.accountListMore),
  ],
  pages: numbered('Account List'),
});

const market = (): Tour => ({
  steps: [
    step('marketFilter', 'marketFilterDesc', PAGE_ELEMENT.marketFilterSlider),
    step('favoriteFilter', 'favoriteFilterDesc', PAGE_ELEMENT.marketFavorites),
    step('searchFilter', 'searchFilterDesc', PAGE_ELEMENT.marketSearch),
  ],
  pages: numbered('Market'),
});

const productDetail = ({ isArd, isSentiment }: TourContext): Tour => {
  const markRange = mark('PRODUCT_DETAIL_TOUR_ARD');
  const markSentiment = mark('PRODUCT_DETAIL_TOUR_SENTIMENT');
  const range: Step = {
    title: 'Average Daily Range',
    description:
      'Gunakan fitur ini untuk menghitung kisaran pergerakan harga produk  dalam satu hari. Dengan fitur ini, trader dapat menentukan level stop loss dan target profit dengan lebih akurat dan efektif.',
    element: PAGE_ELEMENT.dailyRange,
    onEnter: markRange,
  };
  const sentiment: Step = {
    title: 'Sentiment Analysis',
    description:
      'Di QIVA, keputusan trading bisa lebih valid dengan melihat potensi pergerakan harga berdasarkan sentimen pasar dari seluruh dunia.',
    picture: pictures.sentiment,
  };
  if (isArd) return { steps: [range], pages: () => ['Onboarding Average Daily Range'] };
  if (isSentiment)
    return {
      steps: [{ ...sentiment, onEnter: markRange }],
      pages: () => ['Onboarding Sentiment'],
      finishLabel: 'Mengerti',
      onFinish: markSentiment,
    };
  return {
    steps: [
      range,
      step('productDetailChartSignal', 'productChartSignalDesc', pictures.signal_chart, {
        replaces: PAGE_ELEMENT.signalChart,
      }),
      { ...sentiment, onEnter: markSentiment },
    ],
    pages: numbered('Product Detail Overview'),
  };
};

const trade = ({ hp }: TourContext): Tour => ({
  steps: [
    step('bidTour', 'bidTourDesc', PAGE_ELEMENT.tradePrices),
    step('tradeDirectionTour', 'tradeDirectionTourDesc', PAGE_ELEMENT.tradeDirection),
    step('tick', 'tickDesc', pictures.trade_tick_chart, { top: hp(320) }),
    step('sltpTour', 'sltpTourDesc', pictures.tp_sl_cards, { top: hp(320) }),
  ],
  pages: numbered('Trade'),
});

const order = (): Tour => ({
  steps: [
    step('orderTab', 'orderTabDesc', PAGE_ELEMENT.orderTabs),
    step('editOrder', 'editOrderDesc', pictures.order_buttons),
  ],
  pages: numbered('Order'),
});

const LINE_LABEL = 0.2;

const chart = (): Tour => ({
  steps: [
    {
      title: 'Temukan detail produk pilihan sebelum ambil keputusan',
      description: 'Grafik pergerakan, info detail, Signal, Sentiment, hingga Berita dapat dilihat di sini.',
      element: PAGE_ELEMENT.productTabs,
    },
    {
      title: 'Tentukan arah order',
      description: 'Ambil keputusan order dengan mudah, lengkap dengan detail harga.',
      element: PAGE_ELEMENT.chartOrderBar,
    },
    {
      title: 'Kelola ordermu dengan klik di sini',
      description: 'Order yang sudah berjalan bisa ditutup atau diubah.',
      picture: pictures.open_sell,
      aim: LINE_LABEL,
    },
    {
      title: 'Mudah kelola Take Profit atau Stop Loss',
      description: 'Akses opsi ubah dan hapus Take Profit atau Stop Loss dengan mudah di sini.',
      picture: pictures.stop_loss_take_profit,
      aim: LINE_LABEL,
    },
    {
      title: 'Aktifkan fitur One Click Trading',
      description:
        'Setelah aktif, tampilan order akan berubah dan posisi bisa langsung dibuka hanya dengan sekali klik Buy/Sell tanpa konfirmasi.',
      element: PAGE_ELEMENT.oneClickSwitch,
      also: { picture: pictures.card_one_click_trade, replaces: PAGE_ELEMENT.chartOrderBar },
    },
    {
      title: 'Atur tampilan grafik sesuai pilhan',
      description: 'Selain tampilan, jangka waktu pergerakan grafik juga dapat diatur sesuai keinginan.',
      element: PAGE_ELEMENT.chartToolBar,
    },
  ],
  pages: numbered('Chart'),
});

const editChart = (): Tour => ({
  steps: [
    {
      title: 'Ubah Stop Loss & Take Profit Lebih Mudah',
      description:
        'Cukup klik order yang ingin diubah, lalu klik level Stop Loss (SL) atau Take Profit (TP), dan geser levelnya sesuai keinginan.',
      picture: pictures.edit_order,
    },
  ],
  pages: () => ['Onboarding Chart Edit Mode'],
});

const editChartSignal = ({ hp }: TourContext): Tour => ({
  steps: [
    {
      title: 'Geser untuk Ubah Level Stop Loss & Take Profit dari Signal',
      description:
        'Kamu bisa mengubah level SL dan TP dari Signal yang sudah ada, dengan cara klik lalu geser garis yang ingin diubah.',
      picture: pictures.signal_sl_tp,
    },
    {
      title: 'Atur Order Sesuai Preferensi',
      description:
        'Di sini Anda juga dapat bebas atur jumlah lot, mengaktifkan Pending Order & tanggal kadaluwarsa, hingga memilih level SL & TP.',
      picture: pictures.bottomsheet,
      top: hp(320),
    },
  ],
  pages: (number) => [number === 1 ? 'Onboarding Chart Signal Edit' : 'Onboarding Chart Signal Pending'],
});

const signal = (): Tour => ({
  steps: [
    tabStep('as', 'as-desc', PAGE_ELEMENT.signalTabs, 0),
    step('spa', 'spa-desc', PAGE_ELEMENT.signalSources, { picture: pictures.category_signal }),
    tabStep('sp', 'sp-desc', PAGE_ELEMENT.signalTabs, 1),
  ],
  pages: numbered('Signal'),
});

const topVolume = (): Tour => ({
  steps: [step('op', 'op-desc', PAGE_ELEMENT.trendingProduct, { picture: pictures.trending_product })],
  pages: numbered('Top Volume'),
});

const deposit = ({ isEwallet }: TourContext): Tour => {
  const onShown = mark('E_WALLET_TOUR');
  const pages = numbered('Deposit');
  if (isEwallet)
    return {
      steps: [
        {
          title: 'Metode Deposit Terbaru',
          description:
            'Kini QIVA memiliki pilihan metode deposit baru yang instan dan praktis melalui E-Wallet.',
          element: PAGE_ELEMENT.depositEWallet,
          picture: pictures.deposit_e_wallet,
          onShown,
        },
      ],
      pages: () => ['Onboarding Deposit E-Wallet', ...pages(1)],
    };
  return {
    steps: [
      step('how2DepositTab', 'how2DepositDesc', PAGE_ELEMENT.depositAccount, { margin: 0 }),
      step('confirmationDepositTab', 'confirmationDepositDesc', PAGE_ELEMENT.depositMethods, {
        picture: pictures.deposit_methods,
        onShown,
      }),
      tabStep('historyDepositTab', 'historyDepositDesc', PAGE_ELEMENT.depositTabs, 1),
      step('history2Deposit', 'history2DepositDesc', PAGE_ELEMENT.depositGuide),
    ],
    pages,
  };
};

const education = (): Tour => ({
  steps: [
    tabStep('cr', 'cr-desc', PAGE_ELEMENT.educationTabs, 0),
    tabStep('eb', 'eb-desc', PAGE_ELEMENT.educationTabs, 2),
    tabStep('ev', 'ev-desc', PAGE_ELEMENT.educationTabs, 3),
    step('sf', 'sf-desc', PAGE_ELEMENT.courseSearch, { picture: pictures.search_filter }),
  ],
  pages: numbered('Education'),
});

const rewards = (): Tour => ({
  steps: [
    step('poinTour', 'poinDesc', PAGE_ELEMENT.rewardPoints),
    step('rewardsTour', 'rewardsDesc', PAGE_ELEMENT.rewardGallery, { toBottom: true }),
  ],
  pages: numbered('Reward'),
});

/** The keys that aren't here only mark a variant as seen. */
export const TOURS: Partial<Record<TourKey | '', (context: TourContext) => Tour>> = {
  HOME_TUTORIAL: home,
  ACCOUNT_INFO_TUTORIAL: more,
  ACCOUNT_LIST_TOUR: accountList,
  MARKET_TOUR: market,
  PRODUCT_DETAIL_TOUR: productDetail,
  TRADE_TOUR: trade,
  ORDER_TOUR: order,
  CHART_TUTORIAL: chart,
  EDIT_CHART_TUTORIAL: editChart,
  EDIT_CHART_TUTORIAL_SIGNAL: editChartSignal,
  SIGNAL_TOUR: signal,
  TOP_VOLUME_TOUR: topVolume,
  DEPOSIT_TOUR: deposit,
  EDUCATION_TOUR: education,
  REWARDS_TOUR: rewards,
};
