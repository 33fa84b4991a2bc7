import type { Operations } from '../../http/operations';
import { products } from './products';

/** Products and favourites. */
export const markets: Operations[] = [products];
