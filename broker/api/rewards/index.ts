import type { Operations } from '../../http/operations';

/** Points, rewards and events. */
export const rewards: Operations[] = [];
