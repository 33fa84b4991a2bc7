import type { Operations } from '../../http/operations';

/** The chart's saved drawings and its tool catalogue. */
export const chart: Operations[] = [];
