import type { Operations } from '../../http/operations';
import { points } from './points';

/** Points, rewards and events. */
export const rewards: Operations[] = [points];
