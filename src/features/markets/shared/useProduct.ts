import { useAppSelector } from '@/store';
import { productsBySymbolSelector } from '@/store/selectors';

/** The product that a symbol belongs to, as soon as it is known. */
export const useProduct = (symbol: string) =>
  useAppSelector((state) => productsBySymbolSelector(state).get(symbol));
