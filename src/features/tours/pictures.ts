import type { Picture } from './types';

/** Written by `npm run tour-pictures`. */
export const pictures = {
  bottomsheet: {
    place: [0, 142, 360, 330],
    clip: require('../../../assets/chart-onboarding/bottomsheet.mp4'),
  },
  card_one_click_trade: {
    place: [0, 93, 360, 59],
    image: require('../../../assets/app-tour/card_one_click_trade.webp'),
  },
  category_signal: {
    place: [0, 93, 360, 58],
    image: require('../../../assets/app-tour/category_signal.webp'),
  },
  create_live_account: {
    place: [20, 209, 320, 47],
    image: require('../../../assets/app-tour/create_live_account.webp'),
  },
  deposit_e_wallet: {
    place: [20, 405, 320, 82],
    image: require('../../../assets/app-tour/deposit_e_wallet.webp'),
  },
  deposit_methods: {
    place: [14, 211, 332, 282],
    image: require('../../../assets/app-tour/deposit_methods.webp'),
  },
  edit_order: { place: [0, 223, 360, 330], clip: require('../../../assets/chart-onboarding/edit_order.mp4') },
  open_sell: { place: [0, 427, 360, 32], image: require('../../../assets/app-tour/open_sell.webp') },
  order_buttons: { place: [14, 486, 332, 57], image: require('../../../assets/app-tour/order_buttons.webp') },
  search_filter: { place: [0, 93, 360, 74], image: require('../../../assets/app-tour/search_filter.webp') },
  sentiment: { place: [0, 309, 360, 179], image: require('../../../assets/app-tour/sentiment.webp') },
  signal_chart: { place: [26, 343, 308, 232], image: require('../../../assets/app-tour/signal_chart.webp') },
  signal_sl_tp: {
    place: [0, 68, 360, 330],
    clip: require('../../../assets/chart-onboarding/signal_sl_tp.mp4'),
  },
  stop_loss_take_profit: {
    place: [0, 383, 360, 119],
    image: require('../../../assets/app-tour/stop_loss_take_profit.webp'),
  },
  tour_signal: { place: [0, 290, 360, 220], image: require('../../../assets/app-tour/tour_signal.webp') },
  tour_top_mover: {
    place: [0, 123, 360, 242],
    image: require('../../../assets/app-tour/tour_top_mover.webp'),
  },
  tp_sl_cards: { place: [0, 181, 360, 284], image: require('../../../assets/app-tour/tp_sl_cards.webp') },
  trade_tick_chart: {
    place: [0, 369, 360, 200],
    image: require('../../../assets/app-tour/trade_tick_chart.webp'),
  },
  trending_product: {
    place: [14, 152, 332, 80],
    image: require('../../../assets/app-tour/trending_product.webp'),
  },
} satisfies Record<string, Picture>;
