import type { Operations } from '../../http/operations';
import { points } from './points';
import { products } from './products';

export const rewards: Operations[] = [points, products];
