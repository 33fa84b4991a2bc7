import type { ComponentType } from 'react';
import Home from '@/features/home/Home';
import Product from '@/features/markets/Product';
import Account from '@/features/more/tab/Account';
import Order from '@/features/orders/Order';
import type { TabName } from '@/services/navigation';

interface Tab {
  label: string;
  testID: string;
  screen: ComponentType;
}

const NeverShown = () => null;

/** The dashboard's tabs, from left to right. `Trade` opens a product's page and is never shown itself. */
export const tabs: Record<TabName, Tab> = {
  Home: { label: 'Beranda', testID: 'view_beranda', screen: Home },
  Market: {
    label: 'Pasar',
    testID: 'view_pasar',
    screen: Product,
  },
  Trade: { label: 'Trade', testID: 'view_trade', screen: NeverShown },
  Order: { label: 'Order', testID: 'view_order', screen: Order },
  More: {
    label: 'Lainnya',
    testID: 'view_lainnya',
    screen: Account,
  },
};
