import type { Fields } from '@/model/api';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import type { SymbolDetailParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { store } from '@/store';
import { themeChartSelector } from '@/store/chart';
import { productFinder } from '@/store/productFinder';
import { accountIdSelector } from '@/store/selectors';
import type { ChartTask } from '@/features/chart/shared/chartTask';
import { type TabKey, TABS } from './tabs';

/** Tracks the visible tab, unless the product is unknown. */
export const reportTab = (index: number, params: SymbolDetailParams, task?: ChartTask) => {
  const product = productFinder(params.symbolId ?? '');
  const tab = TABS[index];
  if (!product || !tab) return;
  trackScreenView(tracks.symbolDetail[tab.key]);
  trackMixpanelPage(tab.page, {
    'Product Category': product.type,
    'Product Name': params.productId,
    ...details[tab.key]?.(params, task),
  });
};

type Details = (params: SymbolDetailParams, task?: ChartTask) => Fields;

const details: Partial<Record<TabKey, Details>> = {
  chart: (_params, task) => {
    const state = store.getState();
    const isLight = themeChartSelector(state)[accountIdSelector(state)] === 1;
    const isOneClick = state.generalReducer.one_click_trade_overhaul.isActive;
    return {
      'App Feature': isOneClick ? 'One Click Trading' : 'Non One Click Trading',
      Theme: isLight ? 'Light Mode' : 'Night Mode',
      'Is Open from Signal': task?.kind === 'signal' ? 'YES' : 'NO',
    };
  },
  overview: ({ mixpanelPageSource, source }) => {
    if (mixpanelPageSource === 'Top Volume') return { Source: 'Top Volume' };
    return source ? { 'Signal Category': source, Source: 'Performa Signal Homepage' } : {};
  },
};
