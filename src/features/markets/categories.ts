import type { ProductRecord, TradeableItem } from '@/model/market';

export interface Category {
  label: string;
  /** What links call it. */
  id: string;
  /** What the analytics call it. */
  track: string;
  /** The type of its products. Favourites can be of any. */
  type?: ProductRecord['type'];
}

export const FAVORITES: Category = { label: 'Favorit', id: '2', track: 'Favorite' };
export const FOREX: Category = { label: 'Forex', id: '1', track: 'Forex', type: 'FOREX' };

/** In the order of their chips. */
export const CATEGORIES: Category[] = [
  FAVORITES,
  FOREX,
  { label: 'Komoditi', id: '4', track: 'Commodity', type: 'COMMODITY' },
  { label: 'Index', id: '3', track: 'Index', type: 'INDEX' },
];

/** Every category keeps the trading server's order, the favourites too. */
export const productsOf = ({ type }: Category, items: TradeableItem[], favorites: string[]) =>
  items.filter(({ symbol, product }) => (type ? product.type === type : favorites.includes(symbol)));
