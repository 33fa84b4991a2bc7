import { trackMixpanelPage } from '@/services/analytics';
import { store } from '@/store';
import { setSentimenBottomSheet } from '@/store/general';
import { productFinder } from '@/store/productFinder';

export const trackSentiment = (page: string, symbolId: string) => {
  const product = productFinder(symbolId);
  trackMixpanelPage(page, { 'Product Category': product?.type, 'Product Name': product?.product });
};

export const explainFigures = (symbolId: string) => {
  trackSentiment('Product Detail Overview Sentiment Sentiment Description', symbolId);
  store.dispatch(setSentimenBottomSheet({ visible: true }));
};

export const explainAnalysis = (symbolId: string) => {
  trackSentiment('Product Detail Overview Sentiment Sentiment Analysis Description', symbolId);
  store.dispatch(setSentimenBottomSheet({ visible: true, type: 'analysis' }));
};
