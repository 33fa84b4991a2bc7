export const home = {
  'qiva-latest-promotion': 'Promo Terkini',
  'breaking-news': 'Breaking News',
  'latest-signal': 'Trading Signal QIVA',
  'potential-buy': 'Potensi Buy',
  'potential-sell': 'Potensi Sell',
  welcome: 'Hi,',
};
