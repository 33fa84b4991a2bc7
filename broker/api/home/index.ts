import type { Operations } from '../../http/operations';
import { competition } from './competition';

/** Banners, campaigns and the competition. */
export const home: Operations[] = [competition];
