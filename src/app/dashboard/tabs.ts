import { type ComponentType, lazy } from 'react';
import type { TabName } from '@/services/navigation';

interface Tab {
  label: string;
  testID: string;
  /** Like a page's screen: loaded when the tab first opens, empty until it is built. */
  screen?: ComponentType;
}

/** The tabs of the dashboard, from left to right. `Trade` opens a product's page and is never shown itself. */
export const tabs: Record<TabName, Tab> = {
  Home: { label: 'Beranda', testID: 'view_beranda' },
  Market: {
    label: 'Pasar',
    testID: 'view_pasar',
    screen: lazy(() => import('@/features/markets/Product')),
  },
  Trade: { label: 'Trade', testID: 'view_trade' },
  Order: { label: 'Order', testID: 'view_order' },
  More: {
    label: 'Lainnya',
    testID: 'view_lainnya',
    screen: lazy(() => import('@/features/more/Account')),
  },
};
