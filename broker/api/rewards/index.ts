import type { Operations } from '../../http/operations';
import { points } from './points';
import { products } from './products';

/** Points and rewards. */
export const rewards: Operations[] = [points, products];
